/*
 * Shows one payout in full: the car and period of its booking, the lines that make up the amount,
 * then the sum, the status and the account it goes to. Everything is taken from the payout in the
 * route params and nothing is loaded here. `payoutLines` turns the payout into rows, and
 * `PayoutDetailRow` draws these as well as the three fixed ones below them.
 */
import { dayText } from 'App/base/time';
import type { KnownKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { BookingIdRow } from 'App/domain/payment/BookingIdRow';
import type { PayoutDetailsParams } from 'App/domain/payment/params';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import type { Payout } from 'App/services/records';
import { Divider } from 'App/ui/lists/Divider';
import { AppText } from 'App/ui/text/AppText';
import { formatPrice } from 'App/ui/text/formatPrice';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PayoutCar, payoutColour } from './payouts/PayoutCar';
import { payoutLines } from './payouts/payoutLines';

/** "12 Mar 2022 - 14 Mar 2022" */
const formatPeriod = ({ requestStartAt, requestEndAt }: NonNullable<Payout['booking']>) =>
  requestStartAt && requestEndAt ? `${dayText(requestStartAt)} - ${dayText(requestEndAt)}` : undefined;

export default function PayoutDetailsScreen({ route }: ScreenProps<PayoutDetailsParams>) {
  // A snapshot from the moment the screen was opened: a status that changes later does not reach
  // it.
  const { item } = route.params;
  // Both `booking` and `payoutAccount` may be missing. The period and the account texts are then
  // undefined, and the rest of the page is still drawn.
  const { booking, payoutAccount, status } = item;
  const t = useT();
  // The computed lines use `left` as their React key, so `payoutLines` has to give each line a
  // different one.
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <View style={styles.block}>
        <PayoutCar booking={booking} period={booking && formatPeriod(booking)} />
      </View>
      <BookingIdRow refNo={booking?.refNo ?? ''} />
      <View style={styles.block}>
        <AppText tKey="payout_detail_title" accessibilityRole="header" bold dark style={styles.heading} />
        {payoutLines(item, t).map((line) => (
          <PayoutDetailRow key={line.left} {...line} />
        ))}
        <Divider />
        <PayoutDetailRow bold left="you_earn" right={formatPrice(item.amount, item.currency)} />
        <Divider />
        <PayoutDetailRow bold left="payout_status" right={status} rightColor={payoutColour(status)} />
        <Divider />
        <PayoutDetailRow
          bold
          left="paid_to"
          right={payoutAccount?.accountNumber}
          rightNote={payoutAccount?.bank}
        />
      </View>
    </ScrollView>
  );
}

interface PayoutDetailRowProps<Left extends string> {
  /** Translation keys, or the texts themselves. */
  left: KnownKey<Left>;
  leftNote?: string;
  right?: string;
  rightNote?: string;
  /**
   * Replaces the dark shade that a bold value has otherwise.
   */
  rightColor?: string;
  bold?: boolean;
}

/**
 * Draws a label at the left and a value at the right, each with an optional note below. `bold`
 * also darkens both, except a value with its own colour: the status row passes one and so is not
 * dark, while the sum passes none and is.
 */
function PayoutDetailRow<Left extends string>(props: PayoutDetailRowProps<Left>) {
  const { left, leftNote, right, rightNote, rightColor, bold } = props;
  return (
    <View style={styles.row}>
      <View style={styles.left}>
        <AppText tKey={left} bold={bold} dark={bold} />
        {leftNote && (
          <AppText caption lighter>
            {leftNote}
          </AppText>
        )}
      </View>
      <View style={styles.right}>
        <AppText
          tKey={right}
          bold={bold}
          dark={bold && !rightColor}
          color={rightColor}
          alignRight
          style={styles.value}
        />
        {rightNote && <AppText alignRight>{rightNote}</AppText>}
      </View>
    </View>
  );
}

/**
 * Both sides may shrink, so a long label and a long value share the width instead of pushing each
 * other out. `value` capitalizes for display only: a status `paid` is shown as `Paid`, and the
 * payout keeps its spelling. The notes are left as they come.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  content: { paddingBottom: Metrics.doubleSection },
  block: { padding: Metrics.section },
  heading: { marginBottom: Metrics.halfSection },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: Metrics.section,
    paddingVertical: Metrics.halfSection,
  },
  left: { flexShrink: 1, gap: 2 },
  right: { flexShrink: 1, alignItems: 'flex-end', gap: 2 },
  value: { textTransform: 'capitalize' },
});
