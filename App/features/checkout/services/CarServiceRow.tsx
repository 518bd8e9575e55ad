import type { Address } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { SelectionCircle } from 'App/ui/forms/SelectionCircle';
import { AppText } from 'App/ui/text/AppText';
import { formatPrice } from 'App/ui/text/formatPrice';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import type { ServicePrice } from './carServicePrice';
import type { ServiceChoice, ServiceKind } from './DeliveryPickupServices';
import { ServiceAddressRow } from './ServiceAddressRow';

const TEXTS = {
  delivery: { name: 'car_delivery', what: 'rented_car_delivered', when: 'start_of_booking' },
  pickup: { name: 'car_pickup', what: 'renter_car_collected', when: 'end_of_booking' },
} as const;

/** The least that a service costs. */
const LOWEST = 5;

interface CarServiceRowProps {
  kind: ServiceKind;
  choice: ServiceChoice;
  price: ServicePrice;
  /** The booking begins, or ends, while the service is there. */
  isOpen: boolean;
  isRefused: boolean;
  isSameAsDelivery: boolean;
  onToggle: () => void;
  onAddress: (address: Address | undefined) => void;
}

export function CarServiceRow(props: CarServiceRowProps) {
  const { kind, choice, price, isOpen } = props;
  const { name, what, when } = TEXTS[kind];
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
        />
      )}
    </View>
  );
}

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
      <AppText tKey="price_from" value={{ value: formatPrice(LOWEST, 'myr') }} caption bold />
    )}
  </AppText>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Metrics.halfSection },
  texts: { flex: 1, gap: 4 },
  title: { flexDirection: 'row', justifyContent: 'space-between', gap: Metrics.halfSection },
  slashed: { textDecorationLine: 'line-through' },
});
