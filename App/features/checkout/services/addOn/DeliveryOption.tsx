import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet } from 'react-native';
import type { AddOnServicesProps } from '../AddOnServices';
import { AddOnOption } from './AddOnOption';
import { AddressPickerRow } from './AddressPickerRow';
import { canBeDelivered } from './addOnRules';
import type { AddOn } from './useAddOn';

/** There cars are brought within one town only. */
const BALI = 'Bali';

/** A driver brings the car, too: then it is marked and can't be taken away. */
export function DeliveryOption({ addOn, booking }: { addOn: AddOn; booking: AddOnServicesProps }) {
  const { option, press, pickup, dropOff } = addOn;
  const { bookingStartDate, bookingEndDate, deliveryAlert, location } = booking;
  const hasDriver = option === 'with-driver';
  const isOpen = canBeDelivered({ requestStartAt: bookingStartDate, requestEndAt: bookingEndDate });
  return (
    <AddOnOption
      title="checkout_delivery_title"
      subtitle="checkout_with_delivery_details"
      isMarked={option !== undefined}
      onPress={hasDriver ? undefined : () => press('with-delivery')}
    >
      {location?.stateRegionProvince === BALI && <Note text="checkout_with_delivery_option_note" />}
      {!hasDriver && !isOpen && <Note text="delivery_availability" />}
      {!hasDriver && isOpen && (
        <AddressPickerRow
          kind="delivery"
          address={pickup}
          isFlagged={deliveryAlert}
          onChoose={addOn.setPickup}
        />
      )}
      {hasDriver && (
        <>
          <AddressPickerRow
            kind="pick-up"
            address={pickup}
            otherEnd={dropOff}
            isFlagged={deliveryAlert}
            onChoose={addOn.setPickup}
          />
          <AddressPickerRow
            kind="drop-off"
            address={dropOff}
            otherEnd={pickup}
            isFlagged={deliveryAlert}
            onChoose={addOn.setDropOff}
          />
        </>
      )}
    </AddOnOption>
  );
}

const Note = ({ text }: { text: string }) => <AppText tKey={text} caption lh={17} style={styles.note} />;

const styles = StyleSheet.create({
  note: { padding: Metrics.baseMargin, borderRadius: 8, backgroundColor: Colors.lightGreyLighter },
});
