/*
 * Decides which notes about a car apply, and renders them as a list with pictures. notesOn turns
 * the car, the quote, the country and the acceptance rate into names, and ImportantNotes looks
 * each name up in NOTES for its picture and texts. Neither calls the other, so the caller hands
 * the names over.
 */
import type { CountryCode, Listing, Quote } from 'App/services/records';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { MarkedText } from 'App/ui/text/MarkedText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

type NoteName = 'place' | 'dates' | 'driver' | 'rate';

/** The notes that the guest reads about this car before they go on. */
export function notesOn(
  car: Pick<Listing, 'allowDriver' | 'allowBookingWithoutDriver'>,
  { isOutOfAvailability }: Pick<Quote, 'isOutOfAvailability'>,
  country: CountryCode,
  acceptanceRate: number | undefined,
): NoteName[] {
  // The order of these keys is the order on the page, as Object.keys keeps it for names like
  // these. The driver note needs the country ID, a car with a driver, and
  // allowBookingWithoutDriver not true, so a missing flag counts as no.
  const notes: Record<NoteName, boolean> = {
    place: true,
    dates: isOutOfAvailability === true,
    driver: country === 'ID' && car.allowDriver === true && car.allowBookingWithoutDriver !== true,
    // A rate of 0 counts as unknown.
    rate: Boolean(acceptanceRate) && Number(acceptanceRate) < 50,
  };
  // In MY, with closed dates and a rate of 49, this gives place, dates and rate; at 50 the rate
  // drops out.
  return (Object.keys(notes) as NoteName[]).filter((name) => notes[name]);
}

const ALARM = { error: true };

/**
 * The satisfies clause makes a note name without an entry here a type error.
 */
const NOTES = {
  place: { picture: Images.carExt, title: 'you_are_booking_a_car_from', hint: undefined },
  dates: {
    picture: Images.noAvailability,
    title: 'checkout_dates_closed',
    hint: 'checkout_dates_closed_hint',
  },
  driver: { picture: Images.carExt, title: 'checkout_available_with_driver_only_note', hint: undefined },
  rate: {
    picture: Images.reportYellow,
    title: 'checkout_low_acceptance',
    hint: 'checkout_low_acceptance_hint',
  },
} as const satisfies Record<NoteName, object>;

interface ImportantNotesProps {
  notes: readonly NoteName[];
  /** Where the car stands. */
  place?: string;
}

export const ImportantNotes = ({ notes, place }: ImportantNotesProps) => (
  <View style={styles.block}>
    <AppText tKey="checkout_important_notes" accessibilityRole="header" bold dark />
    {notes.map((name, index) => {
      // An undefined hint leaves out the second line of the note.
      const { picture, title, hint } = NOTES[name];
      return (
        <View key={name} style={[styles.note, index > 0 && styles.divided]}>
          <PictureView picture={picture} size={32} />
          <View style={styles.texts}>
            {name === 'place' ? (
              <AppText bold>
                <AppText tKey={title} bold />{' '}
                <AppText bold primaryColor>
                  {place}
                </AppText>
              </AppText>
            ) : (
              <MarkedText tKey={title} bold mark={ALARM} />
            )}
            {hint && <MarkedText tKey={hint} caption lh={17} />}
          </View>
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  block: { padding: Metrics.section, backgroundColor: Colors.lightGreyLighter },
  note: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  divided: { borderTopWidth: 1, borderTopColor: Colors.lightGreyDark },
  texts: { flex: 1, gap: 4 },
});
