/*
 * Builds the looks of calendar days by combining two things: the place of a day in the chosen
 * range, which sets its background and corners, and a dot that tells whether it is free or booked.
 * The combinations are fixed objects, made once when the module loads and shared by the days that
 * use them.
 */
import type { DayMarking } from 'App/ui/dates/MonthCalendar';
import { Colors, OWN_COLORS } from 'App/ui/theme/Colors';
import type { ViewStyle } from 'react-native';

/** How a day of a car's calendar looks. By `status`, hosts who edit their calendar get the right choices for the day. */
export interface AvailabilityMarking extends DayMarking {
  status?: 'selection' | 'booked' | 'available';
}

const CHOSEN = '#4A4397';
const WITHIN = '#F5F0FF';
const AVAILABLE = { marked: true, dotColor: '#54BDBD', dotMeaning: 'legend_available' } as const;
const BOOKED = { marked: true, dotColor: '#8552F2', dotMeaning: 'legend_booked' } as const;

/**
 * Only the corners differ between the ends of a range: the start is rounded on the left, the end
 * on the right, a single day on all four.
 */
const end = (corners: ViewStyle): AvailabilityMarking => ({
  status: 'selection',
  selected: true,
  customStyles: {
    container: { backgroundColor: CHOSEN, ...corners, ...OWN_COLORS },
    text: { color: Colors.snow },
  },
});

const singleStyle = end({ borderRadius: 8 });
const startStyle = end({ borderTopLeftRadius: 8, borderBottomLeftRadius: 8 });
const endStyle = end({ borderTopRightRadius: 8, borderBottomRightRadius: 8 });
/**
 * Clears the "selection" that `end` sets, as the range isn't complete yet. On a free day,
 * singleTapAvailable then says "available".
 */
const singleTap: AvailabilityMarking = { ...end({ borderRadius: 32 }), status: undefined };
const rangeStyle: AvailabilityMarking = {
  status: 'selection',
  customStyles: { container: { backgroundColor: WITHIN, ...OWN_COLORS }, text: { color: '#777777' } },
};

/**
 * Later spreads win, so the order matters. AVAILABLE has no status, so a chosen free day stays
 * "selection", while the booked variants set "booked" last to replace it.
 */
export const AvailabilityCalendarStyles = {
  singleStyle,
  singleAvailableStyle: { ...singleStyle, ...AVAILABLE },
  startStyle,
  startAvailableStyle: { ...startStyle, ...AVAILABLE },
  startBookedStyle: { ...startStyle, ...BOOKED, status: 'booked' },
  rangeStyle,
  rangeAvailableStyle: { ...rangeStyle, ...AVAILABLE },
  rangeBookedStyle: { ...rangeStyle, ...BOOKED, status: 'booked' },
  endStyle,
  endAvailableStyle: { ...endStyle, ...AVAILABLE },
  endBookedStyle: { ...endStyle, ...BOOKED, status: 'booked' },
  /** The first day of a range that has no end yet. */
  singleTap,
  singleTapAvailable: { ...singleTap, ...AVAILABLE, status: 'available' },
  availableStyle: { ...AVAILABLE, status: 'available' },
  bookedStyle: { ...BOOKED, status: 'booked' },
  unavailableStyle: {},
  disabledDate: { disabled: true },
} as const satisfies Record<string, AvailabilityMarking>;
