/*
 * Shows a bank's payment steps in a sheet from the bottom, as a vertical trail of dots joined by
 * lines. The parent decides when it is visible; the sheet only asks to be closed, through its
 * header arrow or the modal.
 */
import { useT } from 'App/base/translations/Translator';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { BottomModal } from 'App/ui/windows/BottomModal';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Bank } from '../banks/BankTable';
import { useStepTexts } from '../banks/steps';
import { BankTitle } from './BankTitle';

interface HowToPaySheetProps {
  bank: Bank;
  visible: boolean;
  hide: () => void;
}

export function HowToPaySheet({ bank, visible, hide }: HowToPaySheetProps) {
  const t = useT();
  // The texts double as React keys below, so the steps of one bank need to differ from each other.
  const steps = useStepTexts(bank.virtual_account_instructions);
  return (
    <BottomModal visible={visible} hideModal={hide} height="70%" accessibilityLabel={t('how_to_pay')}>
      <HeaderBar leftIcon={Images.leftArrow} leftAction={hide} title="how_to_pay" />
      <ScrollView contentContainerStyle={styles.content}>
        <BankTitle bank={bank} />
        <View style={styles.steps}>
          {steps.map((step, place) => (
            <View key={step} style={styles.step}>
              <View style={styles.dot} />
              {place < steps.length - 1 && <View style={styles.line} />}
              <AppText bold dark lh={20} style={styles.text}>
                {step}
              </AppText>
            </View>
          ))}
        </View>
      </ScrollView>
    </BottomModal>
  );
}

/**
 * Sets the indent of the text, 12 + 16 = 28, as well as the size of the dot and the place of the
 * line.
 */
const DOT = 12;

/**
 * Dot and line are positioned absolutely within their step, so they take no room and the line
 * stretches with the height of the text. Its `bottom` of -4 bridges the 4 above the next dot.
 */
const styles = StyleSheet.create({
  content: { padding: Metrics.section, gap: Metrics.section },
  steps: { marginLeft: Metrics.halfSection },
  step: { paddingLeft: DOT + 16, paddingBottom: Metrics.space },
  dot: {
    position: 'absolute',
    top: 4,
    left: 0,
    width: DOT,
    height: DOT,
    borderRadius: DOT / 2,
    backgroundColor: Colors.primary,
  },
  line: {
    position: 'absolute',
    top: 4 + DOT,
    bottom: -4,
    left: DOT / 2 - 1,
    width: 2,
    backgroundColor: Colors.primary,
  },
  text: { flexShrink: 1 },
});
