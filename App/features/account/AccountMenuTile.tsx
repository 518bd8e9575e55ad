/*
 * Draws one pressable menu tile, a picture above a short label, and leaves the action to
 * `onPress`. The label is given twice, as a translation key and as plain text to fall back on.
 */
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import type { Picture } from 'App/ui/theme/images/picture';
import { scale } from 'App/ui/theme/Metrics';
import { Shadows } from 'App/ui/theme/shadows';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

interface AccountMenuTileProps {
  /** Translation key; `menuLabel` shows where no table has it. */
  label: string;
  menuLabel: string;
  image: Picture;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  onPress: () => void;
}

/**
 * Sign-out is recognised by its translation key, not by the text shown, so it keeps the error look
 * in whatever language the app runs.
 */
export function AccountMenuTile(props: AccountMenuTileProps) {
  const { label, menuLabel, image, style, textStyle, onPress } = props;
  return (
    <Tappable onPress={onPress} style={[styles.tile, style]}>
      <PictureView picture={image} />
      <AppText
        tKey={label}
        small
        bold
        centered
        uppercase
        lh={13}
        error={label === 'account_menu_signout'}
        style={textStyle}
      >
        {menuLabel}
      </AppText>
    </Tappable>
  );
}

/**
 * These sizes are defaults: a `style` from the caller is applied after them and can replace the
 * width.
 */
const styles = StyleSheet.create({
  tile: {
    width: scale(95),
    height: scale(90),
    gap: 8,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.lightGrey,
    borderRadius: 16,
    backgroundColor: Colors.snow,
    boxShadow: Shadows.box,
  },
});
