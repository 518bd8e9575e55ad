import { local } from 'App/base/time';
import { t } from 'App/base/translations/Translator';
import { logEvent } from 'App/services/analytics';
import { api } from 'App/services/api';
import { useAppSelector } from 'App/state';
import { SettingSelectors } from 'App/state/setting';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { useEffect, useState } from 'react';
import { type BookingPeriod, hasBegun, NO_PERIOD } from './bookingPeriod';
import { type DayChoice, NO_DAYS } from './dayChoice';
import {
  adjustTimes,
  type CarWindow,
  type ChosenPeriod,
  daysBeforePickup,
  type Handover,
  type Limits,
} from './periodRules';

const parseMoment = (instant: string | null | undefined) => {
  const moment = local(instant || Number.NaN);
  return moment.isValid() ? moment : null;
};

/** When one car is free for a booking that starts on `startDate`. Null until the answer for that very day has come. */
function useCarWindow(uuid: string | undefined, startDate: string | null): CarWindow | null {
  const [loaded, setLoaded] = useState<{ startDate: string; window: CarWindow } | null>(null);

  useEffect(() => {
    if (!uuid || !startDate) return;
    let isCurrent = true;
    api.listingBookingTill(uuid, startDate).then((answer) => {
      if (!isCurrent) return;
      const from = answer.ok ? parseMoment(answer.data.startDate) : null;
      if (answer.ok && from) {
        return setLoaded({ startDate, window: { from, till: parseMoment(answer.data.endDate) } });
      }
      logEvent({ key: 'booking_till_error', data: { listing: uuid, startDate } }, ['firebase']);
    });
    return () => {
      isCurrent = false;
    };
  }, [uuid, startDate]);

  return loaded?.startDate === startDate ? loaded.window : null;
}

const NOON = '12:00pm';

const isChosen = (period: BookingPeriod): period is ChosenPeriod =>
  Object.values(period).every((part) => part !== null);

/** The period that the person is choosing. With `listingUUID` it is for that car, without for a search over all cars. */
export function usePeriodChoice(given: Partial<BookingPeriod>, listingUUID?: string) {
  const [period, setPeriod] = useState<BookingPeriod>({
    ...NO_PERIOD,
    ...(hasBegun(given) ? NO_DAYS : given),
    startTime: given.startTime ?? NOON,
    endTime: given.endTime ?? NOON,
  });
  /** Days that the person has tapped in vain. */
  const [noPickupDates, setNoPickupDates] = useState<readonly string[]>([]);
  const setting = useAppSelector((state) => state.setting);
  const car = useCarWindow(listingUUID, period.startDate);
  const limits: Limits = {
    now: local(),
    bufferMinutes: SettingSelectors.getBufferMinutes(setting),
    day: SettingSelectors.getBookingTimePicker(setting),
    ...(listingUUID !== undefined && { car }),
  };
  const change = (next: BookingPeriod, changed: Handover | 'days') =>
    setPeriod(isChosen(next) ? adjustTimes(next, limits, changed) : next);
  const withTime = (handover: Handover, time: string) => ({
    ...period,
    [handover === 'pickup' ? 'startTime' : 'endTime']: time,
  });

  const clear = () => setPeriod({ ...NO_DAYS, startTime: NOON, endTime: NOON });

  // The car's window may arrive after both days were chosen.
  useEffect(() => {
    if (!car || !period.startDate) return;
    const days = daysBeforePickup(period.startDate, limits);
    if (days.length === 0) return change(period, 'pickup');
    setNoPickupDates((known) => [...known, ...days]);
    clear();
    showFlashMessage(t('no_pickup_on_day'), 'warning');
  }, [car]);

  return {
    period,
    limits,
    noPickupDates,
    isComplete: isChosen(period),
    chooseDays: (days: DayChoice) => change({ ...period, ...days }, 'days'),
    /** Shows the time under the thumb while it is moving. `chooseTime` adjusts the other time to it afterwards. */
    showTime: (handover: Handover, time: string) => setPeriod(withTime(handover, time)),
    chooseTime: (handover: Handover, time: string) => change(withTime(handover, time), handover),
    clear,
  };
}
