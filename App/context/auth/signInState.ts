/*
 * Describes the sign-in as a plain state and computes the next one from an action, without side
 * effects. Loading lasts from `INITIAL_STATE` until RESTORE_TOKEN brings the stored token, or null
 * if there is none. The sign-in actions set the token and a flag, and SIGN_OUT clears both.
 */
import type { LoginResult } from 'App/services/records';

export interface SignInState {
  /** The stored sign-in has not been read yet. */
  isLoading: boolean;
  userToken: string | null;
  /** These three tell how this sign-in came about; they choose the member's first screen. */
  isNewUser: boolean;
  isDodiUser: boolean;
  isInsuranceUser: boolean;
}

export type SignInAction =
  | { type: 'RESTORE_TOKEN'; token: string | null }
  | { type: 'SIGN_IN' | 'SIGN_UP' | 'DODI_LOGIN' | 'INSURNACE_LOGIN'; result: LoginResult }
  | { type: 'SIGN_OUT' };

export const signedOut: SignInState = {
  isLoading: false,
  userToken: null,
  isNewUser: false,
  isDodiUser: false,
  isInsuranceUser: false,
};

export const INITIAL_STATE: SignInState = { ...signedOut, isLoading: true };

/**
 * A result without a token gives null, the same value as when signed out.
 */
const tokenOf = (result: Partial<LoginResult>) => result.token?.accessToken ?? null;

export function signInReducer(state: SignInState, action: SignInAction): SignInState {
  switch (action.type) {
    case 'RESTORE_TOKEN':
      // No other action ends the loading, so this one is needed even when the token is null.
      return { ...state, userToken: action.token, isLoading: false, isNewUser: false };
    case 'SIGN_IN':
      return { ...state, userToken: tokenOf(action.result), isNewUser: false };
    case 'SIGN_UP':
      return { ...state, userToken: tokenOf(action.result), isNewUser: true };
    case 'DODI_LOGIN':
      // Stays true until SIGN_OUT; `isNewUser` keeps the value it had.
      return { ...state, userToken: tokenOf(action.result), isDodiUser: true };
    case 'INSURNACE_LOGIN':
      return { ...state, userToken: tokenOf(action.result), isInsuranceUser: true };
    case 'SIGN_OUT':
      // Signing out before the stored token has been read must not end the loading, so this value
      // is carried over.
      return { ...signedOut, isLoading: state.isLoading };
  }
}
