import { createContext, type Ref, useContext } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { AppText } from '../text/AppText';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';
import { useFormScope } from './FormScope';

export interface Fault {
  id: string;
  message: string;
}

/** What is wrong with the field around a text box, so that screen readers tell it with the box. */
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
  const { isHeld, send } = useFormScope();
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
      editable={!isHeld && input.editable}
      style={[styles.input, style]}
    />
  );
}

const styles = StyleSheet.create({
  input: {
    flex: 1,
    height: '100%',
    minHeight: 44,
    // Browsers give text boxes a width of their own, which would push the frame apart.
    minWidth: 0,
    padding: 10,
    color: '#000',
    fontFamily: Fonts.type.base,
    fontSize: Fonts.size.regular,
    // Browsers draw their own ring even at no width, over the frame that shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
