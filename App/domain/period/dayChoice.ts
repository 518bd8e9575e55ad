import { addDays, daysBetween } from 'App/ui/dates/monthDays';
import { type AvailabilityMarking, AvailabilityCalendarStyles as Marks } from './AvailabilityCalendarStyles';

/** Days are texts "YYYY-MM-DD". */
export interface DayChoice {
  startDate: string | null;
  endDate: string | null;
}

export const NO_DAYS: DayChoice = { startDate: null, endDate: null };

/** The choice after a tap on a day: the first tap sets the start, the second one the end. Further taps change nothing. */
export function tapDay({ startDate, endDate }: DayChoice, day: string): DayChoice {
  if (startDate && endDate) return { startDate, endDate };
  if (!startDate) return { startDate: day, endDate: null };
  return day < startDate ? NO_DAYS : { startDate, endDate: day };
}

interface Calendar {
  today: string;
  /** It is too late to pick up a car today. */
  isTodayOver: boolean;
  /** The free days of one car from today on. Undefined in a search over all cars. */
  availableDates?: readonly string[];
  /** On these days the car can't be picked up, but it can be returned. */
  noPickupDates?: readonly string[];
  /** The last day on which the car can be returned. */
  maxDate?: string;
}

type Marked = Record<string, AvailabilityMarking>;

const marksOf = ({ startDate, endDate }: DayChoice): Marked => {
  if (!startDate) return {};
  if (!endDate) return { [startDate]: Marks.singleTap };
  if (startDate === endDate) return { [startDate]: Marks.singleStyle };
  const days = daysBetween(startDate, endDate);
  const within = days.slice(1, -1).map((day) => [day, Marks.rangeStyle] as const);
  return { ...Object.fromEntries(within), [startDate]: Marks.startStyle, [endDate]: Marks.endStyle };
};

/** How the calendar shows the days, and which of them can be tapped. */
export function calendarOf(choice: DayChoice, calendar: Calendar) {
  const { today, isTodayOver, availableDates, noPickupDates = [], maxDate } = calendar;
  const firstDay = isTodayOver ? addDays(today, 1) : today;
  if (!availableDates) return { minDate: firstDay, markedDates: marksOf(choice) };

  const last = availableDates.at(-1);
  const isClosed = (day: string) =>
    !availableDates.includes(day) || (!choice.startDate && noPickupDates.includes(day));
  const closed = last ? daysBetween(today, last).filter(isClosed) : [];
  return {
    minDate: choice.startDate ?? firstDay,
    maxDate: choice.endDate ?? (last && maxDate && maxDate < last ? maxDate : last),
    disabledByDefault: last === undefined,
    markedDates: {
      ...Object.fromEntries(closed.map((day) => [day, Marks.disabledDate])),
      ...marksOf(choice),
    } as Marked,
  };
}
