/*
 * Lets a guest choose how the money of a booking comes back, and sends that choice. The route's
 * parameters decide which ways are offered and the amount, from which a late fee may be taken. The
 * selected way lives in this screen, while useRefund does the sending and reports the way that was
 * taken. Once it reports one, a dialog thanks the guest and leads to the bookings.
 */
import { useT } from 'App/base/translations/Translator';
import { useCountry } from 'App/context/country';
import { LateFee } from 'App/domain/booking/LateFee';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import { Button } from 'App/ui/buttons/Button';
import { FormScope } from 'App/ui/forms/FormScope';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { AppText } from 'App/ui/text/AppText';
import { formatPrice } from 'App/ui/text/formatPrice';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { ConfirmDialog } from 'App/ui/windows/ConfirmDialog';
import { tellNextScreen } from 'App/ui/windows/flashMessage';
import { usePreventRemove } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { RefundMethodParams } from './params';
import { RefundInfoModal } from './refund/RefundInfoModal';
import { RefundOptions } from './refund/RefundOptions';
import { type RefundWay, refundWays, type TakenWay, useRefund } from './refund/useRefund';

export default function RefundMethodScreen({ route }: ScreenProps<RefundMethodParams>) {
  const { data, price, item } = route.params;
  const { top, bottom } = useSafeAreaInsets();
  // The country takes part in which ways are offered. The first one is preselected, and if there
  // are none the selection falls back to payment.
  const ways = refundWays(route.params, useCountry().code);
  const [way, setWay] = useState<RefundWay>(ways[0] ?? 'payment');
  const [infoModal, setInfoModal] = useState(false);
  // The selected way is what the guest has marked, and chosen is what useRefund reports back. The
  // dialog listens to the latter, so marking an option doesn't open it.
  const { isSending, submit, cancels, hasFee, chosen } = useRefund(route.params);
  const { pricing, bookingPrice } = item.listing;
  // Zero unless a fee applies and the listing has a price per day, so the subtraction below always
  // has a number.
  const fee = (hasFee && bookingPrice?.perDayAmount) || 0;
  // Guests who left now would still see the old booking, and not learn what becomes of their money.
  usePreventRemove(isSending, () => {});
  // The amount never drops below zero: a price of 300 with a fee of 80 shows 220, and a price of
  // 50 with the same fee shows 0. A missing price is passed on as it is instead of becoming NaN.
  // While sending, the spinner takes the button's place, so it can't be pressed twice.
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <FormScope form={{ isSubmitting: isSending, handleSubmit: () => submit(way) }}>
        <HeaderBar leftIcon={Images.leftArrow} leftAction={useGoBack()} />
        <ScrollView contentContainerStyle={styles.content}>
          <AppText tKey="refund_heading" accessibilityRole="header" subheader fw500 dark />
          <View style={styles.amount}>
            <AppText tKey="refund_amount" />
            <AppText title bold dark>
              {formatPrice(price && Math.max(0, price - fee), pricing.currency)}
            </AppText>
          </View>
          {hasFee && <LateFee style={styles.fee} />}
          <RefundOptions
            ways={ways}
            value={way}
            onChange={setWay}
            method={data}
            openInfo={() => setInfoModal(true)}
          />
        </ScrollView>
        <View style={[styles.foot, { paddingBottom: Metrics.section + bottom }]}>
          {cancels && <AppText tKey="refund_cancels" caption centered />}
          {isSending ? (
            <LoadingIndicator style={styles.waiting} />
          ) : (
            <Button title="refund_btn" onPress={() => submit(way)} />
          )}
        </View>
      </FormScope>
      <RefundInfoModal infoModal={infoModal} setInfoModal={setInfoModal} />
      <Thanks way={chosen} />
    </View>
  );
}

/** Thanks the guest, and leads to the bookings: the choice can't be changed any more. */
function Thanks({ way }: { way?: TakenWay }) {
  const t = useT();
  // The way stays set after the dialog was confirmed, so visibility needs this second flag to
  // close it.
  const [isClosed, setClosed] = useState(false);
  // The dialog closes before the route changes, and the message is handed over for the screen that
  // opens.
  const leave = () => {
    setClosed(true);
    openRoute('RentScreen');
    tellNextScreen(t('booking_ended'), 'success');
  };
  return (
    <ConfirmDialog
      visible={Boolean(way) && !isClosed}
      title="refund_thanks"
      subtitle={way && `refund_${way}_done`}
      onConfirmation={leave}
    />
  );
}

/**
 * The spinner gets a fixed height instead of stretching, so the foot stays compact while it
 * replaces the button.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  content: { gap: Metrics.section, padding: Metrics.section },
  amount: {
    alignItems: 'center',
    gap: 4,
    padding: Metrics.section,
    borderRadius: 8,
    backgroundColor: Colors.lightGreyLighter,
  },
  fee: { margin: 0 },
  foot: { gap: 12, paddingTop: Metrics.halfSection, paddingHorizontal: Metrics.section },
  waiting: { flex: 0, height: 48 },
});
