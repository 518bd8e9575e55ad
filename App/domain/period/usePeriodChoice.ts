import { local } from 'App/base/time';
import { useAppSelector } from 'App/state';
import { SettingSelectors } from 'App/state/setting';
import { useEffect, useState } from 'react';
import { type BookingPeriod, NO_PERIOD } from './bookingPeriod';
import { type DayChoice, NO_DAYS } from './dayChoice';
import { type ChosenPeriod, type Limits, type Slider, settled } from './periodRules';
import { useCarWindow } from './useCarWindow';

const NOON = '12:00pm';

const isChosen = (period: BookingPeriod): period is ChosenPeriod =>
  Object.values(period).every((part) => part !== null);

/** The days and times in the making. `listingUUID` is the one car that they are for. */
export function usePeriodChoice(given: Partial<BookingPeriod>, listingUUID?: string) {
  const [period, setPeriod] = useState<BookingPeriod>({
    ...NO_PERIOD,
    ...given,
    startTime: given.startTime ?? NOON,
    endTime: given.endTime ?? NOON,
  });
  const setting = useAppSelector((state) => state.setting);
  const car = useCarWindow(listingUUID, period.startDate);
  const limits: Limits = {
    now: local(),
    bufferMinutes: SettingSelectors.getBufferMinutes(setting),
    day: SettingSelectors.getBookingTimePicker(setting),
    ...(listingUUID !== undefined && { car }),
  };
  const settle = (next: BookingPeriod, moved: Slider | 'days') =>
    setPeriod(isChosen(next) ? settled(next, limits, moved) : next);

  // The car's window may come after both days were chosen.
  useEffect(() => {
    if (car) settle(period, 'pickup');
  }, [car]);

  return {
    period,
    limits,
    isComplete: isChosen(period),
    choose: (days: DayChoice) => settle({ ...period, ...days }, 'days'),
    slide: (slider: Slider, time: string) =>
      setPeriod({ ...period, [slider === 'pickup' ? 'startTime' : 'endTime']: time }),
    release: (slider: Slider, time: string) =>
      settle({ ...period, [slider === 'pickup' ? 'startTime' : 'endTime']: time }, slider),
    clear: () => setPeriod({ ...NO_DAYS, startTime: NOON, endTime: NOON }),
  };
}
