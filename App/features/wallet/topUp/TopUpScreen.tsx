/*
 * Lets the member type a sum, see the card to be charged, and confirm the top-up in a dialog.
 * Balance, limits and payment methods are read separately, and the page is usable before all of
 * them are there. On each render the typed text is stripped of commas and checked against the
 * limits, and that one result steers the field, the hint and the button. The button only opens the
 * dialog; confirming there sends the card's id and the sum through `useTopUp`.
 */
import { useT } from 'App/base/translations/Translator';
import { POLL_INTERVAL, useKeepFresh } from 'App/requests/useKeepFresh';
import type { TopUpLimits, WalletBalance } from 'App/services/records';
import { scale } from 'App/ui/theme/scale';
import { useEffect, useState } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { useRead } from '../api/useRead';
import { BackNavigate } from '../components/BackNavigate';
import { NotLoaded } from '../components/NotLoaded';
import { PayMethodCardPlaceholder } from '../components/Placeholders';
import { ReviewDialog } from '../components/ReviewDialog';
import { WalletPage } from '../components/WalletPage';
import { WalletText } from '../components/WalletText';
import { WideButton } from '../components/WideButton';
import { useHasHostLook, useWallet } from '../config';
import { palette } from '../theme';
import { AmountBox } from './AmountBox';
import { CardList, PrimaryCardBox } from './CardChoice';
import { cardName, chargedCard, checkAmount, type Typed, withoutCommas } from './rules';
import { usePaymentMethods } from './usePaymentMethods';
import { useTopUp } from './useTopUp';

/** The service decides the currency, so its symbol comes with the balance. */
function useBalanceAndLimits() {
  const balance = useRead((api) => api.getBalance());
  const limits = useRead((api) => api.getTrransactionsLimit());
  // Both reads start together, once, when the page is mounted. Neither waits for the other, so the
  // limits can arrive while the balance is still missing.
  useEffect(() => {
    void balance.load();
    void limits.load();
  }, []);
  // As long as either answer is missing, `every` is the polling interval; once both are there it
  // is false. This matters for the limits, because `checkAmount` lets any positive sum pass
  // without them.
  const isKnown = balance.data && limits.data;
  useKeepFresh(() => Promise.all([balance.refresh(), limits.refresh()]), {
    every: !isKnown && POLL_INTERVAL,
  });
  return { balance: balance.data, limits: limits.data };
}

export function TopUpScreen() {
  const { fontColors } = useWallet();
  const { balance, limits } = useBalanceAndLimits();
  const paying = usePaymentMethods();
  // Keeps the raw text, so the field shows commas as they were typed. `hasBegun` is not set back
  // when the field is emptied, and an emptied field therefore counts as below the minimum.
  const [typed, setTyped] = useState<Typed>({ text: '', hasBegun: false });
  const [isReviewed, setReviewed] = useState(false);
  const closeReview = () => setReviewed(false);
  // `closeReview` is handed over so that the dialog closes when the card was charged or may have
  // been. After a refusal it stays open.
  const { isSending, submit } = useTopUp(closeReview);
  const card = chargedCard(paying.methods);
  // The same string is checked, shown in the dialog and sent, so the member confirms exactly what
  // is charged. With limits of 10 and 500, "1,000" becomes "1000", is "over", and disables the
  // button.
  const amount = withoutCommas(typed.text);
  const check = checkAmount({ ...typed, text: amount }, limits);
  // A good sum without a card is neither ready nor wrong: the field stays "open", the button is
  // disabled, and a message asks for a method once the list is shown.
  const isReady = check === 'good' && card !== undefined;
  const isWrong = check === 'below' || check === 'over';
  // Empty until the balance is there. It is for display only and does not hold the button back.
  const symbol = balance?.currency?.symbol ?? '';

  return (
    <WalletPage>
      <BackNavigate text="wallet_top_up_title" />
      <KeyboardAvoidingView behavior="padding" style={styles.area}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <WalletText tKey="wallet_enter_amount" preset="SBbody1" color={fontColors.primary} />
          <AmountBox
            typed={typed}
            symbol={symbol}
            state={isWrong ? 'wrong' : isReady ? 'ready' : 'open'}
            onChange={(text) => setTyped({ text, hasBegun: true })}
          />
          <AmountHint check={check} symbol={symbol} balance={balance} limits={limits} />
          {typed.hasBegun && paying.view === 'shown' && !card && (
            <WalletText
              tKey="wallet_no_method"
              accessibilityRole="alert"
              preset="body2"
              color={palette.danger}
            />
          )}
          <WalletText
            tKey="wallet_select_method"
            preset="SBbody1"
            color={fontColors.primary}
            style={styles.heading}
          />
          <Methods {...paying} />
        </ScrollView>
        <WideButton text="wallet_continue" disabled={!isReady} onPress={() => setReviewed(true)} />
      </KeyboardAvoidingView>
      {card && (
        <ReviewDialog
          isModalVisible={isReviewed}
          toggleModal={closeReview}
          amount={amount}
          currency={symbol}
          paymentType={cardName(card)}
          loading={isSending}
          confirm={() => submit(card.id, amount)}
        />
      )}
    </WalletPage>
  );
}

interface AmountHintProps {
  /**
   * Taken from the rule itself, so a new outcome there shows up here as a type.
   */
  check: ReturnType<typeof checkAmount>;
  symbol: string;
  balance: WalletBalance | null;
  limits: TopUpLimits | null;
}

/** What is wrong with the sum or, if nothing is, what the wallet holds. */
function AmountHint({ check, symbol, balance, limits }: AmountHintProps) {
  const { fontColors } = useWallet();
  const t = useT();
  const isWrong = check === 'below' || check === 'over';
  // "below" and "over" are returned only when limits exist, so `?.` never puts "undefined" into
  // these texts. The maximum gets two decimals, 500 becoming "500.00", while the minimum is shown
  // as it comes. Without a balance the hint is null.
  const hint = () => {
    if (check === 'below') return t('wallet_minimum', { value: `${symbol}${limits?.min}` });
    if (check === 'over') return t('wallet_maximum', { value: `${symbol}${limits?.dailyLimit.toFixed(2)}` });
    return balance && t('wallet_current_balance', { value: `${symbol} ${balance.walletBalance.toFixed(2)}` });
  };
  // The view stays mounted with a minimum height, so the content below does not jump when the hint
  // appears, and a screen reader can announce a changed text.
  return (
    <View accessibilityLiveRegion="polite" style={styles.hint}>
      <WalletText preset="body2" color={isWrong ? palette.danger : fontColors.lighter}>
        {hint()}
      </WalletText>
    </View>
  );
}

/**
 * "waiting" is asked first, or a list that is still loading would look like one that failed. An
 * empty list is not null: a member without cards gets the box or list with its way to add one, not
 * the retry.
 */
function Methods({ methods, view, load, ...actions }: ReturnType<typeof usePaymentMethods>) {
  const isHostLook = useHasHostLook();
  if (view === 'waiting') return <PayMethodCardPlaceholder />;
  if (!methods) return <NotLoaded onRetry={load} />;
  return isHostLook ? (
    <PrimaryCardBox methods={methods} manageCards={actions.manageCards} />
  ) : (
    <CardList methods={methods} {...actions} />
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, paddingBottom: scale(16) },
  content: { flexGrow: 1, paddingHorizontal: scale(20), paddingBottom: scale(20) },
  hint: { minHeight: scale(16), marginTop: scale(8) },
  heading: { marginTop: scale(24), marginBottom: scale(12) },
});
