/*
 * Offers the ways in which a refund can be paid as a group of radio buttons. The choice lives in
 * the parent: `value` marks the chosen option, and a tap reports the new way through `onChange`.
 * The payment option changes with the original method, showing the payout account after a bank
 * transfer and the card otherwise. The wallet option has a separate button beside it that opens
 * the explanation.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { cardPicture } from 'App/domain/payment/cardPictures';
import { useLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import { Tappable } from 'App/ui/buttons/Tappable';
import { RadioGroup } from 'App/ui/forms/RadioGroup';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RefundMethodParams } from '../params';
import { isTransfer, type RefundWay } from './useRefund';

interface RefundOptionsProps {
  /**
   * Decides only which options appear. Their order is fixed in the markup, the wallet first.
   */
  ways: readonly RefundWay[];
  /**
   * Should be one of `ways`; otherwise no visible option is marked as chosen.
   */
  value: RefundWay;
  onChange: (way: RefundWay) => void;
  /** What the guest paid with. */
  method: RefundMethodParams['data'];
  openInfo: () => void;
}

export function RefundOptions({ ways, value, onChange, method, openInfo }: RefundOptionsProps) {
  const t = useT();
  // What was paid by bank transfer doesn't go back to the account that it came from.
  const toAccount = isTransfer(method);
  // Gives the props that both options derive in the same way. With `value` "wallet", the wallet
  // gets `isChosen` true and the payment false.
  const optionOf = (way: RefundWay) => ({ way, isChosen: way === value, onPress: () => onChange(way) });
  return (
    <RadioGroup>
      {ways.includes('wallet') && (
        <View style={styles.row}>
          <Option {...optionOf('wallet')} title="refund_wallet">
            <AppText tKey="refund_wallet_note" caption />
          </Option>
          <Tappable reach={12} accessibilityLabel={t('refund_info_title')} onPress={openInfo}>
            <PictureView picture={Images.questionMarkIcon} />
          </Tappable>
        </View>
      )}
      {ways.includes('payment') && (
        <View style={styles.row}>
          <Option {...optionOf('payment')} title={toAccount ? 'payout_account' : 'refund_payment'}>
            {toAccount ? <PayoutAccountBox /> : <PaidWith method={method} />}
          </Option>
        </View>
      )}
    </RadioGroup>
  );
}

interface OptionProps {
  /**
   * Also part of a translation key: "wallet" reads `refund_wallet_when`, so a new way needs a text
   * of that form.
   */
  way: RefundWay;
  title: TextKey;
  isChosen: boolean;
  onPress: () => void;
  children: ReactNode;
}

/**
 * The children lie inside the touch target, so a tap on the card or the account chooses the option
 * as well. The role and `aria-checked` tell a screen reader what the picture shows to the eye.
 */
const Option = ({ way, title, isChosen, onPress, children }: OptionProps) => (
  <Tappable accessibilityRole="radio" aria-checked={isChosen} onPress={onPress} style={styles.option}>
    <PictureView picture={isChosen ? Images.radioSelectedPrimary : Images.radioDefault} />
    <View style={styles.texts}>
      <AppText tKey={title} bold dark />
      <AppText tKey={`refund_${way}_when`} caption italic />
      {children}
    </View>
  </Tappable>
);

function PaidWith({ method }: { method: RefundMethodParams['data'] }) {
  // The fallback to an empty object covers a missing method as well as one without metadata;
  // `last4` is then undefined and nothing is drawn. With "4242" the line reads "*** *** *** 4242".
  const { brand, last4 } = method?.metadata ?? {};
  // An e-wallet has no card to show.
  if (!last4) return null;
  return (
    <>
      <AppText tKey="refund_payment_note" caption />
      <View style={styles.card}>
        <PictureView picture={cardPicture(brand)} size={32} />
        <AppText>{`*** *** *** ${last4}`}</AppText>
      </View>
    </>
  );
}

/**
 * A component of its own so that its hook runs only when the box is mounted, which happens after a
 * bank transfer alone.
 */
function PayoutAccountBox() {
  const { data: account } = useLoaded(api.getPayout);
  // Without account data the box is left out, but the option around it stays and can still be
  // chosen.
  if (!account) return null;
  return (
    <View style={styles.card}>
      <AppText>{`${account.bank} ${account.accountNumber}`}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.section,
    paddingVertical: Metrics.section,
    borderBottomWidth: 1,
    borderBottomColor: Colors.lightGrey,
  },
  option: { flex: 1, flexDirection: 'row', gap: Metrics.section },
  texts: { flex: 1, gap: 4 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 12,
    marginTop: 4,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: Colors.lightGreyDark,
    borderRadius: 8,
  },
});
