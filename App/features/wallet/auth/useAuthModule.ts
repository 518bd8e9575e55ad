import { createContext, useContext } from 'react';
import type { AuthResult, SignUp } from './AuthApi';
import type { AuthModuleState } from './authState';

export type OnError = (error: Error) => void;

type Done<T> = Promise<T | undefined>;

/** Nothing here rejects: a failure is told to `onError`, then to `onError2`, and the answer is empty. */
export interface AuthModuleValue {
  /** True until the stored sign-in is back, or found missing. */
  isLoading: boolean;
  state: AuthModuleState;
  /** This and `socialAuth` do nothing for whoever is signed in. */
  login(email: string, password: string, onError?: OnError, onError2?: OnError): Done<AuthResult>;
  socialAuth(payload: object, onError?: OnError, onError2?: OnError): Done<AuthResult>;
  register(signUp: SignUp, onError?: OnError, onError2?: OnError): Promise<void>;
  loginOtp(hash: string, otp: string, onError?: OnError): Done<AuthResult>;
  /** Answers with the hash that belongs to the code. */
  requestOtp(phoneNumber: string, onError?: OnError, onError2?: OnError): Done<string>;
  validateEmail(email: string, onError?: OnError, onError2?: OnError): Promise<boolean | null>;
  logout(): Promise<void>;
  forgotPassword(phoneCountryCode: string, phoneNumber: string, onError?: OnError): Done<boolean>;
  forgotPasswordConfirm(token: string, uid: string, password: string, onError?: OnError): Done<boolean>;
  /** The two checks answer null for a failure, and tell nobody. */
  healthCheck(payload: object): Promise<object | null>;
  authCheck(payload: object): Promise<object | null>;
}

export const AuthModuleContext = createContext<AuthModuleValue | undefined>(undefined);

/** Undefined where the app around the wallet does without this module. */
export const useAuthModule = (): AuthModuleValue | undefined => useContext(AuthModuleContext);
