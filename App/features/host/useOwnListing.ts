import { jobQueue } from 'App/base/jobQueue';
import { sharedValue, useSharedValue } from 'App/base/sharedValue';
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { OUTCOME_UNKNOWN, sendOrLook } from 'App/requests/sendOrLook';
import { api } from 'App/services/api';
import { isSamePhoto } from 'App/services/photoUpload';
import type { ChangedListing, HostListing, ListingChange, ListingMedia, Media } from 'App/services/records';
import { type Outcome, outcomeOf } from 'App/services/refusal';
import { presentPerson } from 'App/services/session';
import { type RootState, useAppDispatch, useAppSelector } from 'App/state';
import MyCarsActions, { MyCarsSelectors } from 'App/state/myCars';
import { showMessage } from 'App/ui/windows/flashMessage';
import { offerToTryAgain } from 'App/ui/windows/offerToTryAgain';
import { useStore } from 'react-redux';

interface Edit {
  uuid: string;
  /** Runs several times, also on a car that has the change already. */
  changeOf: (car: HostListing) => ListingChange;
}

/** Changes of listings that are on their way, the oldest first. */
const underWay = sharedValue<readonly Edit[]>([]);
/** Lists are sent whole, made from what the back end has: the change before must have reached it. */
const inOrder = jobQueue();

const SWITCHES = [
  'isInstant',
  'allowDelivery',
  'allowDriver',
  'allowBookingWithoutDriver',
  'allowOutAvailability',
] as const;

/** `setFeatured` marks the photo that the host has just chosen to stand for the car. */
type SentPhoto = (Media | ListingMedia) & { setFeatured?: boolean };

/** Puts the photos that are sent in place of those of their kind. New ones have neither `type` nor `media` yet. */
function withPhotos(
  photos: ListingMedia[],
  kind: 'exterior' | 'interior',
  sent?: readonly SentPhoto[],
): ListingMedia[] {
  if (!sent) return photos;
  const hasNewCover = sent.some(({ setFeatured }) => setFeatured);
  const next = sent.map(({ setFeatured = false, ...photo }) => ({
    ...photo,
    type: kind,
    media: 'media' in photo ? photo.media : photo,
    ...(hasNewCover && { isFeatured: setFeatured }),
  }));
  return [...photos.filter(({ type }) => type !== kind), ...next];
}

/** The listing as it will be once the change is saved. */
export function withChange(listing: HostListing, change: ListingChange): HostListing {
  const { description = listing.description, features = listing.features, pricing } = change;
  const availableDates = change.availability ?? listing.availableDates;
  const switches = SWITCHES.flatMap((name) => (change[name] ? [[name, change[name] === 'true']] : []));
  const exterior = withPhotos(listing.listingMedia, 'exterior', change.exteriorMedia);
  const listingMedia = withPhotos(exterior, 'interior', change.interiorMedia);
  return {
    ...listing,
    description,
    features,
    availableDates,
    listingMedia,
    ...Object.fromEntries(switches),
    pricing: pricing
      ? { ...listing.pricing, ...pricing, basePrice: pricing.basePrice ?? undefined }
      : listing.pricing,
  };
}

/** Whether the listing is as the change wants it. Of photos only the ids tell, as the back end keeps them in its own form. */
export function hasChange(listing: HostListing, change: ListingChange): boolean {
  const { exteriorMedia, interiorMedia, ...others } = change;
  const hasPhotos = (kind: string, sent?: readonly SentPhoto[]) => {
    const held = listing.listingMedia.filter(({ type }) => type === kind);
    const cover = sent?.findIndex(({ setFeatured }) => setFeatured) ?? -1;
    return (
      !sent ||
      (sent.length === held.length &&
        sent.every((photo, index) => held.findIndex((one) => isSamePhoto(one, photo)) === index) &&
        (cover < 0 || held[cover]?.isFeatured === true))
    );
  };
  return (
    JSON.stringify(withChange(listing, others)) ===
      JSON.stringify(withChange(listing, { uuid: change.uuid })) &&
    hasPhotos('exterior', exteriorMedia) &&
    hasPhotos('interior', interiorMedia)
  );
}

