import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/Fonts';
import { Metrics } from '../theme/Metrics';
import { FormScope, type SentForm } from './FormScope';

/** Room between the field that is typed in and the keyboard. */
const KEYBOARD_GAP = 50;

interface FormPageProps {
  /** Can't be changed while it is being sent. The Enter key sends it, too. */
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

export const AuthFormStyles = StyleSheet.create({
  // Only growing: with `flex: 1` the button would lie over the last fields of a form that is longer than the screen.
  container: { flexGrow: 1, marginHorizontal: Metrics.doubleSection, marginBottom: Metrics.section },
  bottomButton: { flexGrow: 1, justifyContent: 'flex-end' },
  dotWrapper: { flexDirection: 'row', marginTop: Metrics.section, marginBottom: Metrics.doubleSection },
});

export const ForgotPasswordLinkStyles = StyleSheet.create({
  forgetPassword: { ...Fonts.style.normal, color: Colors.primary },
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  content: { flexGrow: 1 },
});
