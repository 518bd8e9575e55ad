/*
 * Keeps the sign-in state in a reducer and hands it, with the operations that change it, to the
 * components below through a context. The operations only dispatch; they don't store the token or
 * pass it to the session. The four ways to sign in look at the session's token first, so the
 * session must have its token before one of them is called.
 */
import type { LoginResult } from 'App/services/records';
import { tokenInUse } from 'App/services/session';
import { createContext, type ReactNode, useContext, useMemo, useReducer } from 'react';
import { INITIAL_STATE, type SignInAction, type SignInState, signInReducer } from './signInState';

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

const AuthContext = createContext<AuthContextValue | null>(null);

/**
 * Throws outside the provider instead of returning null, so callers need no check of their own.
 */
export function useAuthContext(): AuthContextValue {
  const value = useContext(AuthContext);
  if (!value) throw new Error('useAuthContext works below AuthServiceProvider only');
  return value;
}

/** Whether somebody is signed in, and the only ways to change it: the shell shows the guest's or the member's screens. */
export function AuthServiceProvider({ children }: { children: ReactNode }) {
  const [authState, dispatch] = useReducer(signInReducer, INITIAL_STATE);
  // Made once, as `dispatch` never changes: effects that depend on an operation don't run again
  // when the state does.
  const operations = useMemo(() => {
    /** Some results wait for a press. Their sign-in may have ended since. */
    const enter =
      (type: Extract<SignInAction, { result: LoginResult }>['type']): SignIn =>
      async (result) => {
        // Without a token in use the result is dropped, yet the promise resolves all the same.
        if (tokenInUse() !== null) dispatch({ type, result });
      };
    return {
      signIn: enter('SIGN_IN'),
      signUp: enter('SIGN_UP'),
      dodiLogin: enter('DODI_LOGIN'),
      insuranceLogin: enter('INSURNACE_LOGIN'),
      restoreToken: async (token: string | null) => dispatch({ type: 'RESTORE_TOKEN', token }),
      signOut: () => dispatch({ type: 'SIGN_OUT' }),
    };
  }, []);
  const value = useMemo(() => ({ authState, ...operations }), [authState, operations]);
  return <AuthContext.Provider value={value}>{children}</AuthContext.Provider>;
}
