/*
 * Lists the reasons for declining a request and, for the one reason that needs it, a text field.
 * It holds no state: the choice and the text come from the parent and go back through callbacks.
 */
import type { ReasonRow } from 'App/features/rentals/reasonTables';
import { RadioOptions } from 'App/ui/RadioOptions';
import { ReasonField } from 'App/ui/ReasonField';
import { Metrics } from 'App/ui/theme/Metrics';
import { ScrollView, StyleSheet } from 'react-native';
import { OWN_REASON, rejectReasons } from './rejectReasons';

interface RejectReasonsProps {
  country: string | undefined;
  selectedOption: ReasonRow | null;
  selectOption: (row: ReasonRow) => void;
  /** A reason in the host's own words. */
  other: string;
  /**
   * Handed to the text field as `isMissing`, so it shows only while the host's own reason is the
   * selected one.
   */
  isTextMissing: boolean;
  onChangeOther: (text: string) => void;
}

export function RejectReasons(props: RejectReasonsProps) {
  // With `selectedOption` null the optional chaining yields undefined, and the field stays hidden.
  // Taps are 'handled' so that an option can be picked while the keyboard is open.
  const { country, selectedOption, selectOption, other, isTextMissing, onChangeOther } = props;
  return (
    <ScrollView
      style={styles.area}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
    >
      <RadioOptions
        options={rejectReasons(country)}
        selectedOption={selectedOption}
        selectOption={selectOption}
      />
      {selectedOption?.key === OWN_REASON && (
        <ReasonField value={other} onChangeText={onChangeOther} isMissing={isTextMissing} />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  content: { paddingHorizontal: Metrics.section },
});
