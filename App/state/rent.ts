/*
 * Keeps two lists of bookings, `list` and `history`, each read by its own request. Both requests
 * share one `fetching` flag and one failure action, and each answer fills its own list. Single
 * changes and removals touch `list` alone, so `isHistoryOld` records when `history` no longer
 * matches it, until the history is read again.
 */
import type { Booking, ChangedBooking } from 'App/services/records';
import {
  createActions,
  createReducer,
  failed,
  patched,
  STANDARD,
  type StandardState,
  succeeded,
  without,
} from './kit';
import { task } from './tasks';

export interface RentSliceState extends StandardState<undefined, Booking[]> {
  list: Booking[];
  history: Booking[];
  /** A booking has left `list` since `history` was read, and is missing there. */
  isHistoryOld: boolean;
}

const { creators, types: RentTypes } = createActions({
  rentRequest: () => ({}),
  rentSuccess: (payload: Booking[]) => ({ payload }),
  rentHistoryRequest: () => ({}),
  rentHistorySuccess: (payload: Booking[]) => ({ payload }),
  rentFailure: () => ({}),
  rentUpdate: (data: ChangedBooking) => ({ data }),
  rentRemove: (data: Pick<Booking, 'id'>) => ({ data }),
});

export const INITIAL_STATE: RentSliceState = {
  ...STANDARD,
  list: [],
  history: [],
  isHistoryOld: false,
};

const awaitsRefund = ({ status }: Booking) => status === 'pending_refund';

/**
 * Two passes keep the given order within each group: ids 1 to 4 with the statuses completed,
 * pending_refund, cancelled, pending_refund come out as 2, 4, 1, 3.
 */
const refundsFirst = (bookings: Booking[]) => [
  ...bookings.filter(awaitsRefund),
  ...bookings.filter((booking) => !awaitsRefund(booking)),
];

export const reducer = createReducer(INITIAL_STATE, creators, {
  RENT_REQUEST: () => ({ fetching: true, payload: null }),
  RENT_HISTORY_REQUEST: () => ({ fetching: true, payload: null }),
  // A booking that was in `list` and is missing from the new payload has moved on, so `history`
  // lacks it. With ids 1 and 2 before and only 2 now, the flag turns true. A flag that is already
  // true stays so, and an empty `list`, as at the start, can't raise it.
  RENT_SUCCESS: ({ list, isHistoryOld }, { payload }) => ({
    ...succeeded(payload),
    list: payload,
    isHistoryOld: isHistoryOld || list.some(({ id }) => !payload.some((booking) => booking.id === id)),
  }),
  RENT_HISTORY_SUCCESS: (_, { payload }) => {
    const history = refundsFirst(payload);
    return { ...succeeded(history), history, isHistoryOld: false };
  },
  RENT_FAILURE: () => failed,
  RENT_UPDATE: ({ list }, { data }) => ({ fetching: false, error: null, list: patched(list, 'id', data) }),
  // The history counts as old whether or not the id was found in `list`.
  RENT_REMOVE: ({ list }, { data }) => ({ list: without(list, 'id', data.id), isHistoryOld: true }),
});

export const tasks = [
  task(creators.rentRequest, {
    serve: 'latest',
    call: (api) => api.getRent(),
    ok: creators.rentSuccess,
    otherwise: creators.rentFailure,
  }),
  task(creators.rentHistoryRequest, {
    serve: 'latest',
    call: (api) => api.getRentHistory(),
    ok: creators.rentHistorySuccess,
    otherwise: creators.rentFailure,
  }),
];

/**
 * For the answer to an inspection that was handed in. It leaves out `reason`, in which the booking still holds why the host
 * turned the last inspection down: that is over.
 */
export const rentHandedIn = (booking: ChangedBooking) =>
  creators.rentUpdate({ reason: undefined, ...booking });

export { RentTypes };
export default creators;
