/*
 * Shows rows in a sheet from the bottom and reports the pressed one. The sheet neither closes
 * itself nor remembers a choice: the parent does both through `visible` and `chosen`. Whether
 * `chosen` is given also decides if the rows are plain buttons or radio buttons.
 */
import type { ReactNode } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { Tappable } from '../buttons/Tappable';
import { Divider } from '../lists/Divider';
import { Metrics } from '../theme/Metrics';
import { BottomModal } from '../windows/BottomModal';

interface ListSheetProps<Row> {
  visible: boolean;
  /** What the list is for, for screen readers. */
  label?: string;
  rows: readonly Row[];
  /**
   * Used for the list's own keys and for the comparison with `chosen`, so it must give each row a
   * distinct key that stays the same between renders.
   */
  keyOf: (row: Row, index: number) => string;
  /**
   * The parent has to set `visible` to false here if a choice should close the sheet.
   */
  onChoose: (row: Row) => void;
  onClose: () => void;
  /** Key of the chosen row, which screen readers then tell from the others. */
  chosen?: string;
  children: (row: Row) => ReactNode;
}

/** A list to choose one row from. */
export function ListSheet<Row>(props: ListSheetProps<Row>) {
  const { visible, label, rows, keyOf, onChoose, onClose, chosen, children } = props;
  // Only undefined means a list without a marked row. An empty string still makes a radio group,
  // in which no row is checked unless its key is '' too.
  const isMarked = chosen !== undefined;
  return (
    <BottomModal visible={visible} hideModal={onClose} maxHeight="80%" accessibilityLabel={label}>
      <FlatList
        data={rows}
        role={isMarked ? 'radiogroup' : undefined}
        keyExtractor={keyOf}
        ItemSeparatorComponent={Divider}
        initialNumToRender={20}
        renderItem={({ item, index }) => (
          <Tappable
            accessibilityRole={isMarked ? 'radio' : 'button'}
            aria-checked={isMarked ? keyOf(item, index) === chosen : undefined}
            onPress={() => onChoose(item)}
            style={styles.row}
          >
            {children(item)}
          </Tappable>
        )}
      />
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: Metrics.section,
  },
});
