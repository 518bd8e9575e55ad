import type { KnownKey } from 'App/base/translations/en';
import type { StyleProp, TextStyle } from 'react-native';
import { AppText } from '../text/AppText';

interface FormLabelProps<Label extends string> {
  /** Translation key, or the text itself. */
  label?: KnownKey<Label>;
  labelStyle?: StyleProp<TextStyle>;
}

/** Keeps its line's height without a label, so that fields side by side stay level. */
export const FormLabel = <Label extends string>({ label, labelStyle }: FormLabelProps<Label>) => (
  <AppText<string> tKey={label || 'empty_key'} style={[{ marginBottom: 10 }, labelStyle]} />
);
