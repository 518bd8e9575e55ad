/*
 * Swaps a button's icon for a spinner while its work runs and disables it meanwhile, so that a
 * second press cannot start the work again. The spoken label stays the same in both states.
 */
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { Colors } from 'App/ui/theme/Colors';
import type { Picture } from 'App/ui/theme/images/picture';
import { Shadows } from 'App/ui/theme/shadows';
import { ActivityIndicator, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

interface MapButtonProps {
  icon: Picture;
  label: string;
  onPress: () => void;
  isBusy?: boolean;
  reach?: number;
  /**
   * Comes after the button's own style and so wins over it. That style is absolute but sets no
   * offsets, so the place over the map has to come from here.
   */
  style: StyleProp<ViewStyle>;
}

/** A round button over the map. */
export const MapButton = ({ icon, label, onPress, isBusy = false, reach, style }: MapButtonProps) => (
  <Tappable
    accessibilityLabel={label}
    aria-busy={isBusy}
    disabled={isBusy}
    reach={reach}
    onPress={onPress}
    style={[styles.button, style]}
  >
    {isBusy ? <ActivityIndicator color={Colors.primary} /> : <PictureView picture={icon} />}
  </Tappable>
);

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: Colors.background,
    boxShadow: Shadows.floating,
  },
});
