import { SeasonalBundleBanner } from 'App/domain/car/SeasonalBundleBanner';
import { BookingPeriodSummary } from 'App/domain/period/BookingPeriodSummary';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { goBack } from 'App/navigation/openRoute';
import { firebase } from 'App/platform/analytics';
import { streamEvent } from 'App/services/analytics';
import { FormScope } from 'App/ui/forms/FormScope';
import { Divider } from 'App/ui/lists/Divider';
import { TitledSection } from 'App/ui/lists/TitledSection';
import { ErrorAlert } from 'App/ui/pages/Alerts';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CheckoutNotes } from './CheckoutNotes';
import { IncludedList } from './IncludedList';
import type { CheckoutParams } from './params';
import { CarSummary } from './stepTwo/CarSummary';
import { FeeDetails } from './stepTwo/FeeDetails';
import { includedRows, NOT_INCLUDED } from './stepTwo/includedRows';
import { PayButton } from './stepTwo/PayButton';
import { PaymentPart } from './stepTwo/PaymentPart';
import { PromoPart } from './stepTwo/PromoPart';
import { useStepTwo } from './stepTwo/useStepTwo';

function useOpenedEvents() {
  useEffect(() => {
    firebase.logScreenView('CheckoutScreen');
    void streamEvent({ data: { type: 'set_screen', screen: 'CheckoutScreen' } });
  }, []);
}

export default function CheckoutScreen({ route: { params } }: ScreenProps<CheckoutParams>) {
  useOpenedEvents();
  const { top, bottom } = useSafeAreaInsets();
  const scroller = useRef<ScrollView>(null);
  const paymentAt = useRef(0);
  const showPayment = () => scroller.current?.scrollTo({ y: paymentAt.current, animated: true });
  const step = useStepTwo(params, showPayment);
  const { quote, code = 'MY', trouble } = step;

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <HeaderBar
        leftIcon={Images.leftArrow}
        leftAction={goBack}
        title="checkout_title"
        subtitle="checkout_second_step"
      />
      <ScrollView
        ref={scroller}
        contentContainerStyle={[styles.content, { paddingBottom: Metrics.section + bottom }]}
      >
        <FormScope form={{ isSubmitting: step.isSending, handleSubmit: step.press }}>
          <CarSummary car={params.item} />
          <Divider />
          <TitledSection title="car_detail_booking_period_title">
            <BookingPeriodSummary {...params} editable={false} />
          </TitledSection>
          <IncludedList included={includedRows(quote, code, params)} notIncluded={NOT_INCLUDED} />
          <SeasonalBundleBanner pricing={quote} countryCode={code} />
          <PromoPart step={step} />
          {quote.totalAmount !== 0 && (
            <PaymentPart
              step={step}
              onLayout={({ nativeEvent }) => {
                paymentAt.current = nativeEvent.layout.y;
              }}
            />
          )}
          <FeeDetails step={step} params={params} />
          {trouble ? (
            <ErrorAlert section={trouble} />
          ) : (
            <CheckoutNotes countryCode={code} paymentType={step.paying.means.type} />
          )}
          {quote.totalAmount === 0 && step.button.disabled && (
            <ErrorAlert section="checkout_method_missing" />
          )}
          <PayButton step={step} />
        </FormScope>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  content: { gap: Metrics.section, padding: Metrics.section },
});
