import { type Of, or, record, text } from 'App/base/shape';
import type { User } from 'App/services/records';
import { useReducer } from 'react';

export const AuthToken = record({
  tokenType: or(text, 'Bearer'),
  accessToken: text,
  refreshToken: or(text, ''),
  /** The instant of expiry, not a duration. */
  expiresIn: or(text, ''),
});
export type AuthToken = Of<typeof AuthToken>;

export interface AuthModuleState {
  token: AuthToken | null;
  user: User | null;
  /** A one-time code, and what names the request for it. */
  otp: string | null;
  otpHash: string | null;
}

const NOBODY: AuthModuleState = { token: null, user: null, otp: null, otpHash: null };

export const AUTH_ACTIONS = {
  SET_TOKEN: 'SET_TOKEN',
  SET_USER: 'SET_USER',
  SET_AUTH: 'SET_AUTH',
  SET_OTP: 'SET_OTP',
  SET_OTP_HASH: 'SET_OTP_HASH',
  CLEAR_TOKEN: 'CLEAR_TOKEN',
  CLEAR_USER: 'CLEAR_USER',
} as const;

type Sets<Type extends string, Fields extends keyof AuthModuleState> = { type: Type } & Pick<
  AuthModuleState,
  Fields
>;

export type AuthAction =
  | Sets<'SET_TOKEN', 'token'>
  | Sets<'SET_USER', 'user'>
  | Sets<'SET_AUTH', 'token' | 'user'>
  | Sets<'SET_OTP', 'otp'>
  | Sets<'SET_OTP_HASH', 'otpHash'>
  | { type: 'CLEAR_TOKEN' | 'CLEAR_USER' };

/** An action that lacks what it should set changes nothing. */
export function authReducer(state: AuthModuleState, action: AuthAction): AuthModuleState {
  switch (action.type) {
    case AUTH_ACTIONS.SET_TOKEN:
    case AUTH_ACTIONS.SET_USER:
    case AUTH_ACTIONS.SET_AUTH:
    case AUTH_ACTIONS.SET_OTP:
    case AUTH_ACTIONS.SET_OTP_HASH: {
      const { type, ...fields } = action;
      return Object.values(fields).every(Boolean) ? { ...state, ...fields } : state;
    }
    case AUTH_ACTIONS.CLEAR_TOKEN:
      return { ...state, token: null };
    case AUTH_ACTIONS.CLEAR_USER:
      return { ...state, user: null, otp: null, otpHash: null };
    default:
      throw new Error('Unidentified action for Auth Reducer');
  }
}

export const useAuth = () => useReducer(authReducer, NOBODY);
