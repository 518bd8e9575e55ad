/*
 * Shows one address of a trip as a card and opens the address list when it is pressed. The
 * component keeps no state: the current address comes in as a prop, and `onChoose` travels with
 * the route so that the list can report a choice to the owner. `kind` selects the texts and also
 * tells the list which type of address is wanted.
 */
import { openRoute } from 'App/navigation/openRoute';
import type { Address } from 'App/services/records';
import { OptionCard } from 'App/ui/forms/OptionCard';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { StyleSheet } from 'react-native';
import type { AddressKind } from '../../params';

const TEXTS = {
  delivery: { title: 'pick_up_or_drop_off_address', placeholder: 'select_pick_up_or_drop_off_address' },
  'pick-up': { title: 'pickup_address', placeholder: 'select_pick_up_address' },
  'drop-off': { title: 'drop_off_address', placeholder: 'select_drop_off_address' },
} as const satisfies Partial<Record<AddressKind, object>>;

interface AddressPickerRowProps {
  /**
   * Limited to the keys of TEXTS, so the lookup by kind can't come back empty. Another kind needs
   * its texts there first.
   */
  kind: keyof typeof TEXTS;
  address?: Address;
  /** Of the same trip. */
  otherEnd?: Address;
  /** The guest wanted to go on without it. */
  isFlagged: boolean;
  onChoose: (address: Address | undefined) => void;
}

export function AddressPickerRow({ kind, address, otherEnd, isFlagged, onChoose }: AddressPickerRowProps) {
  const { title, placeholder } = TEXTS[kind];
  // The mark goes away once there is an address, even while `isFlagged` stays true.
  const isMissing = isFlagged && !address;
  const lines = [address?.addressLine1, address?.addressLine2].filter(Boolean).join(', ');
  const choose = () =>
    openRoute('AddressListScreen', {
      type: kind,
      title: 'car_detail_address_title',
      selectedAddress: address,
      preferenceAddress: otherEnd,
      setDelivery: onChoose,
    });
  // `lines` is an empty string, not undefined, when the address has neither line, so it takes `||`
  // to fall back to the name.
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
  missing: { borderColor: Colors.pending, backgroundColor: Colors.warning },
});
