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

/** Changes of listings that are on their way, the oldest first. */
const underWay = sharedValue<readonly ListingChange[]>([]);

const SWITCHES = [
  'isInstant',
  'allowDelivery',
  'allowDriver',
  'allowBookingWithoutDriver',
  'allowOutAvailability',
] as const;

/** The listing as it will be once the change is saved. */
export function withChange(listing: HostListing, change: ListingChange): HostListing {
  const { description = listing.description, features = listing.features, pricing } = change;
  const availableDates = change.availability ?? listing.availableDates;
  const switches = SWITCHES.flatMap((name) => (change[name] ? [[name, change[name] === 'true']] : []));
  return {
    ...{ ...listing, description, features, availableDates, ...Object.fromEntries(switches) },
    pricing: pricing
      ? { ...listing.pricing, ...pricing, basePrice: pricing.basePrice ?? undefined }
      : listing.pricing,
  };
}

const idOf = (photo: Media | ListingMedia) => String('media' in photo ? photo.media.id : photo.id);

/** Whether the listing is as the change wants it. */
export function hasChange(listing: HostListing, change: ListingChange): boolean {
  const hasPhotos = (kind: string, sent?: readonly (Media | ListingMedia)[]) => {
    const held = listing.listingMedia.filter(({ type }) => type === kind);
    const cover = sent?.findIndex((photo) => 'setFeatured' in photo) ?? -1;
    return (
      !sent ||
      (sent.map(idOf).join() === held.map(idOf).join() && (cover < 0 || held[cover]?.isFeatured === true))
    );
  };
  return (
    JSON.stringify(withChange(listing, change)) ===
      JSON.stringify(withChange(listing, { uuid: change.uuid })) &&
    hasPhotos('exterior', change.exteriorMedia) &&
    hasPhotos('interior', change.interiorMedia)
  );
}

/**
 * A car of the host's, with the changes that are being saved: a page that is opened meanwhile starts from what the host has
 * just set. When a change fails it is gone from here, and every page shows again what the back end has. Undefined once the
 * car is deleted.
 */
export function useOwnListing(uuid: string): HostListing | undefined {
  const changes = useSharedValue(underWay);
  const listing = useAppSelector(({ myCars }) => MyCarsSelectors.getItem(myCars, uuid)[0]);
  return listing && changes.filter((change) => change.uuid === uuid).reduce(withChange, listing);
}

/**
 * Saves a change of a listing, and answers what became of it. A failure is told wherever the host is by then, as nothing may
 * look saved that is not. With `done`, a translation key, a success is told, too.
 */
export function useChangeListing(uuid: string, done?: TextKey) {
  const t = useT();
  const dispatch = useAppDispatch();
  return async (fields: Omit<ListingChange, 'uuid'>): Promise<Outcome> => {
    const change = { ...fields, uuid };
    const isPresent = presentPerson();
    underWay.set([...underWay.get(), change]);
    const look = async () => {
      const read = await dispatch(MyCarsActions.myCarsRequest());
      if (read.kind !== 'done') return OUTCOME_UNKNOWN;
      const now = read.data.find((listing) => listing.uuid === uuid);
      return now && hasChange(now, change) ? { kind: 'done' as const, data: now } : null;
    };
    const outcome = await sendOrLook<ChangedListing>(
      () => dispatch(MyCarsActions.myCarsPatchRequest(change)),
      look,
    );
    underWay.set(underWay.get().filter((one) => one !== change));
    if (outcome.kind === 'done' && done && isPresent()) showMessage({ message: t(done), type: 'success' });
    if (outcome.kind === 'refused' || outcome.kind === 'failed') {
      const reason = outcome.kind === 'refused' ? outcome.refusal.message : outcome.message;
      if (isPresent()) showMessage({ message: t('change_not_saved'), description: reason, type: 'danger' });
    }
    return outcome;
  };
}
