import { useT } from 'App/base/translations/Translator';
import type { ReasonRow } from 'App/features/rentals/reasonTables';
import { BoxInput, FaultText } from 'App/ui/BoxInput';
import { InputBoxStyles } from 'App/ui/InputBoxStyles';
import { RadioOptions } from 'App/ui/RadioOptions';
import { Metrics } from 'App/ui/theme/Metrics';
import { useFieldBorder } from 'App/ui/useFieldBorder';
import { ScrollView, StyleSheet, View } from 'react-native';
import { OWN_REASON, rejectReasons } from './rejectReasons';

interface RejectReasonsProps {
  country: string | undefined;
  selectedOption: ReasonRow | null;
  selectOption: (row: ReasonRow) => void;
  /** A reason in the host's own words. */
  other: string;
  otherError?: string;
  onChangeOther: (text: string) => void;
}

export function RejectReasons(props: RejectReasonsProps) {
  const { country, selectedOption, selectOption, other, otherError, onChangeOther } = props;
  const t = useT();
  const { border, highlight, calm } = useFieldBorder();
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
        <View style={styles.own}>
          <View style={[InputBoxStyles.wrapper, border, styles.box]}>
            <BoxInput
              autoFocus
              multiline
              numberOfLines={4}
              autoCapitalize="none"
              autoComplete="off"
              value={other}
              onChangeText={onChangeOther}
              onFocus={highlight}
              onBlur={calm}
              accessibilityLabel={t('reject_own_reason')}
              placeholder={t('reject_own_reason')}
              style={styles.text}
            />
          </View>
          {otherError && <FaultText id="reject-reason-fault" message={otherError} />}
        </View>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  content: { paddingHorizontal: Metrics.section },
  own: { gap: 4, marginLeft: 40 },
  box: { height: 80 },
  text: { textAlignVertical: 'top' },
});
