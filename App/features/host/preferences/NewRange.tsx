import { CalendarRangePicker } from 'App/domain/period/CalendarRangePicker';
import { DateTimeModalStyles } from 'App/domain/period/DateTimeModalStyles';
import { FormButton } from 'App/ui/forms/FormButton';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import type { Dayjs } from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface NewRangeProps {
  onClose: () => void;
  onAdd: (first: Dayjs, last: Dayjs) => void;
}

/** Two taps choose the first and the last day. */
export function NewRange({ onClose, onAdd }: NewRangeProps) {
  const { top, bottom } = useSafeAreaInsets();
  const [first, setFirst] = useState<Dayjs>();
  const [last, setLast] = useState<Dayjs>();
  return (
    <View style={[styles.newRange, { paddingTop: top, paddingBottom: bottom + Metrics.section }]}>
      <HeaderBar leftIcon={Images.iconHeaderClose} leftAction={onClose} />
      <View style={styles.picker}>
        <CalendarRangePicker
          setStartDate={(day) => {
            setFirst(day);
            setLast(undefined);
          }}
          setEndDate={setLast}
        />
      </View>
      {first && !last && (
        <View style={DateTimeModalStyles.sameDayWarning}>
          <AppText tKey="datemodal_double_tap" caption style={DateTimeModalStyles.sameDayWarningText} />
        </View>
      )}
      <FormButton
        type="secondary"
        title="add_btn"
        isValid={first !== undefined && last !== undefined}
        onPress={() => first && last && onAdd(first, last)}
        style={styles.add}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  newRange: { flex: 1, backgroundColor: Colors.snow },
  picker: { flex: 1, padding: Metrics.section },
  add: { marginHorizontal: Metrics.section },
});
