import { jobQueue } from 'App/base/jobQueue';
import { sharedValue, useSharedValue } from 'App/base/sharedValue';
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { OUTCOME_UNKNOWN, sendOrLook } from 'App/requests/sendOrLook';
import type { ChangedListing, HostListing, ListingChange, ListingMedia, Media } from 'App/services/records';
import type { Outcome } from 'App/services/refusal';
import { presentPerson } from 'App/services/session';
import { useAppDispatch, useAppSelector } from 'App/state';
import MyCarsActions, { MyCarsSelectors } from 'App/state/myCars';
import { showMessage } from 'App/ui/windows/flashMessage';
import { offerToTryAgain } from 'App/ui/windows/offerToTryAgain';

/** Changes of listings that are on their way, the oldest first. */
const underWay = sharedValue<readonly ListingChange[]>([]);
/** Each change names the whole list of features or photos: the last one must reach the back end last. */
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

/** A new photo has an id of its own, but in the listing its address serves as one where the service sends none. */
function isSamePhoto(sent: SentPhoto, held: ListingMedia | undefined): boolean {
  const { id, url } = 'media' in sent ? sent.media : sent;
  return [String(id), url].includes(String(held?.media.id));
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
        sent.every((photo, index) => isSamePhoto(photo, held[index])) &&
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
export const withChanges = (listing: HostListing): HostListing =>
  underWay
    .get()
    .filter(({ uuid }) => uuid === listing.uuid)
    .reduce(withChange, listing);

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

/**
 * Saves a change of a listing, and answers what became of it. A failure is told wherever the host is by then, as nothing may
 * look saved that is not. With `done`, a translation key, a success is told, too. Not by `useSubmit`, which sends one thing for
 * one page: these changes come from several pages, and have to go out one after the other.
 */
export function useChangeListing(uuid: string, done?: TextKey) {
  const t = useT();
  const dispatch = useAppDispatch();
  return async (fields: Omit<ListingChange, 'uuid'>): Promise<Outcome> => {
    const change = { ...fields, uuid };
    // A photo that was just taken exists nowhere else.
    const hasPhotos = fields.exteriorMedia !== undefined || fields.interiorMedia !== undefined;
    const isPresent = presentPerson();
    underWay.set([...underWay.get(), change]);
    const look = async () => {
      const read = await dispatch(MyCarsActions.myCarsRequest());
      if (read.kind !== 'done') return OUTCOME_UNKNOWN;
      const now = read.data.find((listing) => listing.uuid === uuid);
      return now && hasChange(now, change) ? { kind: 'done' as const, data: now } : null;
    };
    const send = () => dispatch(MyCarsActions.myCarsPatchRequest(change));
    // What still waits when the host signs out would go out as the next member's.
    const outcome = await inOrder<Outcome<ChangedListing>>(async () => {
      for (;;) {
        if (!isPresent()) return { kind: 'cancelled' };
        const outcome = await sendOrLook(send, look);
        const isLeft = outcome.kind !== 'failed' || !hasPhotos || !isPresent();
        if (isLeft || !(await offerToTryAgain('change_not_saved', outcome.message))) return outcome;
      }
    });
    underWay.set(underWay.get().filter((one) => one !== change));
    if (outcome.kind === 'done' && done && isPresent()) showMessage({ message: t(done), type: 'success' });
    if (outcome.kind === 'refused' || (outcome.kind === 'failed' && !hasPhotos)) {
      const reason = outcome.kind === 'refused' ? outcome.refusal.message : outcome.message;
      if (isPresent()) showMessage({ message: t('change_not_saved'), description: reason, type: 'danger' });
    }
    return outcome;
  };
}
