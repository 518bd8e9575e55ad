/*
 * Lays the account menu out as a wrapping grid, three tiles to a line, and hands the pressed row
 * back to the parent. The rows arrive ready made, and what a press leads to is decided outside.
 * Tile widths follow from the column's width, while height and looks come from the styles below.
 */
import type { TextKey } from 'App/base/translations/en';
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import type { Picture } from 'App/ui/theme/images/picture';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { useColumnWidth } from 'App/ui/theme/scale';
import { Shadows } from 'App/ui/theme/shadows';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { AccountMenuRow } from './accountMenuRows';

interface AccountMenuProps {
  rows: readonly AccountMenuRow[];
  onPressMenu: (row: AccountMenuRow) => void;
}

export function AccountMenu({ rows, onPressMenu }: AccountMenuProps) {
  // Takes both side margins and the two gaps off the column before dividing. With a column of 375,
  // a section of 16 and a gap of 8, that is (375 - 32 - 16) / 3 = 109.
  const width = (useColumnWidth() - 2 * Metrics.section - 2 * GAP) / 3;
  return (
    <View style={styles.grid}>
      {rows.map((row) => (
        <AccountMenuTile
          key={row.label}
          label={row.label}
          image={Images[row.icon]}
          // Rounded down, so that three tiles fit into a line in every browser.
          style={{ width: Math.floor(width) }}
          onPress={() => onPressMenu(row)}
        />
      ))}
    </View>
  );
}

interface AccountMenuTileProps {
  label: TextKey;
  image: Picture;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  onPress: () => void;
}

/**
 * The caller's `style` comes last in the array, so the computed width wins over the tile's own
 * one.
 */
function AccountMenuTile(props: AccountMenuTileProps) {
  const { label, image, style, textStyle, onPress } = props;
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
      />
    </Tappable>
  );
}

/**
 * Used in the width's sum and as `columnGap`: if the two differed, the third tile could wrap.
 */
const GAP = scale(8);

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: GAP,
    rowGap: 12,
    marginHorizontal: Metrics.section,
  },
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
