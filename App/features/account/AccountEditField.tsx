/*
 * Shows one of three account forms on a page of its own, chosen by the `key` in the route's
 * parameters.
 */
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { Colors } from 'App/ui/theme/Colors';
import { StyleSheet, View } from 'react-native';
import { ChangePasswordForm, FirstPasswordForm } from './PasswordForms';
import { PhoneForm } from './PhoneForm';

/**
 * EditFieldParams takes its keys from this map, so a form added here can be opened without
 * changing the type.
 */
const FORMS = {
  mobileNumber: PhoneForm,
  password: ChangePasswordForm,
  'dodi-password-change': FirstPasswordForm,
};

export interface EditFieldParams {
  key: keyof typeof FORMS;
}

export default function AccountEditField({ route }: ScreenProps<EditFieldParams>) {
  // The capital letter matters: JSX takes lowercase names for built-in tags.
  const Form = FORMS[route.params.key];
  return (
    <View style={styles.page}>
      <Form />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.background } });
