import { local, parseLocal } from 'App/base/time';
import { MonthCalendar } from 'App/ui/dates/MonthCalendar';
import { addDays } from 'App/ui/dates/monthDays';
import type { Dayjs } from 'dayjs';
import { type Ref, useImperativeHandle, useState } from 'react';
import { calendarOf, type DayChoice, NO_DAYS } from './dayChoice';

const LAST_DAY = '2040-07-03';
/** After this hour, today can no longer be chosen. */
const CLOSING_HOUR = 20;

const isAfterClosing = (now: Dayjs) => now.isAfter(now.startOf('day').hour(CLOSING_HOUR));

export interface CalendarRangePickerHandle {
  /** Clears the chosen days. Does not call `setStartDate` or `setEndDate`. */
  clearData: () => void;
}

interface CalendarRangePickerProps {
  ref?: Ref<CalendarRangePickerHandle>;
  /** "YYYY-MM-DD". Later changes of these two have no effect. */
  startDate?: string | null;
  endDate?: string | null;
  /** Called when a tap begins a new range, which has no end yet. */
  setStartDate: (day: Dayjs) => void;
  setEndDate: (day: Dayjs, dayOfMonth: string, month: string, weekday: string) => void;
}

/** A calendar in which two taps choose a range of days, or two taps on the same day that day alone. */
export function CalendarRangePicker(props: CalendarRangePickerProps) {
  const { startDate = null, endDate = null } = props;
  const [now] = useState(() => local());
  const [choice, setChoice] = useState<DayChoice>({ startDate, endDate });
  useImperativeHandle(props.ref, () => ({ clearData: () => setChoice(NO_DAYS) }), []);

  const today = now.format('YYYY-MM-DD');
  const press = (day: string) => {
    const moment = parseLocal(day, 'YYYY-MM-DD');
    if (!moment) return;
    if (choice.startDate && !choice.endDate && day >= choice.startDate) {
      setChoice({ ...choice, endDate: day });
      return props.setEndDate(moment, moment.format('DD'), moment.format('MMM'), moment.format('ddd'));
    }
    setChoice({ startDate: day, endDate: null });
    props.setStartDate(moment);
  };

  return (
    <MonthCalendar
      current={today}
      minDate={isAfterClosing(now) ? addDays(today, 1) : today}
      maxDate={LAST_DAY}
      markedDates={calendarOf(choice, { today, isTodayOver: false }).markedDates}
      onDayPress={press}
      initialStyle={(weekday) => ({ color: weekday === now.day() ? '#111111' : '#777777' })}
      // December and January also name their year.
      titleOf={(name, month) => (/-(01|12)$/.test(month) ? `${name} ${month.slice(0, 4)}` : name)}
    />
  );
}
