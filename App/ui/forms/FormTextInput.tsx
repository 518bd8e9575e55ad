/*
 * Draws a labelled text field whose text lives either in a form or with the caller. The form
 * counts only if both `formikProps` and `formikKey` are given; text, change and blur handlers then
 * come from it unless the caller passes its own text or change handler. `InputWrapper` gets the
 * same form and key and finds the error itself, while `BoxInput` does the typing. The component
 * keeps no copy of the text, so what is typed stays only if the form or the caller takes it over.
 */
import type { KnownKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import type { ReactNode } from 'react';
import { type StyleProp, type TextInputProps, type TextStyle, View, type ViewStyle } from 'react-native';
import { BoxInput } from './BoxInput';
import { CharactersLeft } from './CharactersLeft';
import { FormLabel } from './FormLabel';
import { type FormHandle, type FormKey, leaveField } from './formHandle';
import { InputBoxStyles } from './InputBoxStyles';
import { InputWrapper } from './InputWrapper';
import { useFieldBorder } from './useFieldBorder';

/**
 * These are handed to the input by name below, so a prop added here has no effect until it is also
 * passed on there.
 */
type PassedOn = Pick<
  TextInputProps,
  | 'placeholder'
  | 'multiline'
  | 'keyboardType'
  | 'autoCapitalize'
  | 'autoFocus'
  | 'maxLength'
  | 'textAlignVertical'
>;

interface FormTextInputProps<Form, Label extends string> extends PassedOn {
  /** Translation key, or the text itself. */
  label?: KnownKey<Label>;
  labelStyle?: StyleProp<TextStyle>;
  formikProps?: FormHandle<Form>;
  formikKey?: FormKey<Form>;
  value?: string;
  /**
   * Replaces the form's own change handler. In a form the callback must therefore store the text
   * itself, or the field's value there stays as it was.
   */
  onChangeText?: (text: string) => void;
  disabled?: boolean;
  /** The error message, where there is no form. */
  fault?: string;
  /** Stands below the field. */
  note?: ReactNode;
  inputStyles?: StyleProp<TextStyle>;
  inputWrapperStyles?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/** Works with a form, and without one by `value` and `onChangeText`. */
export function FormTextInput<Form, Label extends string>(props: FormTextInputProps<Form, Label>) {
  const { label, placeholder, formikProps, formikKey, autoCapitalize = 'none', maxLength } = props;
  const t = useT();
  const { border, highlight, unhighlight } = useFieldBorder();
  const bound = formikProps && formikKey ? { form: formikProps, key: formikKey } : null;
  // An empty `value` counts as none and gives way to the form's text. Null and undefined in the
  // form become '', so that they don't appear as words in the field.
  const text = props.value || (bound ? String(bound.form.values[bound.key] ?? '') : '');

  // Screen readers hear the translated label, or the placeholder if the label is missing or blank.
  // On blur a form field is reported to the form: once it is touched, the frame's own border comes
  // after `border` in the style list and wins. Without a form there is no such border, hence
  // `unhighlight`.
  return (
    <View style={props.style}>
      <FormLabel label={label} labelStyle={props.labelStyle} />
      <InputWrapper
        formikProps={formikProps}
        formikKey={formikKey}
        fault={props.fault}
        customStyles={[border, props.disabled && InputBoxStyles.disabled, props.inputWrapperStyles]}
        note={
          <>
            {/* A code, which has one line, is full when it is right. */}
            {maxLength && props.multiline && !props.disabled && (
              <CharactersLeft text={text} maxLength={maxLength} />
            )}
            {props.note}
          </>
        }
      >
        <BoxInput
          accessibilityLabel={(label && t(label).trim()) || placeholder}
          placeholder={placeholder}
          autoComplete="off"
          autoCapitalize={autoCapitalize}
          multiline={props.multiline}
          keyboardType={props.keyboardType}
          textAlignVertical={props.textAlignVertical}
          maxLength={maxLength}
          autoFocus={props.autoFocus}
          editable={!props.disabled}
          value={text}
          onChangeText={props.onChangeText ?? bound?.form.handleChange(bound.key)}
          onFocus={highlight}
          onBlur={bound ? () => leaveField(bound.form, bound.key) : unhighlight}
          style={[props.disabled && InputBoxStyles.disabledText, props.inputStyles]}
        />
      </InputWrapper>
    </View>
  );
}
