/*
 * Keeps the listings that the member has bookmarked. A request action marks the slice as loading
 * and starts the task, which turns the answer into a success or failure action.
 */
import type { Listing } from 'App/services/records';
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

export interface BookmarkSliceState extends StandardState<unknown, Listing[]> {
  /**
   * Null until the first answer, which tells "not loaded yet" from an empty list of bookmarks.
   */
  list: Listing[] | null;
}

const { creators, types: BookmarkTypes } = createActions({
  bookmarkRequest: (data?: unknown) => ({ data }),
  bookmarkSuccess: (payload: Listing[]) => ({ payload }),
  bookmarkFailure: () => ({}),
});

export const INITIAL_STATE: BookmarkSliceState = { ...STANDARD, list: null };

export const reducer = createReducer(INITIAL_STATE, creators, {
  BOOKMARK_REQUEST: (_, { data }) => requested(data),
  // The same array is stored twice, as the standard `payload` and as `list`.
  BOOKMARK_SUCCESS: (_, { payload }) => ({ ...succeeded(payload), list: payload }),
  BOOKMARK_FAILURE: () => failed,
});

export const tasks = [
  task(creators.bookmarkRequest, {
    serve: 'latest',
    // The request's `data` is kept in the state only; the call itself takes no arguments.
    call: (api) => api.getBookmark(),
    ok: creators.bookmarkSuccess,
    otherwise: creators.bookmarkFailure,
  }),
];

export { BookmarkTypes };
export default creators;
