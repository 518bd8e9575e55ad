/*
 * Keeps two things that load separately: a search result that grows page by page, and the details
 * of one car. A search request runs through the task, which adds a hash of the query to the
 * answer; the reducer compares that hash with the stored one to decide whether to append the cars
 * or start again. The two requests have their own fetching flags but share `data`, `payload` and
 * `error`.
 */
import type { ActiveSearch, Listing, ListingDetails, Page, Period, Position } from 'App/services/records';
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

/** The last page's answer with the cars of all pages so far; empty after a reset. */
export type ListingPages = Partial<Page<Listing>>;

/** The period that the car is asked for, and from where. */
type ListingQuery = Partial<Period & Position>;

export interface ListingSliceState
  extends StandardState<ActiveSearch | ListingQuery, ListingPages | ListingDetails> {
  itemFetching: boolean | null;
  list: ListingPages | null;
  item: ListingDetails | null;
  /** The hash of the query that `list` is the answer to. */
  paginationHash: string | null;
}

const { creators, types: ListingTypes } = createActions({
  listingRequest: (data: ActiveSearch) => ({ data }),
  listingSuccess: (payload: Page<Listing>, hash: string) => ({ payload, hash }),
  listingFailure: () => ({}),
  listingReset: () => ({}),
  listingItemRequest: (id: string, data: ListingQuery) => ({ id, data }),
  listingItemSuccess: (payload: ListingDetails) => ({ payload }),
  listingItemFailure: () => ({}),
});

export const INITIAL_STATE: ListingSliceState = {
  ...STANDARD,
  itemFetching: null,
  list: null,
  item: null,
  paginationHash: null,
};

export const reducer = createReducer(INITIAL_STATE, creators, {
  LISTING_REQUEST: (_, { data }) => requested(data),
  // The hash goes back to null, which no real hash equals, so the next answer starts a new list.
  // `list` becomes an empty record here, not null as at the start.
  LISTING_RESET: () => ({ ...succeeded({}), data: null, list: {}, paginationHash: null }),
  // Cars are appended only if the query is the same and the page isn't the first. With 20 cars
  // stored, page 2 of the same query with 20 more gives 40; page 1 of that query, or any page of
  // another, gives just its own. The other page fields come from the newest answer.
  LISTING_SUCCESS: ({ list, paginationHash }, { payload, hash }) => {
    const isFurtherPage = paginationHash === hash && payload.currentPage !== 1;
    const earlier = isFurtherPage ? (list?.data ?? []) : [];
    return {
      ...succeeded(payload),
      paginationHash: hash,
      list: { ...payload, data: [...earlier, ...payload.data] },
    };
  },
  LISTING_FAILURE: () => failed,
  // `item` is emptied at once, so that the car looked at before doesn't show while the next one
  // loads.
  LISTING_ITEM_REQUEST: (_, { data }) => ({ itemFetching: true, data, payload: null, item: null }),
  LISTING_ITEM_SUCCESS: (_, { payload }) => ({ itemFetching: false, error: null, payload, item: payload }),
  LISTING_ITEM_FAILURE: () => ({ itemFetching: false, error: true, payload: null }),
});

/** The same for all pages of a search. Equal members in another order give another hash. */
export async function queryHash({ page: _page, ...query }: ActiveSearch): Promise<string> {
  // Loaded on demand, so the cipher module isn't needed until the first search.
  const { md5 } = await import('App/platform/cipher');
  return md5(JSON.stringify(query));
}

export const tasks = [
  task(creators.listingRequest, {
    serve: 'latest',
    cancelledBy: ['RESET', 'LISTING_RESET'],
    call: async (api, { data }) => {
      const hash = await queryHash(data);
      const answer = await api.getListing(data);
      // The reducer needs the hash beside the page, so both travel in `data`. A failed answer goes
      // on unchanged.
      return answer.ok ? { ...answer, data: { page: answer.data, hash } } : answer;
    },
    ok: ({ page, hash }) => creators.listingSuccess(page, hash),
    otherwise: creators.listingFailure,
  }),
  task(creators.listingItemRequest, {
    serve: 'latest',
    call: (api, { id, data }) => api.getCarDetails(id, data),
    ok: creators.listingItemSuccess,
    otherwise: creators.listingItemFailure,
  }),
];

export { ListingTypes };
export default creators;
