/*
 * Keeps a list of reservations together with a flag that tells whether one of them still waits for
 * an answer. Reading the list replaces it, while the answer to a patch changes one entry. Both go
 * through `listed`, so that the flag follows the list. `reservationPendingSet` moves the flag
 * alone, with no list at hand.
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

export interface ReservationSliceState extends StandardState<Argument<'patchReservation'>, Reservation[]> {
  /**
   * Null until a list has been read, which differs from an empty list that the service sent.
   */
  list: Reservation[] | null;
  /** A request awaits the host's answer. */
  pending: boolean;
}

const { creators, types: ReservationTypes } = createActions({
  reservationRequest: () => ({}),
  reservationSuccess: (payload: Reservation[]) => ({ payload }),
  reservationPatchRequest: (data: Argument<'patchReservation'>) => ({ data }),
  reservationPatchSuccess: (payload: ChangedBooking) => ({ payload }),
  reservationFailure: () => ({}),
  reservationPendingSet: (status: boolean) => ({ status }),
});

export const INITIAL_STATE: ReservationSliceState = { ...STANDARD, list: null, pending: false };

/**
 * Derives both fields from one array. The statuses requested and completed give true; once the
 * first is accepted, the same list gives false, as does an empty one.
 */
const listed = (list: Reservation[]) => ({
  list,
  pending: list.some(({ status }) => status === 'requested'),
});

export const reducer = createReducer(INITIAL_STATE, creators, {
  RESERVATION_REQUEST: () => requested(),
  RESERVATION_SUCCESS: (_, { payload }) => ({ ...succeeded(payload), ...listed(payload) }),
  RESERVATION_PATCH_REQUEST: (_, { data }) => requested(data),
  // While `list` is null the spread adds nothing: one changed booking must not pass for the whole
  // list, and `pending` keeps its value.
  RESERVATION_PATCH_SUCCESS: ({ list }, { payload }) => ({
    fetching: false,
    error: null,
    ...(list && listed(patched(list, 'id', payload))),
  }),
  RESERVATION_FAILURE: () => failed,
  RESERVATION_PENDING_SET: (_, { status }) => ({ pending: status }),
});

export const tasks = [
  task(creators.reservationRequest, {
    serve: 'latest',
    call: (api) => api.getReservation(),
    ok: creators.reservationSuccess,
    otherwise: creators.reservationFailure,
  }),
  task(creators.reservationPatchRequest, {
    serve: 'every',
    // Patches of one booking share a key, those of two bookings don't. `String` makes 1 and '1'
    // the same key.
    replaces: ({ data }) => String(data.id),
    call: (api, { data }) => api.patchReservation(data),
    ok: creators.reservationPatchSuccess,
    otherwise: creators.reservationFailure,
  }),
];

export { ReservationTypes };
export default creators;
