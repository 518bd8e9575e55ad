import { ModalWindow } from 'App/platform/modal';
import { Button } from 'App/ui/buttons/Button';
import { useArrival } from 'App/ui/pages/useArrival';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { COLUMN_WIDTH } from 'App/ui/theme/scale';
import { type ReactNode, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { LinkedText } from './LinkedText';
import { ScrollMoreHint } from './ScrollMoreHint';
import type { PaymentInstruction } from './texts';

const MAX_HEIGHT = 350;

interface PaymentInstructionsModalProps {
  instructions: readonly PaymentInstruction[];
  visible: boolean;
  toggle: () => void;
}

/** How to pay by one bank, card or wallet. A press beside the box does not close it: long texts are held by the edge. */
export function PaymentInstructionsModal({ instructions, visible, toggle }: PaymentInstructionsModalProps) {
  const [isTall, setTall] = useState(false);
  /** Whoever has scrolled these texts once knows that they go on. */
  const [scrolled, setScrolled] = useState<readonly PaymentInstruction[]>();

  return (
    <ModalWindow visible={visible} onClose={toggle} label={instructions[0]?.title} maxWidth={COLUMN_WIDTH}>
      <Box>
        <View style={styles.texts}>
          <ScrollView
            style={styles.list}
            scrollEventThrottle={16}
            onContentSizeChange={(_, height) => setTall(height > MAX_HEIGHT)}
            onScroll={() => setScrolled(instructions)}
          >
            {instructions.map(({ title, content }) => (
              <View key={title} style={styles.entry}>
                <AppText accessibilityRole="header" centered bold title primaryColor>
                  {title}
                </AppText>
                <LinkedText text={content} />
              </View>
            ))}
          </ScrollView>
          {isTall && scrolled !== instructions && <ScrollMoreHint />}
        </View>
        <Button small title="Saya mengerti" onPress={toggle} />
      </Box>
    </ModalWindow>
  );
}

function Box({ children }: { children: ReactNode }) {
  const arrival = useArrival(250);
  return (
    <View style={styles.area}>
      <Animated.View style={[styles.box, { opacity: arrival, transform: [{ scale: arrival }] }]}>
        {children}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  box: {
    width: scale(320),
    padding: Metrics.section,
    gap: Metrics.section,
    borderRadius: 5,
    backgroundColor: Colors.background,
  },
  texts: { flexShrink: 1 },
  list: { flexGrow: 0, maxHeight: MAX_HEIGHT },
  entry: { gap: Metrics.baseMargin, paddingTop: 20 },
});
