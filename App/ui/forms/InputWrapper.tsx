import { type ReactNode, useId } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '../theme/Colors';
import { Metrics } from '../theme/Metrics';
import { FaultContext, FaultText } from './BoxInput';
import { errorOf, type FormHandle, type FormKey } from './formHandle';
import { InputBoxStyles } from './InputBoxStyles';

interface InputWrapperProps<Form> {
  formikProps?: Pick<FormHandle<Form>, 'errors' | 'touched'>;
  formikKey?: FormKey<Form>;
  customStyles?: StyleProp<ViewStyle>;
  /** The error message, for a field without a form. */
  fault?: string;
  /** Stands below the frame. */
  note?: ReactNode;
  children?: ReactNode;
}

/** The frame of a field. Once somebody has left the field with an error in it, it is red, with the message below. */
export function InputWrapper<Form>(props: InputWrapperProps<Form>) {
  const { formikProps, formikKey, customStyles, note, children } = props;
  const id = useId();
  const touched = Boolean(formikProps && formikKey && formikProps.touched[formikKey]);
  const message = props.fault || (touched && formikProps && formikKey && errorOf(formikProps, formikKey));
  const fault = message ? { id, message } : null;
  return (
    <View style={styles.block}>
      <View
        style={[
          InputBoxStyles.wrapper,
          styles.frame,
          customStyles,
          touched && styles.touched,
          fault && styles.wrong,
        ]}
      >
        <FaultContext.Provider value={fault}>{children}</FaultContext.Provider>
      </View>
      {fault && <FaultText {...fault} />}
      {note}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginBottom: Metrics.baseMargin },
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: Metrics.baseMargin,
  },
  touched: { borderColor: Colors.lightGreyLight, borderWidth: 1 },
  wrong: { borderColor: 'red', borderWidth: 2 },
});
