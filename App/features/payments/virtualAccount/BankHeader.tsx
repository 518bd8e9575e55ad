/*
 * Draws the strip with the guest's bank and, where there is something to explain, a link to the
 * payment instructions. `BankHeader` holds the one piece of state, whether the instructions are
 * open, and hands it to one of two windows: general texts for a transfer between banks, or the
 * bank's own steps in `HowToPaySheet`. Both windows close by calling back into that state.
 * `BankTitle` serves the strip and the sheet alike.
 */
import { useT } from 'App/base/translations/Translator';
import { Tappable } from 'App/ui/buttons/Tappable';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { BottomModal } from 'App/ui/windows/BottomModal';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { type Bank, bankName } from '../banks/BankTable';
import { bankLogo } from '../banks/bankLogo';
import { useStepTexts } from '../banks/steps';
import { PaymentInstructionsModal } from '../instructions/PaymentInstructionsModal';
import { PAYMENT_INSTRUCTIONS } from '../instructions/texts';

interface BankHeaderProps {
  /** The guest's. */
  bank: Bank;
  /** The account to pay into is at another bank, which the instructions name. */
  isCrossBanking?: boolean;
}

/**
 * The link needs either the bank's own instructions or a cross-bank transfer. With neither,
 * nothing can set `isExplaining`, so the sheet stays mounted but hidden.
 */
export function BankHeader({ bank, isCrossBanking }: BankHeaderProps) {
  const [isExplaining, setExplaining] = useState(false);
  return (
    <View style={styles.row}>
      <BankTitle bank={bank} white />
      {(bank.virtual_account_instructions || isCrossBanking) && (
        <Tappable reach={12} onPress={() => setExplaining(true)}>
          <AppText tKey="how_to_pay" white underline />
        </Tappable>
      )}
      {isCrossBanking ? (
        // Unlike the steps in `HowToPaySheet`, these texts name the bank at which the account is.
        <PaymentInstructionsModal
          instructions={PAYMENT_INSTRUCTIONS.internet_banking.OTHERS}
          visible={isExplaining}
          toggle={() => setExplaining(false)}
        />
      ) : (
        <HowToPaySheet bank={bank} visible={isExplaining} hide={() => setExplaining(false)} />
      )}
    </View>
  );
}

/**
 * `white` is for the coloured strip; the sheet leaves it out and gets dark text. The logo's tile
 * keeps its own light background in both places.
 */
function BankTitle({ bank, white }: { bank: Bank; white?: boolean }) {
  const t = useT();
  return (
    <View style={styles.title}>
      <View style={styles.tile}>
        <PictureView picture={bankLogo(bank.code)} size={36} />
      </View>
      <View style={styles.texts}>
        <AppText subheader bold dark white={white}>
          {bankName(bank, t)}
        </AppText>
        <AppText tKey="internet_banking" white={white} />
      </View>
    </View>
  );
}

interface HowToPaySheetProps {
  bank: Bank;
  visible: boolean;
  /**
   * Called by the header's arrow and by the modal itself. It must lead to `visible` becoming
   * false, as the sheet keeps no state of its own.
   */
  hide: () => void;
}

function HowToPaySheet({ bank, visible, hide }: HowToPaySheetProps) {
  const t = useT();
  // Runs while the sheet is hidden too, because hooks must be called on every render, so it also
  // receives the value of a bank that has no instructions.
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
 * Width of a step's dot, from which the layout below is worked out. Text starts at 12 + 16 = 28.
 * The line is 2 wide and starts at 12 / 2 - 1 = 5, so it covers 5 to 7 and is centred under the
 * dot.
 */
const DOT = 12;

/**
 * The line runs from 4 + 12 = 16, the lower edge of its dot, to 4 below its own step, which is
 * where the next step's dot begins. The `top` of the dot and the `bottom` of the line must
 * therefore change together, or a gap appears. The last step draws no line.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: Metrics.section,
    paddingTop: 0,
    backgroundColor: Colors.primary,
  },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  tile: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Metrics.borderRadius,
    backgroundColor: Colors.snow,
  },
  texts: { flex: 1, gap: 2 },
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
