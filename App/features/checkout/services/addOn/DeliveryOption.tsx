/*
 * Offers the delivery of the car as an add-on and collects the addresses it needs. The option,
 * both addresses and their setters come from `addOn`, so a choice made in the address list changes
 * that shared state and comes back here as props. Without a driver there is one address, stored as
 * `pickup`, or a note in its place when the booking falls outside the delivery hours. With a
 * driver there are two, one for each end of the trip, and the delivery hours play no part.
 */
import type { TextKey } from 'App/base/translations/en';
import { openRoute } from 'App/navigation/openRoute';
import type { Address } from 'App/services/records';
import { OptionCard } from 'App/ui/forms/OptionCard';
import { WarningAlert } from 'App/ui/pages/Alerts';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet } from 'react-native';
import type { AddressKind } from '../../params';
import { AddOnOption } from './AddOnOption';
import type { AddOn } from './useAddOn';

interface DeliveryOptionProps {
  addOn: AddOn;
  /** The booking starts and ends within the hours of the deliveries. */
  isOpen: boolean;
  province?: string;
  /** Marks what keeps the guest from going on: a missing address, or hours without deliveries. */
  marksMissing: boolean;
}

/** With a driver, who brings the car, this option is marked, too, and can't be removed. */
export function DeliveryOption({ addOn, isOpen, province, marksMissing }: DeliveryOptionProps) {
  // `pressOption` clears both addresses when the option changes, so an address chosen for a
  // delivery is not carried over to a trip with a driver.
  const { option, pressOption, pickup, dropOff } = addOn;
  // Decides both the handler and the rows below. With a driver the card gets no handler, because a
  // press on "with-delivery" would otherwise replace "with-driver" whenever the car can be had
  // without one.
  const hasDriver = option === 'with-driver';
  return (
    <AddOnOption
      title="checkout_delivery_title"
      subtitle="checkout_with_delivery_details"
      isMarked={option !== undefined}
      onPress={hasDriver ? undefined : () => pressOption('with-delivery')}
    >
      {province === 'Bali' && <Note text="checkout_with_delivery_option_note" />}
      {!hasDriver && !isOpen && <Note text="delivery_availability" isMarked={marksMissing} />}
      {!hasDriver && isOpen && (
        <AddressPickerRow
          kind="delivery"
          address={pickup}
          isFlagged={marksMissing}
          onChoose={addOn.setPickup}
          onDelete={addOn.dropAddress}
        />
      )}
      {hasDriver && (
        <>
          <AddressPickerRow
            kind="pick-up"
            address={pickup}
            otherEnd={dropOff}
            isFlagged={marksMissing}
            onChoose={addOn.setPickup}
            onDelete={addOn.dropAddress}
          />
          <AddressPickerRow
            kind="drop-off"
            address={dropOff}
            otherEnd={pickup}
            isFlagged={marksMissing}
            onChoose={addOn.setDropOff}
            onDelete={addOn.dropAddress}
          />
        </>
      )}
    </AddOnOption>
  );
}

/**
 * A marked note becomes a warning, an unmarked one a plain caption. The note on Bali passes no
 * mark, so it stays a caption even when something is missing.
 */
const Note = ({ text, isMarked }: { text: TextKey; isMarked?: boolean }) =>
  isMarked ? <WarningAlert section={text} /> : <AppText tKey={text} caption lh={17} style={styles.note} />;

/**
 * The `satisfies` clause checks the texts against the known translation keys, while `as const`
 * keeps the exact strings for the type of `kind`.
 */
const TEXTS = {
  delivery: { title: 'pick_up_or_drop_off_address', placeholder: 'select_pick_up_or_drop_off_address' },
  'pick-up': { title: 'pickup_address', placeholder: 'select_pick_up_address' },
  'drop-off': { title: 'drop_off_address', placeholder: 'select_drop_off_address' },
} as const satisfies Partial<Record<AddressKind, { title: TextKey; placeholder: TextKey }>>;

interface AddressPickerRowProps {
  kind: keyof typeof TEXTS;
  address?: Address;
  /** The address at the other end of the trip, which the guest can choose here, too. */
  otherEnd?: Address;
  /**
   * Set for both rows of a trip at once; the row that already has its address ignores it.
   */
  isFlagged: boolean;
  onChoose: (address: Address) => void;
  /**
   * Gets the deleted address, which need not be the one in this row. `dropAddress` compares it
   * with both ends, so a place used for pick-up and drop-off disappears from both.
   */
  onDelete: (address: Address) => void;
}

function AddressPickerRow(props: AddressPickerRowProps) {
  const { kind, address, otherEnd, isFlagged, onChoose, onDelete } = props;
  const { title, placeholder } = TEXTS[kind];
  const isMissing = isFlagged && !address;
  // Missing or empty lines are filtered out before joining, so an address with just a first line
  // gets no trailing comma.
  const lines = [address?.addressLine1, address?.addressLine2].filter(Boolean).join(', ');
  // Both callbacks go to the list: one stores the chosen address for this end, the other removes a
  // deleted one from the trip. Without `onDelete`, the trip could keep an address that no longer
  // exists.
  const choose = () =>
    openRoute('AddressListScreen', {
      type: kind,
      title: 'car_detail_address_title',
      selectedAddress: address,
      preferenceAddress: otherEnd,
      setDelivery: onChoose,
      onDelete,
    });
  return (
    <OptionCard
      title={address?.name ?? title}
      subtitle={address ? lines || address.name : isMissing ? placeholder : 'address_name_here'}
      onPress={choose}
      customIcon={isMissing ? Images.hintOrange : Images.arrowRight}
      customStyles={isMissing && styles.missing}
    />
  );
}

const styles = StyleSheet.create({
  note: { padding: Metrics.baseMargin, borderRadius: 8, backgroundColor: Colors.lightGreyLighter },
  missing: { borderColor: Colors.pending, backgroundColor: Colors.warning },
});
