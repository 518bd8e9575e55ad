/*
 * Holds the sign-in state in a reducer and shares it, with the operations that change it, through
 * a context. Each operation only dispatches an action; what the action does to the state is
 * decided in signInReducer.
 */
import type { LoginResult } from 'App/services/records';
import { createContext, type ReactNode, useContext, useMemo, useReducer } from 'react';
import { INITIAL_STATE, type SignInState, signInReducer } from './signInState';

/**
 * The promise is fulfilled once the action is dispatched; it does not wait for the screens to be
 * drawn again.
 */
type SignIn = (result: LoginResult) => Promise<void>;

export interface AuthContextValue {
  authState: SignInState;
  signIn: SignIn;
  signUp: SignIn;
  dodiLogin: SignIn;
  insuranceLogin: SignIn;
  restoreToken: (token: string | null) => Promise<void>;
  signOut: () => void;
}

/**
 * Null marks a missing provider, which useAuthContext turns into an error at once.
 */
const AuthContext = createContext<AuthContextValue | null>(null);

export function useAuthContext(): AuthContextValue {
  const value = useContext(AuthContext);
  if (!value) throw new Error('useAuthContext works below AuthServiceProvider only');
  return value;
}

/** Whether somebody is signed in, and the only ways to change it: the shell shows the guest's or the member's screens. */
export function AuthServiceProvider({ children }: { children: ReactNode }) {
  const [authState, dispatch] = useReducer(signInReducer, INITIAL_STATE);
  // Made once, so each operation keeps its identity. AppNavigation's effect depends on
  // restoreToken: a new function after each change of state would make it read the stored token
  // again.
  const operations = useMemo(
    () => ({
      signIn: async (result: LoginResult) => dispatch({ type: 'SIGN_IN', result }),
      signUp: async (result: LoginResult) => dispatch({ type: 'SIGN_UP', result }),
      dodiLogin: async (result: LoginResult) => dispatch({ type: 'DODI_LOGIN', result }),
      insuranceLogin: async (result: LoginResult) => dispatch({ type: 'INSURNACE_LOGIN', result }),
      restoreToken: async (token: string | null) => dispatch({ type: 'RESTORE_TOKEN', token }),
      signOut: () => dispatch({ type: 'SIGN_OUT' }),
    }),
    [],
  );
  // A render of the provider without a new authState passes the same object on, so the context's
  // readers are not drawn again for it.
  const value = useMemo(() => ({ authState, ...operations }), [authState, operations]);
  return <AuthContext.Provider value={value}>{children}</AuthContext.Provider>;
}
