export { type AuthContextValue, AuthServiceProvider, useAuthContext } from './AuthServiceProvider';
export type { SignInState } from './signInState';
