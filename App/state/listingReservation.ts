/*
 * Keeps the reservations of a listing and changes single ones. Both requests, for the list and for
 * a change, go through the same `fetching` and `error` fields and end in the same failure action.
 * A fetched answer replaces the whole list, whereas an accepted change is merged into the entry it
 * belongs to.
 */
import type { ChangedBooking, Reservation } from 'App/services/records';
import {
  createActions,
  createReducer,
  failed,
  patched,
  requested,
  STANDARD,
  type StandardState,
  succeeded,
} from './kit';
import { type Argument, task } from './tasks';

export interface ListingReservationSliceState
  extends StandardState<Argument<'getListingReservation' | 'patchListingReservation'>, Reservation[]> {
  list: Reservation[];
}

const { creators, types: ListingReservationTypes } = createActions({
  listingReservationRequest: (data: Argument<'getListingReservation'>) => ({ data }),
  listingReservationSuccess: (payload: Reservation[]) => ({ payload }),
  listingReservationPatchRequest: (data: Argument<'patchListingReservation'>) => ({ data }),
  listingReservationPatchSuccess: (payload: ChangedBooking) => ({ payload }),
  listingReservationFailure: () => ({}),
});

export const INITIAL_STATE: ListingReservationSliceState = { ...STANDARD, list: [] };

export const reducer = createReducer(INITIAL_STATE, creators, {
  LISTING_RESERVATION_REQUEST: (_, { data }) => requested(data),
  LISTING_RESERVATION_SUCCESS: (_, { payload }) => ({ ...succeeded(payload), list: payload }),
  // `list` isn't touched, so the reservations stay as they were until the server has accepted the
  // change.
  LISTING_RESERVATION_PATCH_REQUEST: (_, { data }) => requested(data),
  // With entries 7 and 8 in the list, a payload with id 8 overwrites just the fields it brings in
  // entry 8. If no entry has that id, nothing is added.
  LISTING_RESERVATION_PATCH_SUCCESS: ({ list }, { payload }) => ({
    fetching: false,
    error: null,
    list: patched(list, 'id', payload),
  }),
  LISTING_RESERVATION_FAILURE: () => failed,
});

export const tasks = [
  task(creators.listingReservationRequest, {
    serve: 'latest',
    call: (api, { data }) => api.getListingReservation(data),
    ok: creators.listingReservationSuccess,
    otherwise: creators.listingReservationFailure,
  }),
  task(creators.listingReservationPatchRequest, {
    serve: 'every',
    // Changes of one reservation share a key, those of different reservations don't.
    replaces: ({ data }) => String(data.id),
    call: (api, { data }) => api.patchListingReservation(data),
    ok: creators.listingReservationPatchSuccess,
    otherwise: creators.listingReservationFailure,
  }),
];

export { ListingReservationTypes };
export default creators;
