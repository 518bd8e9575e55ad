import type { StyleProp, TextStyle } from 'react-native';
import { AppText } from '../text/AppText';

interface FormLabelProps {
  /** Translation key, or the text itself. */
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
}

/** Keeps its line's height without a label, so that fields side by side stay level. */
export const FormLabel = ({ label, labelStyle }: FormLabelProps) => (
  <AppText tKey={label || 'empty_key'} style={[{ marginBottom: 10 }, labelStyle]}>
    {label || ' '}
  </AppText>
);
