/*
 * Holds the last position set, or null for none. It arrives ready in the action, so there is no
 * request, no fetching state and no task.
 */
import type { Position } from 'App/services/records';
import { createActions, createReducer } from './kit';

export interface LocationSliceState {
  location: Position | null;
}

const { creators, types: LocationTypes } = createActions({
  locationSet: (payload: Position | null) => ({ payload }),
});

export const INITIAL_STATE: LocationSliceState = { location: null };

export const reducer = createReducer(INITIAL_STATE, creators, {
  LOCATION_SET: (_, { payload }) => ({ location: payload }),
});

export { LocationTypes };
export default creators;
