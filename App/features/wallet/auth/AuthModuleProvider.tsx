import { local } from 'App/base/time';
import type { DeviceInfo } from 'App/services/records';
import { type ReactNode, useEffect, useState } from 'react';
import { type AccountService, AuthApi, type AuthResult, type Credentials } from './AuthApi';
import { AUTH_ACTIONS, type AuthToken, useAuth } from './authState';
import * as store from './authStore';
import { isEmail, isPhoneNumber } from './inputRules';
import { AuthModuleContext, type AuthModuleValue, type OnError } from './useAuthModule';

/** The operator's values. They come from whoever mounts the module: nothing of them is built in. */
export interface AuthSettings {
  staging: AccountService;
  production: AccountService;
  /** Used unless the provider is given both an `id` and a `secret`. */
  credentials: Credentials;
}

interface AuthModuleProviderProps {
  settings: AuthSettings;
  id?: string;
  secret?: string;
  isStaging?: boolean;
  /** Told with each log-in and sign-up. */
  device?: DeviceInfo;
  children: ReactNode;
}

/** A sign-in that has less than a whole day left counts as ended. */
const isExpired = (token: AuthToken | null) => !(token && local(token.expiresIn).diff(local(), 'day') > 0);

async function attempt<T>(run: () => Promise<T>, ...listeners: (OnError | undefined)[]) {
  try {
    return await run();
  } catch (error) {
    for (const tell of listeners) tell?.(error as Error);
    return undefined;
  }
}

/** The sign-in that is held here and on the device. */
function useSignIn(api: AuthApi) {
  const [state, dispatch] = useAuth();
  const [isLoading, setLoading] = useState(true);

  const keep = async (result: AuthResult | undefined): Promise<AuthResult> => {
    if (!result) throw new Error('The account service has not signed anybody in');
    const { token, user } = result;
    if (!(await store.setToken(token))) return result;
    dispatch({ type: AUTH_ACTIONS.SET_TOKEN, token });
    if (await store.setUser(user)) dispatch({ type: AUTH_ACTIONS.SET_USER, user });
    return result;
  };

  const restore = async () => {
    const token = await store.getToken();
    if (!token) return console.warn('Nobody is signed in');
    if (isExpired(token)) return keep(await api.refreshToken(token.refreshToken));
    const user = (await store.getUser()) ?? (await api.getUser(token));
    if (!user) throw new Error('The member could not be read');
    dispatch({ type: AUTH_ACTIONS.SET_AUTH, token, user });
  };

  const clear = async () => {
    if (!(await store.clearToken())) return;
    dispatch({ type: AUTH_ACTIONS.CLEAR_TOKEN });
    if (await store.clearUser()) dispatch({ type: AUTH_ACTIONS.CLEAR_USER });
  };

  useEffect(() => {
    const tell: OnError = ({ message }) => console.error('The sign-in could not be restored:', message);
    void attempt(restore, tell).then(() => setLoading(false));
  }, []);
  return { state, isLoading, keep, clear };
}

/** Gives the wallet below it a sign-in of its own, in place of the one in its configuration. */
export function AuthModuleProvider({ device, children, ...props }: AuthModuleProviderProps) {
  // Address and credentials of the first drawing hold for good.
  const [api] = useState(() => {
    const { settings, id, secret, isStaging = true } = props;
    const credentials = id && secret ? { clientId: id, clientSecret: secret } : settings.credentials;
    return new AuthApi(isStaging ? settings.staging : settings.production, credentials);
  });
  const { state, isLoading, keep, clear } = useSignIn(api);
  const unlessSignedIn = async (signIn: () => Promise<AuthResult | undefined>) =>
    isExpired(state.token) ? signIn() : undefined;

  const value: AuthModuleValue = {
    state,
    isLoading,
    logout: clear,
    healthCheck: api.healthCheck,
    authCheck: api.authCheck,
    login: (email, password, ...listeners) =>
      unlessSignedIn(() => attempt(async () => keep(await api.login(email, password, device)), ...listeners)),
    socialAuth: (payload, ...listeners) =>
      unlessSignedIn(() => attempt(async () => keep(await api.socialAuth(payload, device)), ...listeners)),
    register: async (signUp, ...listeners) => {
      await attempt(async () => keep(await api.register(signUp, device)), ...listeners);
    },
    loginOtp: (hash, otp, onError) => attempt(async () => keep(await api.loginOtp(hash, otp)), onError),
    requestOtp: (phoneNumber, ...listeners) =>
      attempt(
        async () => {
          if (!isPhoneNumber(phoneNumber)) throw new Error('Invalid phone number.');
          return api.getOtp(phoneNumber);
        },
        ...listeners,
      ),
    validateEmail: async (email, ...listeners) => {
      const exists = await attempt(
        async () => {
          if (!isEmail(email)) throw new Error('Invalid email.');
          return api.emailExists(email);
        },
        ...listeners,
      );
      return exists ?? null;
    },
    forgotPassword: (code, phoneNumber, onError) =>
      attempt(() => api.forgotPassword(code, phoneNumber), onError),
    forgotPasswordConfirm: (token, uid, password, onError) =>
      attempt(() => api.forgotPasswordConfirm(token, uid, password), onError),
  };
  return <AuthModuleContext.Provider value={value}>{children}</AuthModuleContext.Provider>;
}
