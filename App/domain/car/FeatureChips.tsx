/*
 * Turns the flags of a listing into a row of chips or of bare icons. Both components walk a list
 * of offers, look each one up in the same table and skip it if the car's flag isn't set.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import type { Listing } from 'App/services/records';
import { PictureView } from 'App/ui/photos/Picture';
import { Images } from 'App/ui/theme/images/firstPage';
import type { Picture } from 'App/ui/theme/images/picture';
import { StyleSheet, View } from 'react-native';
import { FeatureChip } from './FeatureChip';

type Offer = 'isInstant' | 'allowDelivery' | 'allowDriver' | 'korviShield';
type Offers = Partial<Pick<Listing, Offer | 'allowBookingWithoutDriver'>>;

/**
 * The Record type demands an entry for each offer, so a new offer without one doesn't compile.
 * `text` is a function because the words may depend on another flag of the car.
 */
const CHIPS: Record<Offer, { icon: Picture; text: (car: Offers) => TextKey }> = {
  isInstant: { icon: Images.instant, text: () => 'instant_tag' },
  allowDelivery: { icon: Images.delivery, text: () => 'delivery_tag' },
  allowDriver: {
    icon: Images.withDriver,
    text: (car) => (car.allowBookingWithoutDriver ? 'driver_tag' : 'driver_tag_only'),
  },
  korviShield: { icon: Images.superProtection, text: () => 'korvi_shield_tag' },
};

/**
 * Also the default order on screen: string keys keep the order in which they are written, so
 * moving an entry in CHIPS moves its chip.
 */
const OFFERS = Object.keys(CHIPS) as Offer[];

interface FeatureChipsProps {
  car: Offers;
  order?: readonly Offer[];
  /** Replaces the usual text for the protection. */
  shieldText?: string;
}

/** What a car offers, such as delivery, each with its icon and its words. */
export function FeatureChips({ car, order = OFFERS, shieldText }: FeatureChipsProps) {
  return (
    <View style={styles.row}>
      {order.map((offer) => {
        const { icon, text } = CHIPS[offer];
        // An empty shieldText falls back to the usual text. It never makes the chip appear, as the
        // car's flag still decides that.
        const shown = (offer === 'korviShield' && shieldText) || text(car);
        return car[offer] ? <FeatureChip key={offer} icon={icon} text={shown} /> : null;
      })}
    </View>
  );
}

/** As `FeatureChips`, but without the words, for places with little room. */
export function FeatureIcons({ car }: { car: Offers }) {
  const t = useT();
  return (
    <View style={styles.row}>
      {OFFERS.map((offer) => {
        const { icon, text } = CHIPS[offer];
        return car[offer] ? <PictureView key={offer} picture={icon} size={14} label={t(text(car))} /> : null;
      })}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 } });
