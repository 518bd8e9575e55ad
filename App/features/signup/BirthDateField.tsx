/*
 * Lets the member pick a birth date on a wheel in a window and keeps it in the form that owns the
 * field. The wheel writes each change straight to the form, so the field holds no copy of the
 * date, only whether the window is open. Opening marks the field as touched, and its error shows
 * once the window is closed.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { Button } from 'App/ui/buttons/Button';
import { DateWheel } from 'App/ui/dates/DateWheel';
import type { FormHandle, FormKey } from 'App/ui/forms/formHandle';
import { ListField } from 'App/ui/forms/ListField';
import { AppText } from 'App/ui/text/AppText';
import { Metrics } from 'App/ui/theme/Metrics';
import { BottomModal } from 'App/ui/windows/BottomModal';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { birthDates } from './personalForm';

interface BirthDateFieldProps<Form> {
  formikProps: FormHandle<Form>;
  formikKey: FormKey<Form>;
  label: TextKey;
  style?: StyleProp<ViewStyle>;
}

export function BirthDateField<Form extends object>(props: BirthDateFieldProps<Form>) {
  const { formikProps, formikKey, label, style } = props;
  const { values, errors, touched, setFieldValue, setFieldTouched } = formikProps;
  const t = useT();
  const [isOpen, setOpen] = useState(false);
  // The limits come from the form's rules. `latest` also serves as the wheel's starting date while
  // none is chosen.
  const { earliest, latest } = birthDates();
  // An empty string stands for no date yet, whether the form holds null, undefined or an empty
  // text.
  const value = String(values[formikKey] || '');
  // No error while the window is open, because the member is still choosing.
  const error = !isOpen && touched[formikKey] ? errors[formikKey] : undefined;

  const open = () => {
    setOpen(true);
    setFieldTouched(formikKey);
  };
  // A wheel that was never turned shows `latest`, but the form is still empty. Confirming has to
  // write that date, or the member would accept a date that is not stored.
  const confirm = () => {
    if (!value) setFieldValue(formikKey, latest);
    setOpen(false);
  };

  // Hiding the window without the button only closes it: an untouched wheel leaves the form empty,
  // while a date already turned to stays.
  return (
    <View style={[styles.field, style]}>
      <ListField
        label={label}
        spoken={value || t('dob_select')}
        isOpen={isOpen}
        onOpen={open}
        error={error ? String(error) : undefined}
      >
        <AppText lighter={!value} dark={Boolean(value)}>
          {value || t('dob_select')}
        </AppText>
      </ListField>
      <AppText tKey="min_age_signup" small error style={styles.note} />
      <BottomModal
        centered
        visible={isOpen}
        hideModal={() => setOpen(false)}
        accessibilityLabel={t(label)}
        contentStyle={styles.picker}
      >
        <DateWheel
          value={value || latest}
          earliest={earliest}
          latest={latest}
          onChange={(date) => setFieldValue(formikKey, date)}
        />
        <Button title="confirm_btn" onPress={confirm} />
      </BottomModal>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { marginBottom: Metrics.section },
  note: { marginTop: Metrics.baseMargin },
  picker: { gap: Metrics.section, padding: Metrics.section },
});
