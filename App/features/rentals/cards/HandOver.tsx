/*
 * Turns a booking into foldable boxes that tell where the car is handed over. The country of the
 * listing's pricing decides which builder runs; both give the same shape, a title with rows, so
 * `Box` and `Row` need not know the country. Each row shows a text and, where the place has
 * coordinates, a button that opens the map.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { bookingPlaces, getAdditionalServicesDetails, placeOfCar } from 'App/domain/booking/bookingPlaces';
import { openMap } from 'App/domain/booking/otherApps';
import { countryOf } from 'App/domain/car/countryOf';
import type { Booking, CountryCode } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { useUnfolding } from 'App/ui/pages/useUnfolding';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

/** Unfolds the places where the guest gets the car and gives it back. */
export const HandOver = ({ item }: { item: Booking }) =>
  handOverBoxes(item, countryOf(item.listing.pricing)).map((box) => <Box key={box.title} {...box} />);

function Box({ title, rows }: HandOverBox) {
  // Each box has its own state, so unfolding one leaves the other as it was.
  const [isOpen, toggle] = useUnfolding();
  // The rows are mounted only while the box is open. A row without a label takes its position as
  // key.
  return (
    <View style={styles.box}>
      <Tappable aria-expanded={isOpen} onPress={toggle} style={styles.head}>
        <AppText tKey={title} bold shrink />
        <PictureView picture={isOpen ? Images.chevronUp : Images.chevronDown} />
      </Tappable>
      {isOpen && rows.map((row, position) => <Row key={row.label ?? position} {...row} />)}
    </View>
  );
}

/**
 * The default applies only when `text` is undefined. The Malaysian rows never set it and so show
 * `addressLine2`; the Indonesian ones pass the text made by `bookingPlaces`.
 */
function Row({ label, place, text = place.addressLine2 }: HandOverBox['rows'][number]) {
  const t = useT();
  // The empty string in the map button's label keeps a screen reader from saying "undefined" when
  // there is no text.
  return (
    <View style={styles.row}>
      <View style={styles.place}>
        {label && <AppText tKey={label} bold caption />}
        <AppText caption>{text}</AppText>
      </View>
      {place.geo && (
        <Tappable
          reach={10}
          accessibilityLabel={`${t('map_label')}: ${text ?? ''}`}
          onPress={() => openMap({ deliveryAddress: place })}
        >
          <PictureView picture={Images.mapPrimary} />
        </Tappable>
      )}
    </View>
  );
}

type Place = NonNullable<Booking['deliveryAddress']>;

/** Titles and labels are translation keys. */
interface HandOverBox {
  title: TextKey;
  rows: { label?: TextKey; text?: string; place: Place }[];
}

/**
 * Only 'ID' has a layout of its own; any other country code gets the Malaysian one.
 */
export const handOverBoxes = (booking: Booking, country: CountryCode): HandOverBox[] =>
  country === 'ID' ? indonesianBoxes(booking) : malaysianBoxes(booking);

/** As the booking's own page says it: two places in one part of a city would read alike without their streets. */
const indonesianBoxes = (booking: Booking): HandOverBox[] =>
  bookingPlaces(booking, 'ID').map(({ places }) => ({
    title: 'pickup_drop_off_details',
    rows: places.map(({ label, text, address }) => ({ label, text, place: address })),
  }));

/**
 * Covers four cases: delivery and pick-up, delivery alone, pick-up alone, or neither. Whatever
 * half is not arranged happens where the car stands.
 */
function malaysianBoxes({ pickupDropoffAddress, listing }: Booking): HandOverBox[] {
  const { deliverTo, pickUpAt } = getAdditionalServicesDetails(pickupDropoffAddress);
  const atCar = { label: 'location', place: placeOfCar(listing) } as const;
  // Without an address this stays falsy, and the tests below rely on that. `as const` keeps the
  // label a literal, so that it fits `TextKey`.
  const delivery = deliverTo && ({ label: 'deliver_to', place: deliverTo } as const);
  const pickUp = pickUpAt && ({ label: 'pickup_at', place: pickUpAt } as const);
  // Has to come before the single cases, since each of those would also match here and drop the
  // other address. Both places share one box because they have the same title.
  if (delivery && pickUp) return [{ title: 'delivery_details', rows: [delivery, pickUp] }];
  // The car is brought to the guest, who returns it to where it stands: first a box for getting
  // it, then one for giving it back.
  if (delivery)
    return [
      { title: 'delivery_details', rows: [delivery] },
      { title: 'self_drop_off', rows: [atCar] },
    ];
  // The mirror case keeps the same order: the guest collects the car first, and it is fetched from
  // `pickUpAt` afterwards.
  if (pickUp)
    return [
      { title: 'self_collect', rows: [atCar] },
      { title: 'delivery_details', rows: [pickUp] },
    ];
  // One row is enough here, as the car is collected and returned at the same place.
  return [{ title: 'self_collect_dropoff', rows: [atCar] }];
}

/**
 * `box` has no vertical padding: folded, its height is that of the head, at least 44 for a
 * comfortable touch. Each open row brings its own 12 below.
 */
const styles = StyleSheet.create({
  box: { paddingHorizontal: 12, borderRadius: 8, backgroundColor: Colors.lightGreyLighter },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Metrics.section,
    minHeight: 44,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Metrics.section, paddingBottom: 12 },
  place: { flex: 1, gap: 2 },
});
