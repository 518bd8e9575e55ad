/*
 * Shows the address of a car service as a card and opens the address screen when pressed. The
 * card's text, icon and border follow from the props alone; a newly chosen address goes from the
 * address screen directly to `onChoose`, and shows here once the parent passes it back.
 */
import { useT } from 'App/base/translations/Translator';
import { openRoute } from 'App/navigation/openRoute';
import type { Address } from 'App/services/records';
import { OptionCard } from 'App/ui/forms/OptionCard';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { StyleSheet } from 'react-native';

interface ServiceAddressRowProps {
  label: 'delivery_address' | 'pick_up_address';
  address?: Address;
  /** The back end does not bring cars to one of the addresses. */
  isRefused: boolean;
  isSameAsDelivery: boolean;
  /**
   * May be called with undefined, so the parent must be able to hold no address; the card then has
   * its empty look.
   */
  onChoose: (address: Address | undefined) => void;
}

export function ServiceAddressRow(props: ServiceAddressRowProps) {
  const { label, address, isRefused, isSameAsDelivery, onChoose } = props;
  const t = useT();
  const { addressLine1, addressLine2, stateRegionProvince } = address ?? {};
  // Empty parts are left out, so an address without a second line has no double comma. If nothing
  // remains, the empty string makes the next line fall back to the name.
  const lines = [addressLine1, addressLine2, stateRegionProvince].filter(Boolean).join(', ');
  const shown = isSameAsDelivery ? t('same_as_delivery_address') : lines || address?.name;

  const choose = () =>
    openRoute('AddressScreenWithGeofence', {
      type: 'pick-up',
      title: 'car_detail_address_title',
      selectedAddress: address,
      setDelivery: onChoose,
    });
  // Tested in this order so that a refused address does not get the tick of a chosen one.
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

const ICONS = { refused: Images.hintOrange, chosen: Images.tick, empty: Images.arrowRight };

const styles = StyleSheet.create({
  card: { marginTop: 12, marginLeft: 44 },
  line: { lineHeight: 17 },
  refused: { borderColor: Colors.pending, backgroundColor: Colors.warning },
  chosen: { borderColor: Colors.green },
  empty: {},
});
