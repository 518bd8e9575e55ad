/*
 * Shows an address, or an invitation to add one, in a box that can be pressed if the caller gives
 * a handler. The texts depend on `address`, while the picture and colors depend on `isRight`, so
 * the caller must keep the two in step.
 */
import type { TextKey } from 'App/base/translations/en';
import type { Address } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

interface AddressBoxProps {
  address?: Address;
  /** The title without an address, and with one. */
  titles: readonly [empty: TextKey, chosen: TextKey];
  /**
   * True gives the tick and the green border, false the orange hint and the warning background.
   */
  isRight: boolean;
  /** Without it, the box can't be pressed. */
  onPress?: () => void;
}

/**
 * Empty parts are dropped before joining, so no stray commas appear: "Home", "1 Main Street", no
 * second line and "50000" give "Home, 1 Main Street, 50000".
 */
export const AddressBox = ({ address, titles: [empty, chosen], isRight, onPress }: AddressBoxProps) => (
  <Tappable disabled={!onPress} onPress={onPress} style={[styles.box, isRight && styles.right]}>
    <View style={styles.texts}>
      <AppText tKey={address ? chosen : empty} bold />
      {address ? (
        <AppText caption lh={18}>
          {[address.name, address.addressLine1, address.addressLine2, address.postalCode]
            .filter(Boolean)
            .join(', ')}
        </AppText>
      ) : (
        <AppText tKey="add_address" caption primaryColor semiBold />
      )}
    </View>
    <PictureView picture={isRight ? Images.tick : Images.hintOrange} />
  </Tappable>
);

/**
 * `right` stands after `box` in the style list, so its border and background colors replace those
 * of `box`.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: Metrics.section,
    borderWidth: 1,
    borderColor: Colors.pending,
    borderRadius: 8,
    backgroundColor: Colors.highlightWarning,
  },
  right: { borderColor: Colors.green, backgroundColor: Colors.background },
  texts: { flex: 1, gap: 4 },
});
