/*
 * Shows the ways to pay as a radio group and turns a press into a change of the chosen type,
 * sometimes with a page to open or a balance to load. The choice itself lives in `paying`, which
 * the caller passes in, so a press shows only once that has changed. Each render works out the
 * wallet and card subtitles first, then a look for each option, and ends with an alert where a
 * method is missing.
 */
import type { TextKey } from 'App/base/translations/en';
import { type Translate, useT } from 'App/base/translations/Translator';
import { openRoute } from 'App/navigation/openRoute';
import { OptionCard } from 'App/ui/forms/OptionCard';
import { RadioGroup } from 'App/ui/forms/RadioGroup';
import { ErrorAlert } from 'App/ui/pages/Alerts';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import type { ComponentProps } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { PAYMENT_TYPE, type PaymentType } from '../paymentTypes';
import { isShort, type Means, methodOf, primaryOf } from './paymentMeans';
import type { Paying } from './usePaymentChoice';

const TITLES: Partial<Record<PaymentType, TextKey>> = {
  [PAYMENT_TYPE.WALLET]: 'Wallet',
  [PAYMENT_TYPE.CREDIT_CARD]: 'credit_or_debit',
  [PAYMENT_TYPE.E_WALLET]: 'ewallet_title',
  [PAYMENT_TYPE.VIRTUAL_ACCOUNT]: 'checkout_internet_banking',
};

function describeWallet({ means, wallet, needsCard }: Paying, t: Translate): string {
  const { balance } = means;
  // A balance that hasn't loaded doesn't count as short, so the first part is then `false` and
  // gets filtered out. With a total of 80 and a balance of 50 both parts show: the shortage, then
  // `RM 50.00`.
  const parts = [
    isShort(means) && t('checkout_insufficient'),
    balance === undefined
      ? t(wallet.hasFailed ? 'checkout_balance_unknown' : 'loading_label')
      : t('checkout_balance', { value: `RM ${balance.toFixed(2)}` }),
  ];
  const line = parts.filter(Boolean).join(' ');
  return needsCard ? `${line}\n${t('checkout_no_card')}` : line;
}

const MASKED = 'xxxx xxxx xxxx ';

function describeCard({ means: { type, methods }, hasListFailed }: Paying): string | undefined {
  const primary = primaryOf(methods);
  // After a failed load an empty list doesn't prove that there is no card, hence "choose" rather
  // than "add".
  if (!primary) return hasListFailed ? 'checkout_choose_card' : 'checkout_add_card';
  if (type === PAYMENT_TYPE.WALLET) return MASKED;
  if (type !== PAYMENT_TYPE.CREDIT_CARD) return undefined;
  const { last4 } = primary.metadata ?? {};
  return last4 ? MASKED + last4 : 'checkout_choose_card';
}

type Look = Pick<ComponentProps<typeof OptionCard>, 'customIcon' | 'customIconColor' | 'customStyles'>;

function lookOf(choice: PaymentType, means: Means): Look {
  if (choice !== means.type) return {};
  // With no primary method, or one that isn't a card, the chosen option stays unmarked: there is
  // nothing to pay from yet.
  if (choice === PAYMENT_TYPE.CREDIT_CARD && !methodOf(means)) return {};
  return choice === PAYMENT_TYPE.WALLET && isShort(means) ? LOOKS.short : LOOKS.chosen;
}

interface PaymentChoiceProps {
  paying: Paying;
  onLayout?: (event: LayoutChangeEvent) => void;
}

/** Asks how somebody wants to pay. `usePaymentChoice` holds the answer. */
export function PaymentChoice({ paying, onLayout }: PaymentChoiceProps) {
  const t = useT();
  const { choices, means, wallet, needsCard, setType, isMethodMissing, setMethodMissing } = paying;
  const lines: Partial<Record<PaymentType, string>> = {
    [PAYMENT_TYPE.WALLET]: describeWallet(paying, t),
    [PAYMENT_TYPE.CREDIT_CARD]: describeCard(paying),
  };
  const choose = (choice: PaymentType) => {
    setType(choice);
    setMethodMissing(false);
    if (choice === PAYMENT_TYPE.CREDIT_CARD) {
      openRoute('PaymentOptionsScreen', { checkout: true, external: true });
    }
    // `isMethodMissing` still has its value from before this press, despite the reset above. A
    // press on the wallet that clears the alert therefore stops here, and a later one loads the
    // balance or opens the wallet.
    if (choice !== PAYMENT_TYPE.WALLET || isMethodMissing) return;
    // A total equal to the balance isn't short: 50 against 50 opens nothing.
    if (means.balance === undefined) void wallet.load();
    else if (isShort(means)) openRoute('wallet');
  };
  return (
    <View style={styles.part} onLayout={onLayout}>
      <AppText tKey="checkout_select_payment" accessibilityRole="header" caption bold />
      <RadioGroup
        choosesByArrowKeys={false}
        accessibilityLabel={t('checkout_select_payment')}
        style={styles.choices}
      >
        {choices.map((choice) => (
          <OptionCard
            key={choice}
            title={TITLES[choice]}
            subtitle={lines[choice]}
            selected={choice === means.type}
            onPress={() => choose(choice)}
            {...lookOf(choice, means)}
          />
        ))}
      </RadioGroup>
      {(isMethodMissing || (means.type === PAYMENT_TYPE.WALLET && needsCard)) && (
        <ErrorAlert section="checkout_method_missing" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ part: { gap: 12 }, choices: { gap: 12 } });

/**
 * Read only during rendering, when the module has already been evaluated, so it can stand below
 * `lookOf`.
 */
const LOOKS = {
  chosen: {
    customIcon: Images.tick,
    customIconColor: Colors.green,
    customStyles: { borderColor: Colors.green },
  },
  short: {
    customIcon: Images.warningIconWhite,
    customIconColor: Colors.pending,
    customStyles: { borderColor: Colors.pending, backgroundColor: Colors.highlightWarning },
  },
} satisfies Record<string, Look>;
