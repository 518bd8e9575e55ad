import { local, parseLocal } from 'App/base/time';
import { calendarOf, type DayChoice, NO_DAYS } from 'App/domain/period/dayChoice';
import { MonthCalendar } from 'App/ui/dates/MonthCalendar';
import { addDays } from 'App/ui/dates/monthDays';
import type { Dayjs } from 'dayjs';
import { type Ref, useImperativeHandle, useState } from 'react';

const LAST_DAY = '2040-07-03';
/** After this hour nobody can begin today. */
const CLOSING_HOUR = 20;

const isAfterClosing = (now: Dayjs) => now.isAfter(now.startOf('day').hour(CLOSING_HOUR));

export interface CalendarRangePickerHandle {
  /** Takes the choice away without telling the owner. */
  clearData: () => void;
}

interface CalendarRangePickerProps {
  ref?: Ref<CalendarRangePickerHandle>;
  /** "YYYY-MM-DD"; read once. */
  startDate?: string | null;
  endDate?: string | null;
  /** A tap has begun a new range: there is no end yet. */
  setStartDate: (day: Dayjs) => void;
  setEndDate: (day: Dayjs, dayOfMonth: string, month: string, weekday: string) => void;
}

/** Two taps choose a range of days from today on, two on the same day that day alone. */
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
      // A year that begins or ends needs its number.
      titleOf={(name, month) => (/-(01|12)$/.test(month) ? `${name} ${month.slice(0, 4)}` : name)}
    />
  );
}
