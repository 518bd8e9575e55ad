/*
 * Draws the two moments of a booking one below the other, joined by a thin vertical line, with a
 * note on the car's times beneath. `timelineOf` picks the needed fields out of a booking,
 * `BookingTimeline` hands each moment its planned and its real time, and `Moment` formats both. A
 * real time colours the circle of its moment, while the line takes the colour only when start and
 * end both have one. The styles share three sizes, which keep line, circles and texts aligned.
 */
import { local } from 'App/base/time';
import type { TextKey } from 'App/base/translations/en';
import { TimesNote } from 'App/domain/car/TimesNote';
import type { Booking } from 'App/services/records';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { scale } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

interface BookingTimelineProps {
  data: {
    start: {
      title: TextKey;
      requestStartAt: string;
      /** Set once the trip has begun. */
      started?: string | null;
      /**
       * Shown below the planned time, but only while `started` is set too.
       */
      bookingStartAt?: string | null;
    };
    end: { title: TextKey; requestEndAt: string; ended?: string | null; bookingEndAt?: string | null };
    car: Booking['listing'];
  };
}

type Times = Pick<Booking, 'requestStartAt' | 'requestEndAt' | 'bookingStartAt' | 'bookingEndAt' | 'listing'>;

/** The `data` of a `BookingTimeline` for one booking. */
export const timelineOf = ({ listing, ...times }: Times): BookingTimelineProps['data'] => {
  const { requestStartAt, requestEndAt, bookingStartAt, bookingEndAt } = times;
  // `started` and `bookingStartAt` get the same value, as do `ended` and `bookingEndAt`, so a
  // timeline built here never has one without the other.
  return {
    start: { title: 'start_label', requestStartAt, started: bookingStartAt, bookingStartAt },
    end: { title: 'end_label', requestEndAt, ended: bookingEndAt, bookingEndAt },
    car: listing,
  };
};

/** The start and the end of a booking: the times that the guest asked for, and below each the real one. */
export function BookingTimeline({ data: { start, end, car } }: BookingTimelineProps) {
  return (
    <View>
      <View style={[styles.line, start.started && end.ended ? styles.reached : null]} />
      <View style={styles.start}>
        <Moment
          title={start.title}
          planned={start.requestStartAt}
          actual={start.started && start.bookingStartAt}
        />
      </View>
      <Moment title={end.title} planned={end.requestEndAt} actual={end.ended && end.bookingEndAt} />
      <TimesNote car={car} style={styles.note} />
    </View>
  );
}

/**
 * Uses a twelve-hour clock, so the am or pm at the end is what tells 02:30 at night from 02:30 in
 * the afternoon.
 */
const formatMoment = (instant: string) => local(instant).format('DD MMM YYYY | hh:mm a');

/**
 * A null, undefined or empty `actual` leaves the circle grey and draws no second time.
 */
function Moment({ title, planned, actual }: { title: TextKey; planned: string; actual?: string | null }) {
  return (
    <View style={styles.moment}>
      <View style={styles.markers}>
        <View style={[styles.circle, actual ? styles.reached : null]} />
      </View>
      <View style={styles.texts}>
        <AppText tKey={title} bold caption />
        <AppText caption>{formatMoment(planned)}</AppText>
        {actual ? (
          <AppText small lighter style={styles.actual}>
            {formatMoment(actual)}
          </AppText>
        ) : null}
      </View>
    </View>
  );
}

/**
 * Width of the column that holds the circles. The line is 2 wide and begins at 20 / 2 - 1 = 9, so
 * it covers 9 to 11, around the same middle, 10, as the centred circles. The note is indented by
 * 20 + 8 = 28 to stand flush with the texts.
 */
const MARKERS = 20;
const CIRCLE = scale(12);
/**
 * Least height of the start row. The line begins below the first circle and is `ROW - CIRCLE`
 * high, so it ends at 48, where the second circle begins when the start row has just this height.
 */
const ROW = 48;

const styles = StyleSheet.create({
  start: { minHeight: ROW },
  moment: { flexDirection: 'row' },
  markers: { width: MARKERS, alignItems: 'center' },
  circle: { width: CIRCLE, height: CIRCLE, borderRadius: CIRCLE / 2, backgroundColor: Colors.lightGreyDark },
  line: {
    position: 'absolute',
    top: CIRCLE,
    left: MARKERS / 2 - 1,
    width: 2,
    height: ROW - CIRCLE,
    backgroundColor: Colors.lightGreyDark,
  },
  reached: { backgroundColor: Colors.primary },
  texts: { flexShrink: 1, marginLeft: 8 },
  actual: { marginTop: 2 },
  note: { marginTop: 8, marginLeft: MARKERS + 8 },
});
