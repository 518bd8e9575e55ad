/*
 * Shows a form's chosen option in a box, or the placeholder while nothing is chosen. It only works
 * out text, colour and arrow; `SelectBox` gets the rest of the props, the form and `onSelect`
 * included, and does the choosing.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { PictureView } from '../photos/Picture';
import { Colors } from '../theme/Colors';
import { Images } from '../theme/images';
import type { FormKey } from './formHandle';
import { SelectBox, type SelectFieldProps, type SelectOption } from './SelectBox';

interface FormSelectFieldProps<Form, Option extends SelectOption> extends SelectFieldProps<Form, Option> {
  labelStyle?: StyleProp<TextStyle>;
  placeholder?: string;
  inputStyles?: StyleProp<ViewStyle>;
  onSelect?: (formikKey: FormKey<Form>, option: Option) => void;
}

export function FormSelectField<Form, Option extends SelectOption>(
  props: FormSelectFieldProps<Form, Option>,
) {
  const { placeholder = '', inputStyles, ...field } = props;
  const chosen = props.formikProps.values[props.formikKey] as SelectOption | null | undefined;
  // `typeof null` is "object" too, so `?.` is needed for a cleared field. A plain string in the
  // form has no name here and shows the placeholder.
  const name = typeof chosen === 'object' ? chosen?.name : undefined;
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
