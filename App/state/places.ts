/*
 * Looks up place predictions for a query. The slice has just the standard fields, so the
 * predictions live in `payload` alone.
 */
import type { Predictions } from 'App/services/records';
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

export type PlacesSliceState = StandardState<Argument<'getPlaces'>, Predictions>;

const { creators, types: PlacesTypes } = createActions({
  placesRequest: (data: Argument<'getPlaces'>) => ({ data }),
  placesSuccess: (payload: Predictions) => ({ payload }),
  placesFailure: () => ({}),
});

/**
 * `STANDARD` itself and not a copy. That works because state is never changed in place: `merge`
 * builds a new record.
 */
export const INITIAL_STATE: PlacesSliceState = STANDARD;

export const reducer = createReducer(INITIAL_STATE, creators, {
  // This empties `payload`, so the earlier predictions are gone until the new answer comes.
  PLACES_REQUEST: (_, { data }) => requested(data),
  PLACES_SUCCESS: (_, { payload }) => succeeded(payload),
  PLACES_FAILURE: () => failed,
});

export const tasks = [
  task(creators.placesRequest, {
    serve: 'latest',
    call: (api, { data }) => api.getPlaces(data),
    ok: creators.placesSuccess,
    otherwise: creators.placesFailure,
  }),
];

export { PlacesTypes };
export default creators;
