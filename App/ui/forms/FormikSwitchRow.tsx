/*
 * Draws a row with a title, an optional subtitle and icon, and a switch that is bound to a form
 * field. The switch shows the form's value; a flip goes through `toggle`, which writes the form
 * first and then tells the caller.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { StyleSheet, View } from 'react-native';
import { PictureView } from '../photos/Picture';
import { AppText } from '../text/AppText';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';
import type { Picture } from '../theme/images/picture';
import { Metrics } from '../theme/Metrics';
import type { FormHandle, FormKey } from './formHandle';
import { Toggle } from './Toggle';

interface FormikSwitchRowProps<Form> {
  title: TextKey;
  subtitle?: TextKey;
  icon?: Picture;
  formikProps: Pick<FormHandle<Form>, 'values' | 'setFieldValue'>;
  formikKey: FormKey<Form>;
  /**
   * Dims the whole row and greys its texts, besides being passed to the switch.
   */
  disabled?: boolean;
  /**
   * An extra notice after the form was written; the caller need not store the value itself.
   */
  onChange?: (value: boolean) => void;
}

export function FormikSwitchRow<Form>(props: FormikSwitchRowProps<Form>) {
  const { title, subtitle, icon, formikProps, formikKey, disabled, onChange } = props;
  const t = useT();
  const grey = disabled ? Colors.grey : undefined;
  // The caller gets the value as an argument because `setFieldValue` is not waited for:
  // `formikProps.values` can still hold the old one when `onChange` runs.
  const toggle = (value: boolean) => {
    formikProps.setFieldValue(formikKey, value);
    onChange?.(value);
  };
  return (
    <View style={[SwitchRowStyles.swtichContainer, disabled && styles.disabled]}>
      <View style={styles.texts}>
        <View style={styles.title}>
          <AppText tKey={title} color={grey} style={SwitchRowStyles.title} />
          {icon && <PictureView picture={icon} />}
        </View>
        {subtitle ? (
          <AppText tKey={subtitle} caption lighter color={grey} style={SwitchRowStyles.subtitle} />
        ) : null}
      </View>
      <Toggle
        value={Boolean(formikProps.values[formikKey])}
        disabled={disabled}
        label={t(title)}
        onToggle={toggle}
      />
    </View>
  );
}

/**
 * The same component under a second name; both names are exported.
 */
export { FormikSwitchRow as FormSwitchRow };

/**
 * Exported, so other rows can share the look. A key has to be renamed together with its users, the
 * spelling of `swtichContainer` included.
 */
export const SwitchRowStyles = StyleSheet.create({
  swtichContainer: { flexDirection: 'row', justifyContent: 'space-between', marginTop: Metrics.section },
  title: { ...Fonts.style.normal, marginRight: 10 },
  subtitle: { ...Fonts.style.normal, marginTop: 4, fontSize: 12, lineHeight: 18, color: '#999999' },
});

const styles = StyleSheet.create({
  disabled: { opacity: 0.4 },
  texts: { width: '75%' },
  title: { flexDirection: 'row', alignItems: 'center' },
});
