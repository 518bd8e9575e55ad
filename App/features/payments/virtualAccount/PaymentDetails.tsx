/*
 * Shows what a guest needs to pay by virtual account: the account number, the amount, the time
 * left and the booking it is for. `PaymentDetails` takes all of it from one payment intent and
 * leaves out the deadline or the booking when the intent lacks it. `Deadline` works out the time
 * limit on the device from the moment of creation. `AccountNumber` is the only part that acts, by
 * copying the number.
 */
import { local } from 'App/base/time';
import { useT } from 'App/base/translations/Translator';
import { copyText } from 'App/platform/sharing';
import type { Booking, PaymentIntent } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { ErrorAlert } from 'App/ui/pages/Alerts';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Countdown } from 'App/ui/text/Countdown';
import { formatPrice } from 'App/ui/text/formatPrice';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * Three hours, counted from the intent's `createdAt`. The intent's own fields aren't asked for a
 * deadline, so this has to agree with the time the service really allows.
 */
const MINUTES_TO_PAY = 180;

const formatMoment = (instant: string) => local(instant).format('DD MMM YYYY, HH:mma');

export function PaymentDetails({ intent }: { intent: PaymentIntent }) {
  // A missing payment method or missing metadata becomes an empty object, so the rest of the page
  // still renders, with an empty account number.
  const { accountNumber = '', isCrossBanking } = intent.paymentMethod?.metadata ?? {};
  return (
    <View style={styles.details}>
      <AccountNumber accountNumber={accountNumber} isCrossBanking={isCrossBanking} />
      <View style={styles.row}>
        <AppText tKey="virtual_account_total_payable" />
        <AppText title bold color={Colors.green}>
          {formatPrice(intent.amount, intent.currency)}
        </AppText>
      </View>
      {intent.createdAt && <Deadline createdAt={intent.createdAt} />}
      {intent.booking && <BookingOverview booking={intent.booking} />}
    </View>
  );
}

function Deadline({ createdAt }: { createdAt: string }) {
  // Kept between renders because `add` gives a new object each time, which would make `seconds`
  // below be worked out again on every render.
  const deadline = useMemo(() => local(createdAt).add(MINUTES_TO_PAY, 'minute'), [createdAt]);
  // Measured once for each deadline, as the starting value for `Countdown`. For an intent created
  // at 10:00 the deadline is 13:00: opened at 12:59:30 it gives 30, and opened at 13:05 the -300
  // is raised to 0.
  const seconds = useMemo(() => Math.max(0, deadline.diff(local(), 'second')), [deadline]);
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <AppText tKey="virtual_account_payment_deadline" />
        <AppText bold dark>
          {formatMoment(deadline.toISOString())}
        </AppText>
      </View>
      <Countdown seconds={seconds} />
    </View>
  );
}

function BookingOverview({ booking }: { booking: Booking }) {
  // The listing with its model and brand must be present; only the photo may be missing, and then
  // the texts stand alone.
  const { model, featuredMedia } = booking.listing;
  return (
    <View style={styles.overview}>
      <AppText tKey="virtual_account_booking_overview" caption accessibilityRole="header" />
      <View style={styles.row}>
        <View style={styles.texts}>
          <AppText bold dark>
            {`${model.brand.name} ${model.name}`}
          </AppText>
          <AppText
            caption
          >{`${formatMoment(booking.requestStartAt)} - ${formatMoment(booking.requestEndAt)}`}</AppText>
        </View>
        {featuredMedia && <PictureView picture={featuredMedia} size={48} fit="cover" style={styles.photo} />}
      </View>
    </View>
  );
}

interface AccountNumberProps {
  accountNumber: string;
  /** The account is at another bank than the guest's. */
  isCrossBanking?: boolean;
}

function AccountNumber({ accountNumber, isCrossBanking }: AccountNumberProps) {
  const t = useT();
  // Both outcomes are handled here and end in a message, so the caller needn't wait for the
  // promise.
  const copy = () =>
    copyText(accountNumber).then(
      () => showFlashMessage(t('account_no_copied'), 'success'),
      () => showFlashMessage(t('something_went_wrong'), 'danger'),
    );
  // A transfer between banks gets the plain account label and a notice; otherwise the number is
  // called a virtual account's.
  return (
    <View style={styles.part}>
      <AppText tKey={isCrossBanking ? 'account_no' : 'virtual_account_no'} caption />
      <View style={styles.box}>
        <AppText subheader bold dark shrink>
          {accountNumber}
        </AppText>
        <Tappable reach={10} onPress={() => void copy()} accessibilityLabel={t('copy_account_no')}>
          <PictureView picture={Images.copyPrimary} />
        </Tappable>
      </View>
      {isCrossBanking && <ErrorAlert iconVisible={false} section="interbank_transfer" />}
    </View>
  );
}

/**
 * `row` and `texts` are shared by several parts above, so a change for one shows in the others.
 * `texts` may shrink, which leaves room for the countdown or the photo beside a long text.
 */
const styles = StyleSheet.create({
  details: { gap: Metrics.space, padding: Metrics.section },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  texts: { flexShrink: 1, gap: 4 },
  overview: { gap: Metrics.halfSection },
  photo: { borderRadius: Metrics.borderRadius },
  part: { gap: Metrics.halfSection },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    padding: Metrics.section,
    borderRadius: Metrics.borderRadius,
    backgroundColor: Colors.lightGreyLighter,
  },
});
