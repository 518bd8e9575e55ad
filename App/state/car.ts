import { notIn } from 'App/services/photoUpload';
import type { ChangedListing, ListingPayload } from 'App/services/records';
import { createActions, createReducer, failed, requested, STANDARD, type StandardState } from './kit';
import { task } from './tasks';

/** How far the listing in progress has got: the car is entered, it has a price, it has photos. */
export type CarStep = 0 | 1 | 2;

/** The pages on which a host enters a listing. */
export type ListingPage =
  'location' | 'car' | 'insurance' | 'details' | 'description' | 'pricing' | 'preferences' | 'photos';

/** A page as the host has opened it. Each time it is another object, even of the same page. */
export interface Visit {
  page: ListingPage;
}

export interface CarListingSave {
  /** "post" creates the listing, "patch" changes the one with the `uuid`. */
  type: 'post' | 'patch';
  uuid?: string | null;
  content: ListingPayload;
}

/**
 * The listing that a host is making. The back end answers when a step is saved, and when the overview reads the unfinished
 * listing: these are the answers that the comments speak of.
 */
export interface CarSliceState extends StandardState<CarListingSave, ChangedListing> {
  /** The latest save, written when it is sent. When the answer comes, these fields leave `unsaved`. */
  data: CarListingSave | null | undefined;
  /** True from each request to its answer. Read by the overview. */
  fetching: boolean | null;
  /** Written by each answer. Nobody reads these three. */
  payload: ChangedListing | null | undefined;
  error: boolean | null;
  success: boolean | null;
  /** Written by SAVE and when the overview reads. The overview shows it. */
  step: CarStep | null;
  /** The listing as it will be sent. Written by NEXT, by SAVE and when the overview reads. All pages show it, SAVE sends it. */
  activeData: ListingPayload | null;
  /** What NEXT and SAVE have written and no save has brought to the back end yet. The preview sends it when it opens. */
  unsaved: ListingPayload;
  /** What the host has typed, chosen or added on each page. Only that page reads it. NEXT or SAVE moves it to `activeData`. */
  entered: Partial<Record<ListingPage, ListingPayload>>;
  /** For each upload under way, the visit on which it began. Written by pickers of photos and papers, read by their pages. */
  uploads: readonly Visit[];
  /** These two are written by each answer, and read by whoever saves. */
  type: CarListingSave['type'];
  uuid: string | null;
  /** The listing as the back end has it. Written by each answer. The preview shows it, and SUBMIT sends it. */
  item: ChangedListing | null;
}

const { creators, types: CarListingTypes } = createActions({
  /** With a `page`, all that was entered there joins the listing, too. */
  carSet: (data: ListingPayload, page?: ListingPage) => ({ data, page }),
  /** `upload` is given for photos and papers that have arrived: the visit on which their upload began. */
  carEnter: (page: ListingPage, data: ListingPayload, upload?: Visit) => ({ page, data, upload }),
  carUpload: (upload: Visit, isUnderWay: boolean) => ({ upload, isUnderWay }),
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
  entered: {},
  uploads: [],
  type: 'post',
  uuid: null,
  item: null,
} as const;

export const INITIAL_STATE: CarSliceState = { ...STANDARD, ...EMPTY };

function reachedStep({ listingMedia, pricing }: ChangedListing): CarStep {
  if (listingMedia?.length) return 2;
  return pricing ? 1 : 0;
}

/** The host may have gone on while the save was under way. */
function changedSince(save: CarListingSave | null | undefined, unsaved: ListingPayload): ListingPayload {
  const isSaved = ([key, value]: [string, unknown]) => save?.content[key as keyof ListingPayload] === value;
  return Object.fromEntries(Object.entries(unsaved).filter((field) => !isSaved(field)));
}

const PHOTOS = [
  ['exteriorMedia', 'exterior'],
  ['interiorMedia', 'interior'],
] as const;

/**
 * Photos are sent as whole lists. While the host changes a list here, photos may be added to the listing or removed from it on
 * another device. The list takes these changes over: else the next save would undo them. Photos that this device has `sent` with
 * its last save don't count as added elsewhere, even if the save seemed to fail because its answer got lost.
 */
function withLatestPhotos(
  fields: ListingPayload,
  { item: before, data: sent }: Pick<CarSliceState, 'item' | 'data'>,
  now: ChangedListing,
): ListingPayload {
  const lists = PHOTOS.map(([field, kind]) => {
    const own = fields[field];
    if (!own) return {};
    const ofKind = (listing: ChangedListing | null) =>
      (listing?.listingMedia ?? []).filter(({ type }) => type === kind);
    const known = [...ofKind(before), ...own, ...(sent?.content[field] ?? [])];
    const removed = ofKind(before).filter(notIn(ofKind(now)));
    const added = ofKind(now).filter(notIn(known));
    return removed.length + added.length > 0 ? { [field]: [...own.filter(notIn(removed)), ...added] } : {};
  });
  return Object.assign({}, fields, ...lists);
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
  CAR_SET: ({ activeData, unsaved, entered }, { data, page }) => {
    const fields = { ...(page && entered[page]), ...data };
    return {
      activeData: { ...activeData, ...fields },
      unsaved: { ...unsaved, ...fields },
      entered: page ? { ...entered, [page]: undefined } : entered,
    };
  },
  CAR_ENTER: ({ entered, uploads }, { page, data, upload }) => {
    // The car for which the photo was taken is handed in or deleted: this is another one.
    if (upload && !uploads.includes(upload)) return {};
    return { entered: { ...entered, [page]: { ...entered[page], ...data } } };
  },
  CAR_UPLOAD: ({ uploads }, { upload, isUnderWay }) => ({
    uploads: isUnderWay
      ? [...uploads, upload]
      : uploads.filter((_, index) => index !== uploads.indexOf(upload)),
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
  CAR_INCOMPLETE_REQUEST: () => ({ fetching: true, payload: null }),
  CAR_INCOMPLETE_SUCCESS: (state, { payload }) => {
    // On another phone, the host may have handed in the listing that is known here, and begun this one.
    const isOther = state.uuid !== null && state.uuid !== payload.uuid;
    const { entered, uploads, ...kept }: Pick<CarSliceState, 'entered' | 'uploads' | 'unsaved'> = isOther
      ? EMPTY
      : state;
    const unsaved = withLatestPhotos(kept.unsaved, state, payload);
    const photos = entered.photos && withLatestPhotos(entered.photos, state, payload);
    return {
      ...inProgress(payload),
      unsaved,
      entered: photos ? { ...entered, photos } : entered,
      uploads,
      activeData: { ...payload, ...unsaved },
      step: reachedStep(payload),
    };
  },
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
