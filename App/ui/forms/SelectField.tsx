/*
 * Lets somebody pick one of several options from a sheet and puts the whole option, not just its
 * name, into the form. Both exported fields read the choice from the form, turn it into a text and
 * leave the rest to `SelectBox`, which shows that text, opens the sheet and writes the pick back.
 * The only state here is whether the sheet is open, so the box shows a new choice once the form
 * passes it down.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { type ReactNode, useState } from 'react';
import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { PictureView } from '../photos/Picture';
import { AppText } from '../text/AppText';
import { Colors } from '../theme/Colors';
import { Images } from '../theme/images';
import type { Picture } from '../theme/images/picture';
import { Metrics } from '../theme/Metrics';
import { errorOf, type FormHandle, type FormKey } from './formHandle';
import { ListField } from './ListField';
import { ListSheet } from './ListSheet';

interface SelectFieldProps<Form, Option extends SelectOption> {
  options: readonly Option[];
  label?: TextKey;
  /**
   * Only these three are needed, so a caller without a full form can pass a small object of its
   * own.
   */
  formikProps: Pick<FormHandle<Form>, 'values' | 'errors' | 'setFieldValue'>;
  formikKey: FormKey<Form>;
  width?: DimensionValue;
  style?: StyleProp<ViewStyle>;
  icon?: Picture;
}

/** A text, or a record that is shown by its name. */
type SelectOption = string | { name: string };

const nameOf = (option: SelectOption): string => (typeof option === 'string' ? option : option.name);

interface SelectBoxProps<Form, Option extends SelectOption> extends SelectFieldProps<Form, Option> {
  /** The choice as the box shows it. */
  shown: string;
  shownStyle?: StyleProp<TextStyle>;
  labelStyle?: StyleProp<TextStyle>;
  boxStyle?: StyleProp<ViewStyle>;
  arrow?: ReactNode;
  /**
   * Called after the form has been given the option, also when the same option is picked again.
   */
  onSelect?: (formikKey: FormKey<Form>, option: Option) => void;
}

function SelectBox<Form, Option extends SelectOption>(props: SelectBoxProps<Form, Option>) {
  const { label, formikProps, formikKey, shown, icon } = props;
  const t = useT();
  const [visible, setVisible] = useState(false);
  const error = errorOf(formikProps, formikKey);

  const choose = (option: Option) => {
    // The form comes first, so whatever `onSelect` writes to it follows the choice and is not
    // overwritten by it.
    formikProps.setFieldValue(formikKey, option);
    props.onSelect?.(formikKey, option);
    setVisible(false);
  };

  // Later styles win: `wrong` replaces the bottom margin of `control`, and the caller's `style`
  // may replace both. The rows are keyed by their position because an option may be a plain text,
  // and two records may share a name.
  return (
    <View style={[styles.control, error ? styles.wrong : null, props.style]}>
      <ListField
        label={label}
        labelStyle={props.labelStyle}
        spoken={shown}
        isOpen={visible}
        onOpen={() => setVisible(true)}
        error={error}
        arrow={props.arrow}
        style={styles.field}
        boxStyle={[styles.box, { width: props.width }, props.boxStyle]}
      >
        {icon && <PictureView picture={icon} />}
        <AppText numberOfLines={1} style={[styles.shown, props.shownStyle]}>
          {shown}
        </AppText>
      </ListField>
      <ListSheet
        visible={visible}
        label={label && t(label)}
        rows={props.options}
        keyOf={(_, index) => String(index)}
        onChoose={choose}
        onClose={() => setVisible(false)}
      >
        {(option) => <AppText shrink>{nameOf(option)}</AppText>}
      </ListSheet>
    </View>
  );
}

export function SelectField<Form, Option extends SelectOption>(props: SelectFieldProps<Form, Option>) {
  // The form's type doesn't tell what this field holds, hence the cast. A missing choice shows as
  // an empty text.
  const chosen = props.formikProps.values[props.formikKey] as SelectOption | null | undefined;
  return <SelectBox {...props} shown={chosen ? nameOf(chosen) : ''} />;
}

interface FormSelectFieldProps<Form, Option extends SelectOption> extends SelectFieldProps<Form, Option> {
  labelStyle?: StyleProp<TextStyle>;
  placeholder?: string;
  inputStyles?: StyleProp<ViewStyle>;
  onSelect?: (formikKey: FormKey<Form>, option: Option) => void;
}

export function FormSelectField<Form, Option extends SelectOption>(
  props: FormSelectFieldProps<Form, Option>,
) {
  // These two are taken out because `SelectBox` knows them by other names: the placeholder becomes
  // part of `shown`, and `inputStyles` becomes `boxStyle`.
  const { placeholder = '', inputStyles, ...field } = props;
  const chosen = props.formikProps.values[props.formikKey] as SelectOption | null | undefined;
  // `typeof null` is "object" too, so the name needs the `?.` for a field that was set to null.
  const name = typeof chosen === 'object' ? chosen?.name : undefined;
  // The colour depends on `name` and not on `shown`, which is how a placeholder stays grey while a
  // real choice is black. Screen readers get the placeholder as well, since `SelectBox` reads out
  // `shown`.
  return (
    <SelectBox
      {...field}
      shown={name || placeholder}
      shownStyle={{ color: name ? '#000' : Colors.lightGreyDarker }}
      boxStyle={inputStyles}
      arrow={<PictureView picture={Images.downAngleGrey} style={{ opacity: 0.5 }} />}
    />
  );
}

const styles = StyleSheet.create({
  // Fills a row, keeps its height in a column, and stands as far from the next field as a text field does.
  control: { flexGrow: 1, flexBasis: 'auto', marginBottom: Metrics.doubleBaseMargin },
  wrong: { marginBottom: Metrics.baseMargin },
  // No width of its own: fields side by side share the row equally, however long their texts are.
  field: { width: 0, minWidth: '100%' },
  box: { minHeight: 40 },
  shown: { flex: 1 },
});
