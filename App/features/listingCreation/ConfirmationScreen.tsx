import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import { OUTCOME_UNKNOWN, sendOrLook } from 'App/requests/sendOrLook';
import { useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import type { PaymentMethod } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { FormButton } from 'App/ui/forms/FormButton';
import { FormPage } from 'App/ui/forms/FormPage';
import { RadioOptions } from 'App/ui/forms/RadioOptions';
import { SendingPlace } from 'App/ui/forms/SubmitButton';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { ConfirmDialog } from 'App/ui/windows/ConfirmDialog';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { addressLine, DEPOSIT, depositText } from './deposit';
import type { TrackerConfirmationParams } from './params';
import { StepTitles } from './StepTitles';

const AGREEMENT = { key: 'check', label: 'i_understand_agree' } as const;

const NOTICES = ['track_notice_one', 'track_notice_two', 'track_notice_three'] as const;

/** Closes the finished order: the way back must not lead to an order that can be sent again. */
function openCars(): void {
  openRoute('OverviewScreen');
  openRoute('HostCarsScreen');
}

/** Sums an order of trackers up, and sends it. */
export default function ConfirmationScreen({ route: { params } }: ScreenProps<TrackerConfirmationParams>) {
  const { payment, listings = [], delivery, type, balance } = params;
  const t = useT();
  const { top } = useSafeAreaInsets();
  const goBack = useGoBack();
  const [hasAgreed, setAgreed] = useState(false);
  const [isOrdered, setOrdered] = useState(false);
  const sayFailed = (_: unknown, say: (text: string) => void) => say(t('something_went_wrong'));
  const order = () =>
    api.listingTrackingRequest({
      deliveryId: delivery.id,
      listingIds: listings,
      paymentMethodId: payment.id,
    });
  const lookForOrder = async () => {
    const answer = await api.getMyCars();
    if (!answer.ok) return OUTCOME_UNKNOWN;
    const ordered = answer.data.filter(({ trackingDeviceRequest: request }) =>
      request ? request.status !== 'incomplete' : false,
    );
    const hasArrived = listings.every((id) => ordered.some((car) => String(car.id) === String(id)));
    return hasArrived ? { kind: 'done' as const, data: null } : null;
  };
  const { isSending, submit } = useSubmit({
    send: () => sendOrLook<unknown>(order, lookForOrder),
    onDone: (_, isTold) => (isTold ? openCars() : setOrdered(true)),
    onRefused: ({ message }, say) => say(t('something_went_wrong'), message),
    onFailed: sayFailed,
    elsewhere: { done: 'thank_for_completeing_order', failed: 'something_went_wrong' },
  });
  const isShort = payment.type === 'wallet' && balance < DEPOSIT * listings.length;
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <HeaderBar leftIcon={Images.leftArrow} leftAction={goBack} />
      <FormPage
        button={
          <>
            <RadioOptions
              options={[AGREEMENT]}
              selectedOption={hasAgreed ? AGREEMENT : undefined}
              selectOption={() => setAgreed(!hasAgreed)}
            />
            <SendingPlace isSending={isSending}>
              <FormButton title="confirm_btn" isValid={hasAgreed && !isShort} onPress={() => void submit()} />
              <Tappable
                reach={12}
                onPress={type === 'listing' ? () => openRoute('OverviewScreen') : goBack}
                style={styles.cancel}
              >
                <AppText tKey="cancel_gps_tracker_btn" bold centered lighter />
              </Tappable>
            </SendingPlace>
          </>
        }
      >
        <StepTitles title="confirmation_title" />
        <View style={styles.parts}>
          <PaymentPart payment={payment} balance={balance} />
          <Part title="deposit">
            <AppText>{depositText(listings.length)}</AppText>
          </Part>
          <Part title="delivery_address">
            <AppText lh={20}>{addressLine(delivery)}</AppText>
          </Part>
          <View style={styles.notices}>
            <AppText tKey="important_notices" bold />
            {NOTICES.map((notice) => (
              <AppText key={notice} tKey={notice} caption lh={18} />
            ))}
          </View>
        </View>
      </FormPage>
      <ConfirmDialog
        visible={isOrdered}
        title="thank_for_completeing_order"
        subtitle="you_will_be_notified_once_shipped"
        btnText="okay_btn"
        onConfirmation={openCars}
        hideModal={openCars}
      />
    </View>
  );
}

function PaymentPart({ payment, balance }: { payment: PaymentMethod; balance: number }) {
  if (payment.type === 'wallet') {
    return (
      <Part title="Wallet">
        <AppText tKey="checkout_balance" value={{ value: `RM ${balance.toFixed(2)}` }} />
      </Part>
    );
  }
  return (
    <Part title="payment_method">
      <AppText>{`**** **** **** ${payment.metadata?.last4 ?? ''}`}</AppText>
    </Part>
  );
}

const Part = ({ title, children }: { title: TextKey; children: ReactNode }) => (
  <View style={styles.part}>
    <AppText tKey={title} bold />
    {children}
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  parts: { gap: Metrics.section, marginBottom: Metrics.section },
  part: { gap: 4 },
  notices: {
    gap: Metrics.halfSection,
    padding: Metrics.section,
    borderRadius: 8,
    backgroundColor: Colors.lightGreyLighter,
  },
  cancel: { marginTop: Metrics.section },
});
