/*
 * Draws the panel's one-line text input, whose text is held by the parent through value and
 * onChange.
 */
import { Colors, Fonts } from 'App/ui/theme';
import { StyleSheet, TextInput } from 'react-native';

interface FieldProps {
  label: string;
  value: string;
  onChange: (value: string) => void;
}

/**
 * The label doubles as the placeholder, which vanishes once there is text; the accessibility label
 * still names the field then. Corrections and capitals are off, so that keys and filters stay as
 * typed.
 */
export function Field({ label, value, onChange }: FieldProps) {
  return (
    <TextInput
      accessibilityLabel={label}
      placeholder={label}
      placeholderTextColor={Colors.darkGreyLight}
      autoCapitalize="none"
      autoCorrect={false}
      value={value}
      onChangeText={onChange}
      style={styles.field}
    />
  );
}

const styles = StyleSheet.create({
  field: {
    width: '100%',
    height: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: Colors.lightGreyDarker,
    borderRadius: 8,
    fontFamily: Fonts.type.base,
    fontSize: 16,
    color: Colors.darkGreyDark,
  },
});
