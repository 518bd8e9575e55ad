/*
 * Puts any content into a centred modal, as scrolling text above one small button that closes it.
 * The caller owns the visible state and changes it in hide.
 */
import { Button } from 'App/ui/buttons/Button';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { BottomModal } from 'App/ui/windows/BottomModal';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

interface ExplanationSheetProps {
  visible: boolean;
  hide: () => void;
  children: ReactNode;
}

/** Explains a choice that there is only in Indonesia. */
export const ExplanationSheet = ({ visible, hide, children }: ExplanationSheetProps) => (
  <BottomModal visible={visible} hideModal={hide} centered contentStyle={styles.sheet}>
    <ScrollView style={styles.text}>{children}</ScrollView>
    <Button small title="understood_btn" onPress={hide} />
  </BottomModal>
);

/**
 * Without growing, the scroll view is only as tall as its text. Above a height of 400 the text
 * scrolls, and the button keeps its place below.
 */
const styles = StyleSheet.create({
  sheet: { width: scale(320), alignSelf: 'center', gap: Metrics.section, padding: Metrics.section },
  text: { flexGrow: 0, maxHeight: 400 },
});
