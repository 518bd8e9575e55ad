/*
 * Keeps the counts that the tabs show as badges. A request runs the task below, whose answer comes
 * back as a success or failure action for the reducer.
 */
import type { BadgeCounts } from 'App/services/records';
import { createActions, createReducer, failed, STANDARD, type StandardState, succeeded } from './kit';
import { task } from './tasks';

/** `data` holds the counts. */
export type BadgeSliceState = StandardState<BadgeCounts, BadgeCounts>;

const { creators, types: BadgeTypes } = createActions({
  badgeRequest: () => ({}),
  badgeSuccess: (payload: BadgeCounts) => ({ payload }),
  badgeFailure: () => ({}),
  badgeReset: (key: string) => ({ key }),
});

export const INITIAL_STATE: BadgeSliceState = STANDARD;

export const reducer = createReducer(INITIAL_STATE, creators, {
  // `data` is not touched, so the former counts stay on view while new ones are fetched.
  BADGE_REQUEST: () => ({ fetching: true, payload: null, error: null }),
  BADGE_SUCCESS: (_, { payload }) => ({ ...succeeded(payload), data: payload }),
  BADGE_FAILURE: () => failed,
  // Drops a single count without asking the back end: resetting "pendingRefundCount" leaves the
  // other counts, and the rentals tab loses its badge until the next answer.
  BADGE_RESET: ({ data }, { key }) => {
    // Before the first answer there is nothing to remove, and an empty change leaves the state as
    // it is.
    if (!data) return {};
    const { [key]: _removed, ...rest } = data;
    return { data: rest };
  },
});

export const tasks = [
  task(creators.badgeRequest, {
    serve: 'latest',
    call: (api) => api.getBadgeCount(),
    ok: creators.badgeSuccess,
    otherwise: creators.badgeFailure,
  }),
];

export { BadgeTypes };
export default creators;
