import { t } from 'App/base/translations/Translator';
import { logEvent, streamEvent } from 'App/services/analytics';
import { api } from 'App/services/api';
import type { Listing } from 'App/services/records';
import { outcomeOf } from 'App/services/refusal';
import { presentPerson } from 'App/services/session';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { useCallback, useSyncExternalStore } from 'react';
import { carEventData } from './carCard';

type Car = Pick<Listing, 'uuid' | 'bookmark' | 'model'>;

interface Mark {
  isSet: boolean;
  /** What the service has stored, as far as its answers tell. */
  isSaved: boolean;
  taps: number;
  /** The latest request. The next one waits for its end: in another order, the service would store the older tap. */
  request: Promise<unknown>;
}

/**
 * The marks that the member has changed, by the car's record. So a card still shows its mark after it was scrolled out of
 * a long list and back. A record that is loaded later starts with its own `bookmark`.
 */
const marks = new WeakMap<Car, Mark>();
/** The records whose marks are on the screen now, such as that of a card and that of the car's page over it. */
const shownCars = new Map<() => void, Car>();

export const isBookmarked = (car: Car): boolean => marks.get(car)?.isSet ?? car.bookmark === true;

/** Whether the car is marked. Follows `toggleBookmark`, wherever that is called for the car. */
export function useBookmark(car: Car): boolean {
  const subscribe = useCallback(
    (listener: () => void) => {
      shownCars.set(listener, car);
      return () => void shownCars.delete(listener);
    },
    [car],
  );
  return useSyncExternalStore(subscribe, () => isBookmarked(car));
}

function showMark(mark: Mark, isSet: boolean, car: Car): void {
  mark.isSet = isSet;
  for (const record of [car, ...shownCars.values()]) {
    if (record.uuid === car.uuid) marks.set(record, mark);
  }
  for (const listener of shownCars.keys()) listener();
}

function logBookmark(car: Car): void {
  const data = carEventData(car);
  logEvent({ key: 'bookmark_car', data }, ['leanplum']);
  void streamEvent({ data: { type: 'bookmark_car', ...data } });
}

/**
 * Sets or removes the mark on the screen at once, and then sends it. Where the service refuses, the mark goes back to what
 * is stored. Answers whether the car is marked in the end.
 */
export async function toggleBookmark(car: Car): Promise<boolean> {
  const before = isBookmarked(car);
  const mark = marks.get(car) ?? { isSet: before, isSaved: before, taps: 0, request: Promise.resolve() };
  mark.taps += 1;
  const tap = mark.taps;
  showMark(mark, !before, car);

  const isPresent = presentPerson();
  const request = mark.request.then(() =>
    // Only the last of several quick taps is sent, and not after its member has signed out.
    mark.taps === tap && isPresent()
      ? api.bookmarkListing({ listingUUID: car.uuid, bookmark: !before })
      : null,
  );
  mark.request = request;
  const answer = await request;
  if (!answer) return mark.isSet;
  const outcome = outcomeOf(answer);
  if (outcome.kind === 'done') {
    mark.isSaved = !before;
    logBookmark(car);
  } else if (mark.taps === tap) {
    showMark(mark, mark.isSaved, car);
    const reason = outcome.kind === 'refused' && outcome.refusal.message;
    if (outcome.kind !== 'cancelled') showFlashMessage(reason || t('bookmark_failure'), 'danger');
  }
  return mark.isSet;
}
