import { t } from 'App/base/translations/Translator';
import { logEvent, streamEvent } from 'App/services/analytics';
import { api } from 'App/services/api';
import type { Listing } from 'App/services/records';
import { outcomeOf } from 'App/services/refusal';
import { showFlashMessage } from 'App/ui/flashMessage';
import { useSyncExternalStore } from 'react';

type Car = Pick<Listing, 'uuid' | 'bookmark' | 'model'>;

interface Mark {
  isSet: boolean;
  /** What the service holds, as far as it has answered. */
  isKept: boolean;
  taps: number;
}

/**
 * What the member has changed since the record came, for all places that draw this record: rows of a long list come and
 * go. A newer record of the same car starts again from what the service says.
 */
const marks = new WeakMap<Car, Mark>();
const listeners = new Set<() => void>();

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

export const isBookmarked = (car: Car): boolean => marks.get(car)?.isSet ?? car.bookmark === true;

export const useBookmark = (car: Car) => useSyncExternalStore(subscribe, () => isBookmarked(car));

function keep(car: Car, mark: Mark): void {
  marks.set(car, mark);
  for (const listener of listeners) listener();
}

function tell({ uuid, model }: Car): void {
  const data = { uuid, brand: model.brand.name, model: model.name, year: model.year };
  logEvent({ key: 'bookmark_car', data }, ['leanplum']);
  void streamEvent({ data: { type: 'bookmark_car', ...data } });
}

/**
 * Marks the car at once, or takes its mark away. Answers with the mark that holds: when the service did not take the
 * last of several quick taps, that is the mark before.
 */
export async function toggleBookmark(car: Car): Promise<boolean> {
  const before = isBookmarked(car);
  const isSet = !before;
  const { isKept, taps } = marks.get(car) ?? { isKept: before, taps: 0 };
  const tap = taps + 1;
  keep(car, { isSet, isKept, taps: tap });

  const outcome = outcomeOf(await api.bookmarkListing({ listingUUID: car.uuid, bookmark: isSet }));
  const now = marks.get(car) ?? { isSet, isKept, taps: tap };
  if (outcome.kind === 'done') {
    keep(car, { ...now, isKept: isSet });
    tell(car);
  } else if (now.taps === tap) {
    keep(car, { ...now, isSet: now.isKept });
    if (outcome.kind === 'refused')
      showFlashMessage(outcome.refusal.message || t('bookmark_failure'), 'danger');
    if (outcome.kind === 'failed') showFlashMessage(t('bookmark_failure'), 'danger');
  }
  return isBookmarked(car);
}
