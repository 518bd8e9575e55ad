/*
 * Keeps the host's own cars and the changes made to them. Loading replaces the list; editing a
 * car, adding dates and deleting dates each have a request of their own, but all three end in the
 * same success action, which merges the changed car into the list by `uuid`. Failures of all four
 * requests meet in one action too, and only the deletion of dates hands on the server's reasons.
 */
import type { ChangedListing, ErrorBody, HostListing } from 'App/services/records';
import {
  createActions,
  createReducer,
  failed,
  patched,
  requested,
  STANDARD,
  type StandardState,
  without,
} from './kit';
import { type Argument, task } from './tasks';

type Change = Argument<'patchListingData' | 'addDates' | 'deleteDate'>;

export interface MyCarsSliceState extends StandardState<Change, never> {
  list: HostListing[];
  /** Why an availability range couldn't be deleted. */
  errorDetails: ErrorBody | null | undefined;
  /**
   * Raised by any of the three changes, and lowered by the next `myCarsPatchRequest` or by
   * `myCarsResetError`.
   */
  patchSuccess: boolean;
}

const { creators, types: MyCarsTypes } = createActions({
  myCarsRequest: () => ({}),
  myCarsSuccess: (payload: HostListing[]) => ({ payload }),
  myCarsFailure: (payload?: ErrorBody | null) => ({ payload }),
  myCarsPatchRequest: (data: Argument<'patchListingData'>) => ({ data }),
  myCarsAddDateRequest: (data: Argument<'addDates'>) => ({ data }),
  myCarsDeleteAvailabilityRequest: (data: Argument<'deleteDate'>) => ({ data }),
  myCarsPatchSuccess: (payload: ChangedListing) => ({ payload }),
  myCarsResetError: () => ({}),
  /** To be dispatched once the server has deleted the car, not before: it may refuse. */
  myCarsDelete: (data: { item: Pick<HostListing, 'uuid'> }) => ({ data }),
});

export const INITIAL_STATE: MyCarsSliceState = {
  ...STANDARD,
  list: [],
  errorDetails: null,
  patchSuccess: false,
};

export const reducer = createReducer(INITIAL_STATE, creators, {
  // `data` is left alone, as this request has no argument: it still holds that of the last change.
  MY_CARS_REQUEST: () => ({ fetching: true, payload: null }),
  MY_CARS_SUCCESS: (_, { payload }) => ({ fetching: false, error: null, list: payload }),
  // Without a payload `errorDetails` becomes undefined, so the details of an earlier failure don't
  // outlive a new one.
  MY_CARS_FAILURE: (_, { payload }) => ({ ...failed, errorDetails: payload }),
  MY_CARS_PATCH_REQUEST: (_, { data }) => ({ ...requested(data), patchSuccess: false }),
  MY_CARS_ADD_DATE_REQUEST: (_, { data }) => requested(data),
  MY_CARS_DELETE_AVAILABILITY_REQUEST: (_, { data }) => requested(data),
  MY_CARS_PATCH_SUCCESS: ({ list }, { payload }) => ({
    fetching: false,
    error: null,
    patchSuccess: true,
    list: patched(list, 'uuid', payload),
  }),
  MY_CARS_RESET_ERROR: () => ({
    fetching: false,
    error: null,
    errorDetails: null,
    payload: null,
    patchSuccess: false,
  }),
  // Only the list changes, since no request belongs to this action. An unknown `uuid` removes
  // nothing.
  MY_CARS_DELETE: ({ list }, { data }) => ({ list: without(list, 'uuid', data.item.uuid) }),
});

export const tasks = [
  task(creators.myCarsRequest, {
    serve: 'latest',
    call: (api) => api.getMyCars(),
    ok: creators.myCarsSuccess,
    // The wrapper drops the error body. Passing the creator itself, as the deletion of dates does,
    // would put that body into `errorDetails`.
    otherwise: () => creators.myCarsFailure(),
  }),
  task(creators.myCarsAddDateRequest, {
    serve: 'every',
    // The key is the car's `uuid`, so requests for different cars never share one.
    replaces: ({ data }) => data.uuid,
    call: (api, { data }) => api.addDates(data),
    ok: creators.myCarsPatchSuccess,
    otherwise: () => creators.myCarsFailure(),
  }),
  task(creators.myCarsDeleteAvailabilityRequest, {
    serve: 'every',
    replaces: ({ data }) => data.uuid,
    call: (api, { data }) => api.deleteDate(data),
    ok: creators.myCarsPatchSuccess,
    otherwise: creators.myCarsFailure,
  }),
  task(creators.myCarsPatchRequest, {
    serve: 'every',
    replaces: ({ data }) => data.uuid,
    call: (api, { data }) => api.patchListingData(data),
    ok: creators.myCarsPatchSuccess,
    otherwise: () => creators.myCarsFailure(),
  }),
];

export const MyCarsSelectors = {
  // Gives a list with the matching car, or an empty one if there is none. The list is a new one on
  // each call, so compare its entries and not the list itself.
  getItem: ({ list }: MyCarsSliceState, uuid: string) => list.filter((listing) => listing.uuid === uuid),
};

export { MyCarsTypes };
export default creators;
