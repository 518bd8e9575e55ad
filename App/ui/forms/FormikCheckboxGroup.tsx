/*
 * Draws a list of options as checkboxes or as radio buttons and keeps the choice in a form field.
 * `isMulti` decides everything at once: the role, how the field's value is read and what is
 * written back. The value is read anew from the form on each render and nothing is stored here, so
 * a press shows only after the form has taken the new value. Reading and writing must agree on the
 * format: what `choose` writes is what `isTicked` has to find.
 */
import { toggled } from 'App/base/toggled';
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

/**
 * `slug` is what `isMulti` stores, whatever `checkBoxKey` names. It must not contain a comma, or
 * it would be read back as two slugs.
 */
interface CheckboxOption {
  slug?: string;
  subtitle?: string;
  extraInfo?: string;
}

interface FormikCheckboxGroupProps<Form, Option> {
  label?: TextKey;
  inputLabelStyle?: StyleProp<TextStyle>;
  /** Style of each option's text. */
  labelStyle?: StyleProp<TextStyle>;
  options: readonly Option[];
  /** Name of the option's field that identifies it. */
  checkBoxKey: keyof Option;
  /** Name of the option's field that holds its text. */
  checkBoxText: keyof Option;
  isMulti?: boolean;
  /**
   * Only these two parts of a form are used, so a caller can pass a plain object with them. Errors
   * of the field are not shown here.
   */
  formikProps: Pick<FormHandle<Form>, 'values' | 'setFieldValue'>;
  formikKey: FormKey<Form>;
}

/**
 * An empty string needs its own case: ''.split(',') gives [''], and the first tick would then be
 * stored as ',concierge'. Null, undefined and whole options also count as nothing chosen.
 */
const split = (text: unknown): string[] => (typeof text === 'string' && text ? text.split(',') : []);

/**
 * Compares whole slugs, so 'cash' is not found in 'cash-rebate' as it would be by a search in the
 * text.
 */
const holdsSlug = (text: unknown, slug: string) => split(text).includes(slug);

/** The form gets the whole chosen option; with `isMulti` the slugs of all chosen options, joined by ",". */
export function FormikCheckboxGroup<Form, Option extends CheckboxOption>(
  props: FormikCheckboxGroupProps<Form, Option>,
) {
  const { options, checkBoxKey, checkBoxText, isMulti, formikProps, formikKey } = props;
  const t = useT();
  const Group = isMulti ? View : RadioGroup;
  const value: unknown = formikProps.values[formikKey];

  // A single choice is compared by its identifying field and not as an object, so an equal option
  // from another source is still ticked. `Boolean(value)` keeps null from being read like an
  // option.
  const isTicked = (option: Option) =>
    isMulti
      ? holdsSlug(value, option.slug ?? '')
      : Boolean(value) && (value as Option)[checkBoxKey] === option[checkBoxKey];
  // With 'towing' stored, pressing "Concierge" writes 'towing,concierge', and pressing it again
  // writes 'towing'. Without `isMulti` the pressed option replaces the old one, so a second press
  // changes nothing.
  const choose = (option: Option) =>
    formikProps.setFieldValue(
      formikKey,
      isMulti ? toggled(split(value), option.slug ?? '').join(',') : option,
    );

  return (
    <Group role={isMulti ? 'group' : 'radiogroup'} accessibilityLabel={props.label && t(props.label)}>
      {props.label ? <FormLabel label={props.label} labelStyle={props.inputLabelStyle} /> : null}
      {options.map((option) => {
        const ticked = isTicked(option);
        const text = String(option[checkBoxText] ?? '');
        return (
          <Tappable
            key={String(option[checkBoxKey])}
            accessibilityRole={isMulti ? 'checkbox' : 'radio'}
            aria-checked={ticked}
            reach={5}
            onPress={() => choose(option)}
            style={styles.row}
          >
            <View
              style={[
                RadioOptionsStyles.circle,
                ticked ? RadioOptionsStyles.checkedCircle : RadioOptionsStyles.uncheckedCircle,
              ]}
            >
              {ticked && <PictureView picture={Images.checked} />}
            </View>
            <View style={styles.texts}>
              <AppText style={props.labelStyle}>{text}</AppText>
              {option.subtitle ? (
                <AppText style={RadioOptionsStyles.subtitle}>{option.subtitle}</AppText>
              ) : null}
            </View>
            {option.extraInfo ? (
              <AppText style={RadioOptionsStyles.extraInfo}>{option.extraInfo}</AppText>
            ) : null}
          </Tappable>
        );
      })}
    </Group>
  );
}

/**
 * The same component under a second name; both names are exported.
 */
export { FormikCheckboxGroup as FormCheckboxGroup };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginVertical: 5 },
  texts: { flex: 1 },
});
