/*
 * Asks for a one-time code and keeps the answer, whose hash the sign-up needs later. Request, task
 * and success or failure follow one another as in the other slices, but the answer goes to `hash`
 * and not to `payload`.
 */
import { createActions, createReducer, failed, STANDARD, type StandardState } from './kit';
import { type Argument, task } from './tasks';

export interface OtpAnswer {
  hash: string;
}

export interface OtpSliceState extends StandardState<Argument<'getOtp'>, never> {
  /** The whole answer. The `hash` in it is sent back with the sign-up. */
  hash: OtpAnswer | null;
}

const { creators, types: OtpTypes } = createActions({
  otpRequest: (data: Argument<'getOtp'>) => ({ data }),
  otpSuccess: (payload: OtpAnswer) => ({ payload }),
  otpFailure: () => ({}),
});

export const INITIAL_STATE: OtpSliceState = { ...STANDARD, hash: null };

export const reducer = createReducer(INITIAL_STATE, creators, {
  // The old answer is dropped as soon as a new code is asked for, so its hash can't be paired with
  // the new code.
  OTP_REQUEST: (_, { data }) => ({ fetching: true, data, hash: null }),
  OTP_SUCCESS: (_, { payload }) => ({ fetching: false, error: null, hash: payload }),
  OTP_FAILURE: () => ({ ...failed, hash: null }),
});

export const tasks = [
  task(creators.otpRequest, {
    serve: 'latest',
    call: (api, { data }) => api.getOtp(data),
    ok: creators.otpSuccess,
    otherwise: creators.otpFailure,
  }),
];

export { OtpTypes };
export default creators;
