import type { DeviceInfo, ErrorBody, LoginResult } from 'App/services/records';
import AuthActions from './auth';
import { createActions, createReducer } from './kit';
import { task } from './tasks';

/** The sign-up form, gathered over its steps. */
export interface RegistrationData {
  email?: string;
  password?: string;
  referralCode?: string;
  device?: DeviceInfo;
  firstName?: string;
  lastName?: string;
  /** "YYYY-MM-DD" */
  dob?: string;
  fullMobileNumber?: string;
  phoneCountryCode?: string;
  phoneNumber?: string;
  nationality?: string;
  /** These two come with a sign-up by Facebook or Apple. */
  provider?: string;
  accessToken?: string;
  /** These two come from the deal or the link that led to the sign-up. */
  dealUUID?: string;
  utm?: unknown;
}

/** What was typed in the second step. After a reload it is there again for whoever gives the same e-mail address. */
export interface SignUpDraft {
  email: string;
  firstName: string;
  lastName: string;
  dob?: string;
  phoneNumber?: number;
  phoneCode?: { name: string; code?: string; dial_code: string };
  nationality?: { name: string; code: string };
}

export interface RegistrationBody extends RegistrationData {
  /** The typed one-time code, under both names. */
  code: string;
  otp: string;
  hash?: string;
  deviceId?: string;
}

export interface RegistrationSliceState {
  data: RegistrationData | null;
  fetching: boolean | null;
  payload: RegistrationBody | LoginResult | null;
  error: boolean | null;
  status: 'success' | 'fail' | null;
  errorMessage: string | null;
  expiryDate: string | null;
  /** The e-mail address of a registration that got no answer: the account may exist all the same. */
  lostEmail: string | null;
  draft: SignUpDraft | null;
}

const { creators, types: RegistrationTypes } = createActions({
  registrationSet: (data: RegistrationData) => ({ data }),
  expiryDateSet: (data: string | null) => ({ data }),
  registrationRequest: (data: RegistrationBody) => ({ data }),
  registrationSuccess: (payload: LoginResult) => ({ payload }),
  registrationFailure: (payload?: ErrorBody | null) => ({ payload }),
  registrationLost: (email: string | null) => ({ email }),
  registrationDraft: (draft: SignUpDraft) => ({ draft }),
});

export const INITIAL_STATE: RegistrationSliceState = {
  data: null,
  fetching: null,
  payload: null,
  error: null,
  status: null,
  errorMessage: null,
  expiryDate: null,
  lostEmail: null,
  draft: null,
};

/** Somebody logs in: they may not be the person who has begun to sign up. */
const withoutDraft = { fetching: null, draft: null };

export const reducer = createReducer(
  INITIAL_STATE,
  { ...creators, ...AuthActions },
  {
    REGISTRATION_SET: (state, { data }) => ({
      data: { ...state.data, ...data },
      draft: data.email && data.email !== state.draft?.email ? null : state.draft,
      payload: null,
      error: null,
      errorMessage: null,
      status: null,
      fetching: null,
    }),
    EXPIRY_DATE_SET: (_, { data }) => ({ expiryDate: data }),
    REGISTRATION_REQUEST: (_, { data }) => ({
      fetching: true,
      payload: data,
      error: null,
      errorMessage: null,
    }),
    REGISTRATION_SUCCESS: (_, { payload }) => ({
      fetching: false,
      error: null,
      status: 'success' as const,
      payload,
    }),
    REGISTRATION_FAILURE: (_, { payload }) => ({
      fetching: false,
      error: true,
      payload: null,
      status: 'fail' as const,
      errorMessage: payload?.message ?? null,
    }),
    REGISTRATION_LOST: (_, { email }) => ({ lostEmail: email }),
    REGISTRATION_DRAFT: (_, { draft }) => ({ draft }),
    AUTH_REQUEST: () => withoutDraft,
    AUTH_SOCIAL_REQUEST: () => withoutDraft,
    // The next person on this phone must not find the password of this one.
    AUTH_SUCCESS: () => INITIAL_STATE,
    AUTH_SOCIAL_SUCCESS: () => INITIAL_STATE,
  },
);

export const tasks = [
  task(creators.registrationRequest, {
    serve: 'every',
    call: (api, { data }) => api.register(data),
    onOk: (effects) => effects.registered(),
    ok: creators.registrationSuccess,
    otherwise: creators.registrationFailure,
  }),
];

export { RegistrationTypes };
export default creators;
