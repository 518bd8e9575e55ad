export { AuthModuleProvider, type AuthSettings } from './AuthModuleProvider';
export { type AuthModuleValue, useAuthModule } from './useAuthModule';
