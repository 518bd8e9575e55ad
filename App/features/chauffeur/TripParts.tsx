/*
 * Holds the building blocks from which views of a trip are put together: the car, the hours, the
 * driver, the two places, the notes and a framed section. They only draw what they are given and
 * keep no state. Which driver a booking has, and how a car is named, comes from the shared trip
 * rules.
 */
import { local } from 'App/base/time';
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { Avatar } from 'App/domain/person/Avatar';
import { ContactWays } from 'App/domain/person/ContactWays';
import type { ServiceCar, WheelMateBooking } from 'App/services/records/chauffeur';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { carName, driverOf, transmissionKey, waysToDriver } from './tripRules';

/**
 * Only the fields that are read, so that any object with these three will do, not just a full
 * service car.
 */
type Car = Pick<ServiceCar, 'model' | 'transmission' | 'registrationNo'>;

export function CarLines({ car }: { car: Car }) {
  const t = useT();
  // The transmission is translated by hand because it shares one line with the plate number, which
  // has no translation key.
  return (
    <View style={styles.lines}>
      <AppText bold dark numberOfLines={1}>
        {carName(car)}
      </AppText>
      <AppText caption lighter numberOfLines={1}>
        {`${t(transmissionKey(car))} • ${car.registrationNo}`}
      </AppText>
    </View>
  );
}

/**
 * Both lines go through local(), so the day and the hour belong to the same time zone and cannot
 * disagree around midnight.
 */
const Moment = ({ instant }: { instant: string }) => (
  <View style={styles.lines}>
    <AppText bold dark>
      {local(instant).format('DD MMM YY, ddd')}
    </AppText>
    <AppText caption>{local(instant).format('hh:mma')}</AppText>
  </View>
);

export const HoursRow = ({ start, end }: { start: string; end: string }) => (
  <View style={styles.hours}>
    <Moment instant={start} />
    <PictureView picture={Images.rightArrow} />
    <Moment instant={end} />
  </View>
);

interface DriverRowProps {
  /**
   * Only the job is needed, as the driver is looked up from it.
   */
  booking: Pick<WheelMateBooking, 'voskJob'>;
  /** Adds buttons to call or write. */
  isReachable?: boolean;
}

export function DriverRow({ booking, isReachable }: DriverRowProps) {
  const driver = driverOf(booking);
  // No driver is a normal state, for instance before one is assigned. The row then keeps the same
  // picture size, so the layout hardly shifts once a driver appears.
  if (!driver) {
    return (
      <View style={styles.driver}>
        <PictureView picture={Images.avatar} size={48} />
        <AppText tKey="wm_no_driver" style={styles.fill} />
      </View>
    );
  }
  // Stays undefined unless the caller asks for contact, and then no buttons are drawn, whatever
  // the driver's record holds.
  const contact = isReachable ? waysToDriver(driver) : undefined;
  return (
    <View style={styles.driver}>
      <Avatar
        image={driver.profilePic ?? Images.avatar}
        customStyle={styles.photo}
        imageContainer={styles.photo}
      />
      <View style={styles.fill}>
        <AppText bold dark numberOfLines={2}>
          {driver.displayName}
        </AppText>
        <AppText tKey="wheel_mate_home_menu_title" caption lighter />
      </View>
      {contact && <ContactWays contact={contact} />}
    </View>
  );
}

interface PlacesProps {
  pickup: string;
  dropoff: string;
  /**
   * Colours both dots and the line between them; left out, it is a grey.
   */
  color?: string;
}

/** Where a trip begins and ends, one above the other. */
export const TripPlaces = ({ pickup, dropoff, color = Colors.lightGreyDark }: PlacesProps) => (
  <View>
    {(
      [
        ['wm_pickup', pickup],
        ['wm_dropoff', dropoff],
      ] as const
    ).map(([title, text], index) => (
      <View key={title} style={styles.place}>
        <View style={styles.track}>
          <View style={[styles.dot, { backgroundColor: color }]} />
          {index === 0 && <View style={[styles.line, { backgroundColor: color }]} />}
        </View>
        <View style={[styles.fill, index === 0 && styles.first]}>
          <AppText tKey={title} caption lighter />
          <AppText>{text}</AppText>
        </View>
      </View>
    ))}
  </View>
);

/** What the member has written for the driver. */
export const Notes = ({ text }: { text: string | undefined }) =>
  text ? (
    <View>
      <AppText tKey="wm_notes" caption lighter />
      <AppText>{text}</AppText>
    </View>
  ) : null;

interface SectionProps {
  /** Translation key. */
  title?: TextKey;
  /**
   * Drawn below the title. The section has a bottom border of its own, so stacked sections are
   * divided without separators between them.
   */
  children: ReactNode;
}

export const Section = ({ title, children }: SectionProps) => (
  <View style={styles.section}>
    {title && <AppText tKey={title} accessibilityRole="header" caption bold dark />}
    {children}
  </View>
);

/**
 * The line of a trip gets its length from the text beside it: the track stretches to the row's
 * height and the line fills what the dot leaves. The padding in first makes the upper row taller,
 * which carries the line down to the lower row. There the track's top padding of 4 leaves a small
 * gap before the next dot. Only the upper row has a line, as nothing follows the lower one.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  lines: { flexShrink: 1, gap: 2 },
  hours: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  driver: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  photo: { width: 48, height: 48, borderRadius: 24 },
  place: { flexDirection: 'row', gap: 12 },
  first: { paddingBottom: Metrics.section },
  track: { alignItems: 'center', width: 12, paddingTop: 4 },
  dot: { width: 12, height: 12, borderRadius: 6 },
  line: { flex: 1, width: 2 },
  section: {
    gap: 12,
    padding: Metrics.section,
    borderBottomWidth: 1,
    borderBottomColor: Colors.lightGreyLight,
  },
});
