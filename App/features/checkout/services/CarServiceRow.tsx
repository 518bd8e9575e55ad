/*
 * Draws one car service, delivery or pickup, as a checkbox with its price, and below it the
 * address once the service is selected. The row holds no state: the choice, price and flags come
 * in as props, and presses go out through the callbacks. `kind` selects the texts and the label of
 * the address part, and that label in turn decides the type with which the address screen is
 * opened. The address screen hands its result straight to `onAddress` or `onDelete`.
 */
import { useT } from 'App/base/translations/Translator';
import { openRoute } from 'App/navigation/openRoute';
import type { Address } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { OptionCard } from 'App/ui/forms/OptionCard';
import { SelectionCircle } from 'App/ui/forms/SelectionCircle';
import { AppText } from 'App/ui/text/AppText';
import { formatPrice } from 'App/ui/text/formatPrice';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import type { ServiceChoice, ServiceKind, ServicePrice } from './carServices';

/**
 * Translation keys by `ServiceKind`. `as const` keeps them as literal types, so that `tKey` can
 * check them.
 */
const TEXTS = {
  delivery: { name: 'car_delivery', what: 'rented_car_delivered', when: 'start_of_booking' },
  pickup: { name: 'car_pickup', what: 'renter_car_collected', when: 'end_of_booking' },
} as const;

/** Ringgit: shown until there is an address, on which the exact price depends. */
const LOWEST_PRICE = 5;

interface CarServiceRowProps {
  kind: ServiceKind;
  choice: ServiceChoice;
  /**
   * A `total` of 0 stands for a price not known yet and is shown as a "from" price.
   */
  price: ServicePrice;
  /** The booking starts, or ends, within the hours of this service. */
  isOpen: boolean;
  /** The back end has refused one of the addresses. */
  isRefused: boolean;
  /**
   * Changes only the text of the address part; the address itself is still passed on to the
   * address screen.
   */
  isSameAsDelivery: boolean;
  onToggle: () => void;
  onAddress: (address: Address) => void;
  onDelete: (address: Address) => void;
}

export function CarServiceRow(props: CarServiceRowProps) {
  const { kind, choice, price, isOpen } = props;
  const { name, what, when } = TEXTS[kind];
  // A closed service is greyed, and its checkbox can't be pressed.
  const color = isOpen ? Colors.text : Colors.lightGreyDarker;
  return (
    <View>
      <Tappable
        accessibilityRole="checkbox"
        aria-checked={choice.selected}
        disabled={!isOpen}
        onPress={props.onToggle}
        style={styles.row}
      >
        <SelectionCircle isChosen={choice.selected} />
        <View style={styles.texts}>
          <View style={styles.title}>
            <AppText tKey={name} bold shrink color={isOpen ? Colors.darkGreyDark : Colors.lightGreyDarker} />
            <Price price={price} />
          </View>
          <AppText caption lh={17} color={color}>
            <AppText tKey={what} caption color={color} />{' '}
            <AppText tKey={when} caption semiBold color={color} />
          </AppText>
        </View>
      </Tappable>
      {choice.selected && (
        <ServiceAddressRow
          label={kind === 'delivery' ? 'delivery_address' : 'pick_up_address'}
          address={choice.data}
          isRefused={props.isRefused}
          isSameAsDelivery={props.isSameAsDelivery}
          onChoose={props.onAddress}
          onDelete={props.onDelete}
        />
      )}
    </View>
  );
}

/**
 * With a total of 20 and a slashed price of 25, the 25 is struck through and followed by "+" and
 * the 20. With a total of 0 the lowest price is named instead. `slashed` is compared with
 * undefined because a plain truth test would put a 0 on the screen as bare text.
 */
const Price = ({ price: { total, slashed } }: { price: ServicePrice }) => (
  <AppText caption bold>
    {slashed !== undefined && (
      <AppText caption color={Colors.error} style={styles.slashed}>
        {formatPrice(slashed, 'myr')}
      </AppText>
    )}{' '}
    {total > 0 ? (
      `+${formatPrice(total, 'myr')}`
    ) : (
      <AppText tKey="price_from" value={{ value: formatPrice(LOWEST_PRICE, 'myr') }} caption bold />
    )}
  </AppText>
);

interface ServiceAddressRowProps {
  /**
   * Both the title's translation key and the mark of which service this is: `choose` derives the
   * type of the address screen from it.
   */
  label: 'delivery_address' | 'pick_up_address';
  address?: Address;
  isRefused: boolean;
  isSameAsDelivery: boolean;
  onChoose: (address: Address) => void;
  onDelete: (address: Address) => void;
}

function ServiceAddressRow(props: ServiceAddressRowProps) {
  const { label, address, isRefused, isSameAsDelivery, onChoose, onDelete } = props;
  const t = useT();
  const { addressLine1, addressLine2, stateRegionProvince } = address ?? {};
  // Missing or empty parts are dropped before joining, so that no stray commas remain: "Jalan 1",
  // "" and "Selangor" give "Jalan 1, Selangor".
  const lines = [addressLine1, addressLine2, stateRegionProvince].filter(Boolean).join(', ');
  // The order matters: the hint that it is the delivery address wins over the lines, and the name
  // is used only when the lines are empty. Without an address this is undefined, and the card asks
  // for one.
  const shown = isSameAsDelivery ? t('same_as_delivery_address') : lines || address?.name;

  const choose = () =>
    openRoute('AddressScreenWithGeofence', {
      type: label === 'delivery_address' ? 'delivery' : 'pick-up',
      title: 'car_detail_address_title',
      selectedAddress: address,
      setDelivery: onChoose,
      onDelete,
    });
  // Refusal wins over having an address, so a refused address loses its tick.
  const look = isRefused ? 'refused' : address ? 'chosen' : 'empty';
  return (
    <OptionCard
      title={label}
      subtitle={shown || 'select_delivery_address'}
      onPress={choose}
      customIcon={ICONS[look]}
      customStyles={[styles.card, styles[look]]}
      customSubtitleStyle={styles.line}
    />
  );
}

/**
 * The keys are the values of `look`, which also names an entry in `styles`. A new look needs both.
 */
const ICONS = { refused: Images.hintOrange, chosen: Images.tick, empty: Images.arrowRight };

/**
 * `empty` has no rules but has to exist, because `styles[look]` is read for it too.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Metrics.halfSection },
  texts: { flex: 1, gap: 4 },
  title: { flexDirection: 'row', justifyContent: 'space-between', gap: Metrics.halfSection },
  slashed: { textDecorationLine: 'line-through' },
  card: { marginTop: 12, marginLeft: 44 },
  line: { lineHeight: 17 },
  refused: { borderColor: Colors.pending, backgroundColor: Colors.warning },
  chosen: { borderColor: Colors.green },
  empty: {},
});
