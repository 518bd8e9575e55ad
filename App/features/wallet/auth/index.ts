/** The wallet's own log-in, for other apps that take over the wallet. In this one nothing mounts it: `signup` logs people in. */
export { AuthModuleProvider, type AuthSettings } from './AuthModuleProvider';
export { type AuthModuleValue, useAuthModule } from './useAuthModule';
