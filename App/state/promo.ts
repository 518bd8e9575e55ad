/*
 * Fetches the user's promos and keeps them. The argument of the request is optional and is handed
 * to the API as it is, also when undefined.
 */
import type { UserPromo } from 'App/services/records';
import {
  createActions,
  createReducer,
  failed,
  requested,
  STANDARD,
  type StandardState,
  succeeded,
} from './kit';
import { type Argument, task } from './tasks';

export interface PromoSliceState extends StandardState<Argument<'getPromos'>, UserPromo[]> {
  list: UserPromo[] | null;
}

const { creators, types: PromoTypes } = createActions({
  promoRequest: (data?: Argument<'getPromos'>) => ({ data }),
  promoSuccess: (payload: UserPromo[]) => ({ payload }),
  promoFailure: () => ({}),
});

/**
 * Null means that no promos have been loaded yet, unlike an empty list, which is an answer.
 */
export const INITIAL_STATE: PromoSliceState = { ...STANDARD, list: null };

export const reducer = createReducer(INITIAL_STATE, creators, {
  PROMO_REQUEST: (_, { data }) => requested(data),
  // `list` outlasts the next request and a failure, both of which set `payload` to null.
  PROMO_SUCCESS: (_, { payload }) => ({ ...succeeded(payload), list: payload }),
  PROMO_FAILURE: () => failed,
});

export const tasks = [
  task(creators.promoRequest, {
    serve: 'latest',
    call: (api, { data }) => api.getPromos(data),
    ok: creators.promoSuccess,
    otherwise: creators.promoFailure,
  }),
];

export { PromoTypes };
export default creators;
