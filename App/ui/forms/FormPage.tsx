import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors } from '../theme/Colors';
import { Metrics } from '../theme/Metrics';
import { FormScope, type SentForm } from './FormScope';
import { AuthFormStyles } from './formStyles';

/** Room between the field that is typed in and the keyboard. */
const KEYBOARD_GAP = 50;

interface FormPageProps {
  /** Rests while it is being sent, and is sent by the Enter key too. */
  form?: SentForm;
  /** Stays at the bottom of the screen as long as there is room. */
  button: ReactNode;
  children: ReactNode;
}

export function FormPage({ form, button, children }: FormPageProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={top + Metrics.header + KEYBOARD_GAP}
      style={styles.page}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <View style={[AuthFormStyles.container, { paddingBottom: bottom }]}>
          <FormScope form={form}>
            {children}
            <View style={AuthFormStyles.bottomButton}>{button}</View>
          </FormScope>
        </View>
      </ScrollView>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  content: { flexGrow: 1 },
});
