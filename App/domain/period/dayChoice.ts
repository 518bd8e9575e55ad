import { addDays, daysBetween } from 'App/ui/dates/monthDays';
import { type AvailabilityMarking, AvailabilityCalendarStyles as Marks } from './AvailabilityCalendarStyles';

/** Days are texts "YYYY-MM-DD". */
export interface DayChoice {
  startDate: string | null;
  endDate: string | null;
}

export const NO_DAYS: DayChoice = { startDate: null, endDate: null };

/** Two taps choose a day or a range; a complete choice stays until it is cleared. */
export function tapped({ startDate, endDate }: DayChoice, day: string): DayChoice {
  if (startDate && endDate) return { startDate, endDate };
  if (!startDate) return { startDate: day, endDate: null };
  return day < startDate ? NO_DAYS : { startDate, endDate: day };
}

interface Calendar {
  today: string;
  /** Too late for a pick-up. */
  isTodayOver: boolean;
  /** Of one car, from today on; without it all cars are meant. */
  availableDates?: readonly string[];
  /** The last day of the car's window. */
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

/** What the month shows, and which days can be pressed. */
export function calendarOf(choice: DayChoice, calendar: Calendar) {
  const { today, isTodayOver, availableDates, maxDate } = calendar;
  const firstDay = isTodayOver ? addDays(today, 1) : today;
  if (!availableDates) return { minDate: firstDay, markedDates: marksOf(choice) };

  const last = availableDates.at(-1);
  const closed = last ? daysBetween(today, last).filter((day) => !availableDates.includes(day)) : [];
  return {
    minDate: choice.startDate ?? today,
    maxDate: choice.endDate ?? maxDate ?? last,
    disabledByDefault: last === undefined,
    markedDates: {
      ...Object.fromEntries(closed.map((day) => [day, Marks.disabledDate])),
      ...marksOf(choice),
    } as Marked,
  };
}
