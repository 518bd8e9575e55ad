/*
 * Draws radio buttons for a fixed set of choices and stores the key of the pressed one in a form
 * field. The selected row is worked out from the form's value on each render, so the form alone
 * decides what is shown. `RadioGroup` wraps the rows as one group, named by the label.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Tappable } from '../buttons/Tappable';
import { PictureView } from '../photos/Picture';
import { AppText } from '../text/AppText';
import { Images } from '../theme/images';
import { FormLabel } from './FormLabel';
import type { FormHandle, FormKey } from './formHandle';
import { RadioGroup } from './RadioGroup';
import { RadioOptionsStyles } from './RadioOptionsStyles';

interface FormikRadioGroupProps<Form> {
  label?: TextKey;
  labelStyle?: StyleProp<TextStyle>;
  /** Style of each option's text. */
  itemStyle?: StyleProp<TextStyle>;
  /**
   * The keys are both the stored values and React's keys for the rows, so they must differ within
   * a group.
   */
  options: readonly { key: string | number; text: string }[];
  formikProps: Pick<FormHandle<Form>, 'values' | 'setFieldValue'>;
  formikKey: FormKey<Form>;
}

export function FormikRadioGroup<Form>(props: FormikRadioGroupProps<Form>) {
  const { label, options, formikProps, formikKey } = props;
  const t = useT();
  // Null, undefined or a value that is no option's key leaves all rows unselected.
  const value: unknown = formikProps.values[formikKey];
  return (
    <RadioGroup accessibilityLabel={label && t(label)}>
      <FormLabel label={label} labelStyle={props.labelStyle} />
      {options.map(({ key, text }) => {
        // Strict comparison: a form that holds the string '1' does not select the option with the
        // number 1. The initial value must have the type of the keys, which a press stores
        // unchanged.
        const selected = value === key;
        return (
          <Tappable
            key={key}
            accessibilityRole="radio"
            aria-checked={selected}
            onPress={() => formikProps.setFieldValue(formikKey, key)}
            style={styles.row}
          >
            <View
              style={[
                RadioOptionsStyles.circle,
                selected ? RadioOptionsStyles.checkedCircle : RadioOptionsStyles.uncheckedCircle,
              ]}
            >
              <PictureView picture={selected ? Images.radioSelectedPrimary : Images.radioDefault} />
            </View>
            <AppText shrink style={props.itemStyle}>
              {text}
            </AppText>
          </Tappable>
        );
      })}
    </RadioGroup>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginVertical: 5 },
});
