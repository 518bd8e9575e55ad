/*
 * Renders one address as a radio row with its name, its distinct lines and a circle for the
 * choice, and with a delete button beneath if `onDelete` is given. `linesOf` picks the texts to
 * show, and its first line also stands in for a missing name in the label of that button. The row
 * keeps no state: choosing and deleting are left to the callbacks.
 */
import { useT } from 'App/base/translations/Translator';
import type { Address } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { SelectionCircle } from 'App/ui/forms/SelectionCircle';
import { AppText } from 'App/ui/text/AppText';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

type Written = Pick<Address, 'name' | 'addressLine1' | 'addressLine2' | 'postalCode'>;

/** The lines of an address, each once: often both say the same, and hold the postcode as well. */
function linesOf({ addressLine1, addressLine2, postalCode }: Written): string[] {
  // A set keeps the first occurrence and the order, so "A 123" given twice becomes one line.
  const lines = [...new Set([addressLine1, addressLine2])].filter(
    (line) => line !== undefined && line !== '',
  );
  // No postcode counts as named, so nothing is added. With the lines "A 123" and "B", the postcode
  // "123" is found inside the first.
  const isNamed = !postalCode || lines.some((line) => line?.includes(postalCode));
  // The postcode is added only if no line contains it, so the texts stay distinct and can serve as
  // React keys.
  return (isNamed ? lines : [...lines, postalCode]) as string[];
}

interface AddressRowProps {
  address: Written;
  isChosen: boolean;
  onChoose: () => void;
  /** Without it, the row can't be deleted. */
  onDelete?: () => void;
}

export function AddressRow({ address, isChosen, onChoose, onDelete }: AddressRowProps) {
  const t = useT();
  const { name } = address;
  return (
    <View style={styles.row}>
      <Tappable accessibilityRole="radio" aria-checked={isChosen} onPress={onChoose} style={styles.choice}>
        <View style={styles.texts}>
          {name ? (
            <AppText semiBold dark>
              {name}
            </AppText>
          ) : null}
          {linesOf(address).map((line) => (
            <AppText key={line} caption lh={17}>
              {line}
            </AppText>
          ))}
        </View>
        <SelectionCircle isChosen={isChosen} />
      </Tappable>
      {onDelete && (
        <Tappable
          reach={12}
          accessibilityLabel={`${t('delete_btn')} ${name ?? linesOf(address)[0] ?? ''}`}
          onPress={onDelete}
          style={styles.delete}
        >
          <AppText tKey="delete_btn" caption underline primaryColor />
        </Tappable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { padding: Metrics.section, gap: Metrics.halfSection },
  choice: { flexDirection: 'row', alignItems: 'center', gap: Metrics.section },
  texts: { flex: 1, gap: 2 },
  delete: { alignSelf: 'flex-start' },
});
