import { Images } from 'App/ui/theme/images';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { useColumnWidth } from 'App/ui/theme/scale';
import { StyleSheet, View } from 'react-native';
import { AccountMenuTile } from './AccountMenuTile';
import type { AccountMenuRow } from './accountMenuRows';

interface AccountMenuProps {
  rows: readonly AccountMenuRow[];
  onPressMenu: (row: AccountMenuRow) => void;
}

export function AccountMenu({ rows, onPressMenu }: AccountMenuProps) {
  const width = (useColumnWidth() - 2 * Metrics.section - 2 * GAP) / 3;
  return (
    <View style={styles.grid}>
      {rows.map((row) => (
        <AccountMenuTile
          key={row.label}
          label={row.label}
          menuLabel={row.menuLabel}
          image={Images[row.icon]}
          // Three to a line, however the browser rounds.
          style={{ width: Math.floor(width) }}
          onPress={() => onPressMenu(row)}
        />
      ))}
    </View>
  );
}

const GAP = scale(8);

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: GAP,
    rowGap: 12,
    marginHorizontal: Metrics.section,
  },
});
