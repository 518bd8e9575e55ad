/*
 * Keeps the user's payment methods and the channels on offer. Listing, choosing the primary method
 * and unlinking share the standard request fields, while the channels have their own pair in
 * `blacklist`, so the two can load side by side without disturbing each other. Choosing and
 * unlinking change the stored list only after the server has agreed, with no need to fetch it
 * again.
 */
import { isSameId, type PaymentChannels, type PaymentMethod } from 'App/services/records';
import {
  createActions,
  createReducer,
  failed,
  requested,
  STANDARD,
  type StandardState,
  succeeded,
} from './kit';
import { task } from './tasks';

type MethodId = PaymentMethod['id'];

export interface PaymentSliceState extends StandardState<unknown, PaymentMethod[]> {
  list: PaymentMethod[];
  channels: Partial<PaymentChannels>;
  /** How the request for `channels` stands. `fetching` and `error` tell only of the payment methods. */
  blacklist: { channels: { fetching: boolean | null; error: boolean | null } };
}

const { creators, types: PaymentTypes } = createActions({
  paymentListRequest: (data?: unknown) => ({ data }),
  paymentListSuccess: (payload: PaymentMethod[]) => ({ payload }),
  paymentListFailure: () => ({}),
  paymentChannelsRequest: (data?: unknown) => ({ data }),
  paymentChannelsSuccess: (payload: PaymentChannels) => ({ payload }),
  paymentChannelsFailure: () => ({}),
  paymentDefaultRequest: (data: MethodId) => ({ data }),
  paymentDefaultSuccess: (payload: MethodId) => ({ payload }),
  paymentDefaultFailure: () => ({}),
  paymentUnlinkRequest: (data: MethodId) => ({ data }),
  paymentUnlinkSuccess: (payload: MethodId) => ({ payload }),
  paymentUnlinkFailure: () => ({}),
});

export const INITIAL_STATE: PaymentSliceState = {
  ...STANDARD,
  list: [],
  channels: {},
  blacklist: { channels: { fetching: null, error: null } },
};

export const reducer = createReducer(INITIAL_STATE, creators, {
  PAYMENT_LIST_REQUEST: (_, { data }) => requested(data),
  PAYMENT_LIST_SUCCESS: (_, { payload }) => ({ ...succeeded(payload), list: payload }),
  PAYMENT_LIST_FAILURE: () => failed,
  PAYMENT_DEFAULT_REQUEST: (_, { data }) => requested(data),
  // Every entry is written anew, so the former primary method loses its mark: with ids 3 and 5 and
  // payload 5, `isPrimary` becomes false for 3 and true for 5.
  PAYMENT_DEFAULT_SUCCESS: ({ list }, { payload }) => ({
    fetching: false,
    error: null,
    list: list.map((method) => ({ ...method, isPrimary: isSameId(method.id, payload) })),
  }),
  PAYMENT_DEFAULT_FAILURE: () => failed,
  PAYMENT_UNLINK_REQUEST: (_, { data }) => requested(data),
  // Ids are compared by `isSameId` here as well, so that both changes agree on which method is
  // meant.
  PAYMENT_UNLINK_SUCCESS: ({ list }, { payload }) => ({
    fetching: false,
    error: null,
    list: list.filter(({ id }) => !isSameId(id, payload)),
  }),
  PAYMENT_UNLINK_FAILURE: () => failed,
  // `merge` is shallow, so the nested record has to be given whole. The channels fetched before
  // stay in place.
  PAYMENT_CHANNELS_REQUEST: () => ({ blacklist: { channels: { fetching: true, error: null } } }),
  PAYMENT_CHANNELS_SUCCESS: (_, { payload }) => ({
    channels: payload,
    blacklist: { channels: { fetching: false, error: null } },
  }),
  // `channels` keeps its last value, and `error` of the payment methods isn't touched.
  PAYMENT_CHANNELS_FAILURE: () => ({ blacklist: { channels: { fetching: false, error: true } } }),
});

export const tasks = [
  task(creators.paymentListRequest, {
    serve: 'latest',
    // The argument of the request is recorded in `data` but not sent.
    call: (api) => api.getPayments(),
    ok: creators.paymentListSuccess,
    otherwise: creators.paymentListFailure,
  }),
  task(creators.paymentChannelsRequest, {
    serve: 'latest',
    call: (api) => api.getPaymentChannels(),
    ok: creators.paymentChannelsSuccess,
    otherwise: creators.paymentChannelsFailure,
  }),
  task(creators.paymentDefaultRequest, {
    serve: 'every',
    // One key for all methods, because only one can be primary: choosing 3 and then 5 are two
    // requests about the same thing.
    replaces: () => 'primary',
    call: (api, { data }) => api.defaultPayment(data),
    // The answer itself isn't used. The id comes from the request, which is what the reducer needs
    // to find the entry.
    ok: (_, { data }) => creators.paymentDefaultSuccess(data),
    otherwise: creators.paymentDefaultFailure,
  }),
  task(creators.paymentUnlinkRequest, {
    serve: 'every',
    call: (api, { data }) => api.unlinkPayment(data),
    // Here too the id comes from the request and not from the answer.
    ok: (_, { data }) => creators.paymentUnlinkSuccess(data),
    otherwise: creators.paymentUnlinkFailure,
  }),
];

export { PaymentTypes };
export default creators;
