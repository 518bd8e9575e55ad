import { Images } from 'App/ui/theme/images';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { AccountMenuTile } from './AccountMenuTile';
import type { AccountMenuRow } from './accountMenu';

interface AccountMenuProps {
  rows: readonly AccountMenuRow[];
  onPressMenu: (row: AccountMenuRow) => void;
}

export function AccountMenu({ rows, onPressMenu }: AccountMenuProps) {
  return (
    <View style={styles.grid}>
      {rows.map((row) => (
        <AccountMenuTile
          key={row.label}
          label={row.label}
          menuLabel={row.menuLabel}
          image={Images[row.icon]}
          style={styles.tile}
          onPress={() => onPressMenu(row)}
        />
      ))}
    </View>
  );
}

const GAP = scale(8);
const TILE_WIDTH = (Metrics.width - 2 * Metrics.section - 2 * GAP) / 3;

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: GAP,
    rowGap: 12,
    marginHorizontal: Metrics.section,
  },
  // Three to a line, however the browser rounds.
  tile: { width: Math.floor(TILE_WIDTH) },
});