/** The listing with the changes of it that are being saved. */
const withChanges = (listing: HostListing): HostListing =>
  underWay
    .get()
    .filter(({ uuid }) => uuid === listing.uuid)
    .reduce((car, { changeOf }) => withChange(car, changeOf(car)), listing);

/**
 * A car of the host's, with the changes that are being saved: a page that is opened meanwhile starts from what the host has
 * just set. When a change fails it is gone from here, and every page shows again what the back end has. Undefined once the
 * car is deleted.
 */
export function useOwnListing(uuid: string): HostListing | undefined {
  useSharedValue(underWay);
  const listing = useAppSelector(({ myCars }) => MyCarsSelectors.getItem(myCars, uuid)[0]);
  return listing && withChanges(listing);
}

type Fields = Omit<ListingChange, 'uuid'>;

/** The car as the back end has it now. Not by the slice's request, which is cancelled when another page reads the cars. */
async function readCar(uuid: string): Promise<Outcome<HostListing>> {
  const read = outcomeOf(await api.getMyCars());
  if (read.kind !== 'done') return read;
  const data = read.data.find((car) => car.uuid === uuid);
  // The host has deleted the car on another device.
  return data ? { kind: 'done', data } : { kind: 'refused', refusal: {} };
}

/**
 * Saves a change of a listing, and answers what became of it. Changes of lists are given as a function: a list is sent whole, and
 * the host may have changed it on another device since this one has read it. A failure is told wherever the host is by then, as
 * nothing may look saved that is not. With `done`, a translation key, a success is told, too. Not by `useSubmit`, which sends one
 * thing for one page: these changes come from several pages, and have to go out one after the other.
 */
export function useChangeListing(uuid: string, done?: TextKey) {
  const t = useT();
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  return async (given: Fields | ((car: HostListing) => Fields)): Promise<Outcome> => {
    const changeOf = (car: HostListing) => ({ ...(typeof given === 'function' ? given(car) : given), uuid });
    const [shown] = MyCarsSelectors.getItem(store.getState().myCars, uuid);
    // A photo that was just taken exists nowhere else.
    const hasPhotos = shown !== undefined && changeOf(shown).exteriorMedia !== undefined;
    const isPresent = presentPerson();
    const edit = { uuid, changeOf };
    underWay.set([...underWay.get(), edit]);
    const look = async () => {
      const now = await readCar(uuid);
      if (now.kind !== 'done') return OUTCOME_UNKNOWN;
      if (!hasChange(now.data, changeOf(now.data))) return null;
      dispatch(MyCarsActions.myCarsPatchSuccess(now.data));
      return now;
    };
    const send = (change: ListingChange) =>
      sendOrLook(() => dispatch(MyCarsActions.myCarsPatchRequest(change)), look);
    const save = async (): Promise<Outcome<ChangedListing>> => {
      if (typeof given !== 'function') return send({ ...given, uuid });
      const now = await readCar(uuid);
      if (now.kind !== 'done') return now;
      return isPresent() ? send(changeOf(now.data)) : { kind: 'cancelled' };
    };
    // What still waits when the host signs out would go out as the next member's.
    const outcome = await inOrder<Outcome<ChangedListing>>(async () => {
      for (;;) {
        if (!isPresent()) return { kind: 'cancelled' };
        const outcome = await save();
        const isLeft = outcome.kind !== 'failed' || !hasPhotos || !isPresent();
        if (isLeft || !(await offerToTryAgain('change_not_saved', outcome.message))) return outcome;
      }
    });
    underWay.set(underWay.get().filter((one) => one !== edit));
    if (outcome.kind === 'done' && done && isPresent()) showMessage({ message: t(done), type: 'success' });
    if (outcome.kind === 'refused' || (outcome.kind === 'failed' && !hasPhotos)) {
      const reason = outcome.kind === 'refused' ? outcome.refusal.message : outcome.message;
      if (isPresent()) showMessage({ message: t('change_not_saved'), description: reason, type: 'danger' });
    }
    return outcome;
  };
}
