import { t } from 'App/base/translations/Translator';
import { logEvent, streamEvent } from 'App/services/analytics';
import { api } from 'App/services/api';
import type { Listing } from 'App/services/records';
import { outcomeOf } from 'App/services/refusal';
import { presentPerson } from 'App/services/session';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { useCallback, useSyncExternalStore } from 'react';
import { aboutCar } from './carCard';

type Car = Pick<Listing, 'uuid' | 'bookmark' | 'model'>;

interface Mark {
  isSet: boolean;
  /** What the service holds, as far as it has answered. */
  isKept: boolean;
  taps: number;
  /** Ends with the last request: a slow one must not arrive after the next. */
  sending: Promise<unknown>;
}

/**
 * What the member has changed since a record came. It outlives the rows of a long list, which come and go, but not the
 * record: a newer one of the same car starts again from what the service says.
 */
const marks = new WeakMap<Car, Mark>();
/** The records in all places that show a mark now: a card, and the car's page over it. */
const shown = new Map<() => void, Car>();

export const isBookmarked = (car: Car): boolean => marks.get(car)?.isSet ?? car.bookmark === true;

/** Whether the car is marked. Follows `toggleBookmark`, wherever that is called for the car. */
export function useBookmark(car: Car): boolean {
  const subscribe = useCallback(
    (listener: () => void) => {
      shown.set(listener, car);
      return () => void shown.delete(listener);
    },
    [car],
  );
  return useSyncExternalStore(subscribe, () => isBookmarked(car));
}

function put(mark: Mark, isSet: boolean, car: Car): void {
  mark.isSet = isSet;
  for (const record of [car, ...shown.values()]) {
    if (record.uuid === car.uuid) marks.set(record, mark);
  }
  for (const listener of shown.keys()) listener();
}

function tell(car: Car): void {
  const data = aboutCar(car);
  logEvent({ key: 'bookmark_car', data }, ['leanplum']);
  void streamEvent({ data: { type: 'bookmark_car', ...data } });
}

/**
 * Marks the car at once, or takes its mark away. Answers with the mark that holds: when the service did not take the
 * last of several quick taps, that is the mark before.
 */
export async function toggleBookmark(car: Car): Promise<boolean> {
  const before = isBookmarked(car);
  const mark = marks.get(car) ?? { isSet: before, isKept: before, taps: 0, sending: Promise.resolve() };
  mark.taps += 1;
  const tap = mark.taps;
  put(mark, !before, car);

  const isPresent = presentPerson();
  const request = mark.sending.then(() =>
    // Of several quick taps only the last one says what is wanted, and only while its member is here.
    mark.taps === tap && isPresent()
      ? api.bookmarkListing({ listingUUID: car.uuid, bookmark: !before })
      : null,
  );
  mark.sending = request;
  const answer = await request;
  if (!answer) return mark.isSet;
  const outcome = outcomeOf(answer);
  if (outcome.kind === 'done') {
    mark.isKept = !before;
    tell(car);
  } else if (mark.taps === tap) {
    put(mark, mark.isKept, car);
    const reason = outcome.kind === 'refused' && outcome.refusal.message;
    if (outcome.kind !== 'cancelled') showFlashMessage(reason || t('bookmark_failure'), 'danger');
  }
  return mark.isSet;
}
