/*
 * Gathers a payment method and a delivery address for a tracker order and passes both on to
 * ConfirmationScreen. The number of cars in the route's params sets the total, `usePaymentChoice`
 * supplies the payment, and the address arrives from the address list through the state setter
 * handed to it. Until both are there the button stays invalid and `goOn` returns early.
 */
import { PaymentChoice } from 'App/domain/payment/choice/PaymentChoice';
import { methodOf, primaryOf } from 'App/domain/payment/choice/paymentMeans';
import { usePaymentChoice } from 'App/domain/payment/choice/usePaymentChoice';
import { PAYMENT_TYPE } from 'App/domain/payment/paymentTypes';
import { keepAddressIn } from 'App/domain/place/keptAddress';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import type { Address } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { FormButton } from 'App/ui/forms/FormButton';
import { FormPage } from 'App/ui/forms/FormPage';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { addressLine, DEPOSIT } from './deposit';
import type { TrackerOrderParams } from './params';
import { StepTitles } from './StepTitles';

/**
 * Kept outside the component, so each render passes the same array to `usePaymentChoice`.
 */
const CHOICES = [PAYMENT_TYPE.WALLET, PAYMENT_TYPE.CREDIT_CARD] as const;

/** Asks where trackers are to be sent, and from what their deposit is to be taken. */
export default function PurchaseOrderScreen({ route: { params } }: ScreenProps<TrackerOrderParams>) {
  // Opened without params, the page shows a total of 0 for no cars and behaves as a "normal"
  // visit.
  const { listings = [], type = 'normal' } = params ?? {};
  const { top } = useSafeAreaInsets();
  const goBack = useGoBack();
  const [delivery, setDelivery] = useState<Address>();
  const paying = usePaymentChoice({
    total: DEPOSIT * listings.length,
    choices: CHOICES,
    walletPaysAlone: true,
    // The wallet comes first only when the primary method is a wallet. Without a primary method
    // the optional chaining gives undefined, and the credit card is chosen.
    firstChoice: (methods) =>
      primaryOf(methods)?.type === 'wallet' ? PAYMENT_TYPE.WALLET : PAYMENT_TYPE.CREDIT_CARD,
  });
  const { means } = paying;
  const payment = methodOf(means);
  const goOn = () => {
    // The same condition as the button's `isValid`. It also narrows both values, which the
    // confirmation params require to be defined.
    if (!payment || !delivery) return;
    // The confirmation params need a number, so an undefined balance goes on as 0.
    const { balance = 0 } = means;
    openRoute('ConfirmationScreen', { payment, listings, delivery, type, balance });
  };
  // The choice comes back through `setDelivery`, not through this route's params, so this
  // component's state must outlive the visit to the list.
  const chooseAddress = () =>
    openRoute('AddressListScreen', {
      type: 'tracker',
      ...keepAddressIn(setDelivery),
    });
  // Right after a listing was handed in the header has no arrow, and declining opens
  // HostCarsScreen instead of going back.
  const isNew = type === 'listing';
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <HeaderBar leftIcon={isNew ? undefined : Images.leftArrow} leftAction={isNew ? undefined : goBack} />
      <FormPage
        button={
          <View style={styles.end}>
            <FormButton title="proceed_btn" isValid={Boolean(payment && delivery)} onPress={goOn} />
            <Tappable reach={12} onPress={isNew ? () => openRoute('HostCarsScreen') : goBack}>
              <AppText tKey="dont_want_track_car_btn" bold centered lighter />
            </Tappable>
          </View>
        }
      >
        <StepTitles title="purchase_order_title" subtitle="purchase_order_subtitle" />
        <PaymentChoice paying={paying} />
        <Tappable onPress={chooseAddress} style={styles.delivery}>
          <View style={styles.address}>
            <AppText tKey="delivery_address" bold />
            {delivery ? (
              <AppText small light>
                {addressLine(delivery)}
              </AppText>
            ) : (
              <AppText tKey="add_address" small primaryColor semiBold />
            )}
          </View>
          <PictureView picture={delivery ? Images.tick : Images.hintOrange} />
        </Tappable>
      </FormPage>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  end: { gap: Metrics.section },
  delivery: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.halfSection,
    marginVertical: Metrics.section,
    padding: Metrics.section,
    borderRadius: 8,
    backgroundColor: Colors.lightGreyLighter,
  },
  address: { flex: 1, gap: 4 },
});
