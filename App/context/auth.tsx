import type { LoginResult } from 'App/services/records';
import { tokenInUse } from 'App/services/session';
import { createContext, type ReactNode, useContext, useMemo, useReducer } from 'react';

export interface SignInState {
  /** The stored sign-in has not been read yet. */
  isLoading: boolean;
  userToken: string | null;
  /** These three say how the member has signed in. The first screen depends on it. */
  isNewUser: boolean;
  isDodiUser: boolean;
  isInsuranceUser: boolean;
}

type SignInAction =
  | { type: 'RESTORE_TOKEN'; token: string | null }
  | { type: 'SIGN_IN' | 'SIGN_UP' | 'DODI_LOGIN' | 'INSURNACE_LOGIN'; result: LoginResult }
  | { type: 'SIGN_OUT' };

const signedOut: SignInState = {
  isLoading: false,
  userToken: null,
  isNewUser: false,
  isDodiUser: false,
  isInsuranceUser: false,
};

const tokenOf = (result: Partial<LoginResult>) => result.token?.accessToken ?? null;

function signInReducer(state: SignInState, action: SignInAction): SignInState {
  switch (action.type) {
    case 'RESTORE_TOKEN':
      return { ...state, userToken: action.token, isLoading: false, isNewUser: false };
    case 'SIGN_IN':
      return { ...state, userToken: tokenOf(action.result), isNewUser: false };
    case 'SIGN_UP':
      return { ...state, userToken: tokenOf(action.result), isNewUser: true };
    case 'DODI_LOGIN':
      return { ...state, userToken: tokenOf(action.result), isDodiUser: true };
    case 'INSURNACE_LOGIN':
      return { ...state, userToken: tokenOf(action.result), isInsuranceUser: true };
    case 'SIGN_OUT':
      return { ...signedOut, isLoading: state.isLoading };
  }
}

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

export function useAuthContext(): AuthContextValue {
  const value = useContext(AuthContext);
  if (!value) throw new Error('useAuthContext works below AuthServiceProvider only');
  return value;
}

/** Holds whether somebody is signed in: the shell shows the members' screens then, and else the visitors'. */
export function AuthServiceProvider({ children }: { children: ReactNode }) {
  const [authState, dispatch] = useReducer(signInReducer, { ...signedOut, isLoading: true });
  const operations = useMemo(() => {
    /** Some screens call this only when a button is pressed after the log-in. By then the sign-in may have ended. */
    const enterAs =
      (type: Extract<SignInAction, { result: LoginResult }>['type']): SignIn =>
      async (result) => {
        if (tokenInUse() !== null) dispatch({ type, result });
      };
    return {
      signIn: enterAs('SIGN_IN'),
      signUp: enterAs('SIGN_UP'),
      dodiLogin: enterAs('DODI_LOGIN'),
      insuranceLogin: enterAs('INSURNACE_LOGIN'),
      restoreToken: async (token: string | null) => dispatch({ type: 'RESTORE_TOKEN', token }),
      signOut: () => dispatch({ type: 'SIGN_OUT' }),
    };
  }, []);
  const value = useMemo(() => ({ authState, ...operations }), [authState, operations]);
  return <AuthContext.Provider value={value}>{children}</AuthContext.Provider>;
}
