import { createContext, type Ref, useContext } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { AppText } from '../text/AppText';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';
import { useFormScope } from './FormScope';

interface Fault {
  id: string;
  message: string;
}

/** The error of the field around a text box. Screen readers read it out together with the box. */
export const FaultContext = createContext<Fault | null>(null);

export const FaultText = ({ id, message }: Fault) => (
  <AppText error nativeID={id} accessibilityRole="alert" accessibilityLiveRegion="polite">
    {message}
  </AppText>
);

interface BoxInputProps extends TextInputProps {
  ref?: Ref<TextInput>;
}

/** The text box inside a field's frame. */
export function BoxInput({ style, ...input }: BoxInputProps) {
  const fault = useContext(FaultContext);
  const { isSending, send } = useFormScope();
  const sending = send && !input.multiline && ({ enterKeyHint: 'go', onSubmitEditing: send } as const);
  const described = fault && {
    'aria-invalid': true,
    'aria-describedby': fault.id,
    accessibilityHint: fault.message,
  };
  return (
    <TextInput
      placeholderTextColor={Colors.lightGreyDarker}
      underlineColorAndroid="transparent"
      autoCorrect={false}
      {...described}
      {...sending}
      {...input}
      editable={!isSending && input.editable}
      style={[styles.input, style]}
    />
  );
}

const styles = StyleSheet.create({
  input: {
    flex: 1,
    height: '100%',
    minHeight: 44,
    // Without it browsers keep text boxes at their usual width, and the frame grows beyond its place.
    minWidth: 0,
    padding: 10,
    color: '#000',
    fontFamily: Fonts.type.base,
    fontSize: Fonts.size.regular,
    // Takes away the browser's own focus ring, as the frame shows the focus. Width 0 only counts for a solid outline.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
