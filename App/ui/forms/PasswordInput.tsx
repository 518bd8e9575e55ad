/*
 * Draws a password field of a form with a button that shows or hides the text. The password itself
 * lives in the form; only the choice between hidden and shown is kept here. Typing goes to the
 * form's change handler and leaving the field to `leaveField`, while `InputWrapper` reads the
 * errors from the same form.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { useState } from 'react';
import { View } from 'react-native';
import { Tappable } from '../buttons/Tappable';
import { PictureView } from '../photos/Picture';
import { Images } from '../theme/images';
import { BoxInput } from './BoxInput';
import { FormLabel } from './FormLabel';
import { type FormHandle, type FormKey, leaveField } from './formHandle';
import { InputWrapper } from './InputWrapper';
import { useFieldBorder } from './useFieldBorder';

interface PasswordInputProps<Form> {
  label?: TextKey;
  placeholder?: string;
  formikProps: FormHandle<Form>;
  formikKey: FormKey<Form>;
}

export function PasswordInput<Form>(props: PasswordInputProps<Form>) {
  const { label, placeholder, formikProps, formikKey } = props;
  const t = useT();
  // Starts hidden each time the field is mounted, as the choice is not stored elsewhere.
  const [secureTextEntry, setSecureTextEntry] = useState(true);
  // `unhighlight` is not needed: once the field is touched, the frame's own border lies over this
  // one.
  const { border, highlight } = useFieldBorder();
  // The button's label names what a press will do, while its icon shows the present state: with
  // hidden text it is a closed eye and the "show" label. Label and icon must therefore both follow
  // `secureTextEntry`.
  return (
    <View>
      <FormLabel label={label} />
      <InputWrapper
        formikProps={formikProps}
        formikKey={formikKey}
        customStyles={[border, { paddingRight: 10 }]}
      >
        <BoxInput
          accessibilityLabel={label ? t(label) : placeholder}
          placeholder={placeholder}
          secureTextEntry={secureTextEntry}
          autoCapitalize="none"
          autoComplete="off"
          value={String(formikProps.values[formikKey] ?? '')}
          onChangeText={formikProps.handleChange(formikKey)}
          onFocus={highlight}
          onBlur={() => leaveField(formikProps, formikKey)}
        />
        <Tappable
          reach={30}
          onPress={() => setSecureTextEntry((hidden) => !hidden)}
          accessibilityLabel={t(secureTextEntry ? 'show_password_label' : 'hide_password_label')}
        >
          <PictureView picture={secureTextEntry ? Images.eyeClose : Images.eyeOpen} />
        </Tappable>
      </InputWrapper>
    </View>
  );
}
