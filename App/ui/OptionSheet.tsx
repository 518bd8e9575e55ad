/*
 * Lists options by name in a bottom sheet and passes the pressed one to `onChoose`, unchanged and
 * with its own type. The owner holds `visible` and must close the sheet after a choice, as
 * `SelectBox` does.
 */
import { FlatList, StyleSheet } from 'react-native';
import { AppText } from './AppText';
import { BottomModal } from './BottomModal';
import { Divider } from './Divider';
import { Tappable } from './Tappable';
import { Metrics } from './theme/Metrics';

/** A text, or a record that is shown by its name. */
export type SelectOption = string | { name: string };

/**
 * Both 'Red' and { name: 'Red' } give 'Red'.
 */
export const nameOf = (option: SelectOption): string => (typeof option === 'string' ? option : option.name);

interface OptionSheetProps<Option extends SelectOption> {
  visible: boolean;
  label?: string;
  options: readonly Option[];
  onChoose: (option: Option) => void;
  onClose: () => void;
}

/**
 * Rows are keyed by position, because nothing here requires names to be unique: two options called
 * 'Other' still get the keys '0' and '1'.
 */
export function OptionSheet<Option extends SelectOption>(props: OptionSheetProps<Option>) {
  return (
    <BottomModal
      visible={props.visible}
      hideModal={props.onClose}
      maxHeight="80%"
      accessibilityLabel={props.label}
    >
      <FlatList
        data={props.options}
        keyExtractor={(_, index) => String(index)}
        ItemSeparatorComponent={Divider}
        renderItem={({ item }) => (
          <Tappable onPress={() => props.onChoose(item)} style={styles.option}>
            <AppText>{nameOf(item)}</AppText>
          </Tappable>
        )}
      />
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  option: { minHeight: 48, justifyContent: 'center', paddingHorizontal: Metrics.section },
});
