import type { ChangedListing, ListingPayload } from 'App/services/records';
import { createActions, createReducer, failed, requested, STANDARD, type StandardState } from './kit';
import { task } from './tasks';

/** How far the listing in progress has got: the car is entered, it has a price, it has photos. */
export type CarStep = 0 | 1 | 2;

export interface CarListingSave {
  /** "post" creates the listing, "patch" changes the one with the `uuid`. */
  type: 'post' | 'patch';
  uuid?: string | null;
  content: ListingPayload;
}

export interface CarSliceState extends StandardState<CarListingSave, ChangedListing> {
  success: boolean | null;
  step: CarStep | null;
  activeData: ListingPayload | null;
  /** What the host has entered since the last save. It outlives an answer that knows nothing of it yet. */
  unsaved: ListingPayload;
  type: CarListingSave['type'];
  uuid: string | null;
  item: ChangedListing | null;
}

const { creators, types: CarListingTypes } = createActions({
  carSet: (data: ListingPayload) => ({ data }),
  carRemove: (key: keyof ListingPayload) => ({ key }),
  carStep: (data: CarStep | null) => ({ data }),
  carReset: () => ({}),
  carIncompleteRequest: () => ({}),
  carIncompleteSuccess: (payload: ChangedListing) => ({ payload }),
  carIncompleteFailure: () => ({}),
  carListingRequest: (data: CarListingSave) => ({ data }),
  carListingSuccess: (payload: ChangedListing) => ({ payload }),
  carListingFailure: () => ({}),
});

const EMPTY = {
  data: null,
  payload: null,
  success: null,
  step: null,
  activeData: null,
  unsaved: {},
  type: 'post',
  uuid: null,
  item: null,
} as const;

export const INITIAL_STATE: CarSliceState = { ...STANDARD, ...EMPTY };

function reachedStep({ listingMedia, pricing }: ChangedListing): CarStep {
  if (listingMedia?.length) return 2;
  return pricing ? 1 : 0;
}

type Field = keyof ListingPayload;

function without(listing: ListingPayload | null, key: Field): ListingPayload {
  const { [key]: _removed, ...rest } = listing ?? {};
  return rest;
}

/** The host may have gone on while the save was under way. */
function changedSince(save: CarListingSave | null | undefined, unsaved: ListingPayload): ListingPayload {
  const isSaved = ([key, value]: [string, unknown]) => save?.content[key as Field] === value;
  return Object.fromEntries(Object.entries(unsaved).filter((field) => !isSaved(field)));
}

const inProgress = (listing: ChangedListing) =>
  ({
    fetching: false,
    error: null,
    success: true,
    type: 'patch',
    uuid: listing.uuid,
    item: listing,
  }) as const;

export const reducer = createReducer(INITIAL_STATE, creators, {
  CAR_SET: ({ activeData, unsaved }, { data }) => ({
    activeData: { ...activeData, ...data },
    unsaved: { ...unsaved, ...data },
  }),
  CAR_REMOVE: ({ activeData, unsaved }, { key }) => ({
    activeData: without(activeData, key),
    unsaved: without(unsaved, key),
  }),
  CAR_STEP: (_, { data }) => ({ step: data }),
  /** `fetching` too: the requests under way are cancelled, and their answers would be the ones to end it. */
  CAR_RESET: () => ({ ...EMPTY, fetching: false }),
  CAR_LISTING_REQUEST: (_, { data }) => ({ ...requested(data), error: null }),
  CAR_LISTING_SUCCESS: ({ data, unsaved }, { payload }) => ({
    ...inProgress(payload),
    payload,
    unsaved: changedSince(data, unsaved),
  }),
  CAR_LISTING_FAILURE: () => ({ ...failed, success: false }),
  CAR_INCOMPLETE_REQUEST: () => ({ fetching: true, data: null, payload: null }),
  CAR_INCOMPLETE_SUCCESS: ({ unsaved }, { payload }) => ({
    ...inProgress(payload),
    activeData: { ...payload, ...unsaved },
    step: reachedStep(payload),
  }),
  CAR_INCOMPLETE_FAILURE: () => ({ ...failed, success: false }),
});

/** An answer that came after `carReset` would make the next new listing a change of the one just left. */
const cancelledBy = ['RESET', CarListingTypes.CAR_RESET];

export const tasks = [
  task(creators.carListingRequest, {
    serve: 'every',
    replaces: () => 'listing in progress',
    cancelledBy,
    call: (api, { data: { type, uuid, content } }) =>
      type === 'post' ? api.createCarListing(content) : api.updateCarListing(uuid ?? '', content),
    ok: creators.carListingSuccess,
    otherwise: creators.carListingFailure,
  }),
  task(creators.carIncompleteRequest, {
    serve: 'latest',
    cancelledBy,
    call: (api) => api.getIncomplete(),
    ok: creators.carIncompleteSuccess,
    otherwise: creators.carIncompleteFailure,
  }),
];

export { CarListingTypes };
export default creators;
