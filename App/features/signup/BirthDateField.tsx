import { useT } from 'App/base/translations/Translator';
import { AppText } from 'App/ui/AppText';
import { BottomModal } from 'App/ui/BottomModal';
import { Button } from 'App/ui/Button';
import { DateWheel } from 'App/ui/DateWheel';
import { DropdownIcon } from 'App/ui/DropdownIcon';
import { FormLabel } from 'App/ui/FormLabel';
import { InputBoxStyles } from 'App/ui/InputBoxStyles';
import { Tappable } from 'App/ui/Tappable';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import type { FormikProps } from 'formik';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { birthDates } from './birthDate';

type Handle<Form> = Pick<
  FormikProps<Form>,
  'values' | 'errors' | 'touched' | 'setFieldValue' | 'setFieldTouched'
>;

interface BirthDateFieldProps<Form> {
  formikProps: Handle<Form>;
  formikKey: keyof Form & string;
  label: string;
  style?: StyleProp<ViewStyle>;
}

export function BirthDateField<Form extends object>(props: BirthDateFieldProps<Form>) {
  const { formikProps, formikKey, label, style } = props;
  const { values, errors, touched, setFieldValue, setFieldTouched } = formikProps;
  const t = useT();
  const [isOpen, setOpen] = useState(false);
  const { earliest, latest } = birthDates();
  const value = String(values[formikKey] || '');
  const error = !isOpen && touched[formikKey] ? errors[formikKey] : undefined;

  const open = () => {
    setOpen(true);
    setFieldTouched(formikKey);
  };
  const confirm = () => {
    if (!value) setFieldValue(formikKey, latest);
    setOpen(false);
  };

  return (
    <View style={[styles.field, style]}>
      <FormLabel label={label} />
      <Tappable
        onPress={open}
        accessibilityLabel={`${t(label)}: ${value || t('dob_select')}`}
        style={[InputBoxStyles.wrapper, styles.box, error ? styles.wrong : null]}
      >
        <AppText lighter={!value} dark={Boolean(value)}>
          {value || t('dob_select')}
        </AppText>
        <DropdownIcon customStyles={styles.arrow} />
      </Tappable>
      <AppText tKey="min_age_signup" small error style={styles.note} />
      {error ? (
        <AppText error accessibilityLiveRegion="polite">
          {String(error)}
        </AppText>
      ) : null}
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
  box: { height: 46, paddingHorizontal: 10, justifyContent: 'center' },
  wrong: { borderWidth: 2, borderColor: Colors.statusNegative },
  arrow: { right: 8, bottom: 18 },
  note: { marginTop: Metrics.baseMargin },
  picker: { gap: Metrics.section, padding: Metrics.section },
});
