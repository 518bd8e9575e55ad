import { AuthFormStyles } from 'App/ui/formStyles';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Room between the field that is typed in and the keyboard. */
const KEYBOARD_GAP = 50;

interface FormPageProps {
  /** Stays at the bottom of the screen as long as there is room. */
  button: ReactNode;
  children: ReactNode;
}

export function FormPage({ button, children }: FormPageProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={top + Metrics.header + KEYBOARD_GAP}
      style={styles.page}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <View style={[AuthFormStyles.container, { paddingBottom: bottom }]}>
          {children}
          <View style={AuthFormStyles.bottomButton}>{button}</View>
        </View>
      </ScrollView>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  content: { flexGrow: 1 },
});
