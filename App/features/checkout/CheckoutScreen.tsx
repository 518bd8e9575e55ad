/*
 * Shows the guest what they are about to book, lets them choose a promo and a means of payment,
 * and sends the booking. `useStepTwo` holds the quote, the payment, the promo and the sending
 * state; the parts below render it and call back into it. The page itself adds the scrolling: it
 * remembers where the payment choice stands, so that the hook can bring it into view, and whether
 * the guest pressed the button, so that the page moves only then. The form scope and the button
 * share the same `pay`.
 */
import { useScreenView } from 'App/context/useScreenView';
import { carName } from 'App/domain/car/carCard';
import { SeasonalBundleBanner } from 'App/domain/car/SeasonalBundleBanner';
import { TimesNote } from 'App/domain/car/TimesNote';
import { PaymentChoice } from 'App/domain/payment/choice/PaymentChoice';
import { BookingPeriodSummary } from 'App/domain/period/BookingPeriodSummary';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { goBack } from 'App/navigation/openRoute';
import type { Listing } from 'App/services/records';
import { Button } from 'App/ui/buttons/Button';
import { FormScope } from 'App/ui/forms/FormScope';
import { OptionCard } from 'App/ui/forms/OptionCard';
import { Divider } from 'App/ui/lists/Divider';
import { TitledSection } from 'App/ui/lists/TitledSection';
import { ErrorAlert } from 'App/ui/pages/Alerts';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { scale } from 'App/ui/theme/scale';
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { CheckoutParams } from './params';
import { CheckoutNotes } from './stepTwo/CheckoutNotes';
import { FeeDetails } from './stepTwo/FeeDetails';
import { IncludedList, includedRows, NOT_INCLUDED } from './stepTwo/IncludedList';
import { type StepTwo, useStepTwo } from './stepTwo/useStepTwo';

export default function CheckoutScreen({ route: { params } }: ScreenProps<CheckoutParams>) {
  useScreenView('CheckoutScreen');
  const { top, bottom } = useSafeAreaInsets();
  const scroller = useRef<ScrollView>(null);
  // The vertical position of the payment choice, written by its `onLayout`. A ref is enough
  // because nothing is drawn from it, and a new value needs no render. Until the first layout it
  // is 0, the top of the page.
  const paymentAt = useRef(0);
  const showPayment = () => scroller.current?.scrollTo({ y: paymentAt.current, animated: true });
  const step = useStepTwo(params, showPayment);
  const { quote, country, trouble, isSending } = step;
  const isPayPressed = useRef(false);
  // The flag must be set before the hook starts sending, since the effect below reads it as soon
  // as `isSending` has changed. Calling `step.pay` directly would send without scrolling to the
  // spinner.
  const pay = () => {
    isPayPressed.current = true;
    return step.pay();
  };
  // The notes take the place of the last failure's shorter message, and push the spinner out of view. Coming back to the page
  // may show the spinner, too, but must not move what the guest reads.
  useEffect(() => {
    if (isSending && isPayPressed.current) scroller.current?.scrollToEnd({ animated: true });
    // Cleared at each change, whether or not the page scrolled, so one press accounts for one
    // scroll at most. If sending starts again without a press, the page stays where it is.
    isPayPressed.current = false;
  }, [isSending]);

  // The payment choice is left out only for a total of exactly 0, when there is nothing to pay; a
  // total that is not set still shows it. A failure takes the place of the notes, so the two never
  // stand together.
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
        <FormScope form={{ isSubmitting: isSending, handleSubmit: pay }}>
          <CarSummary car={params.item} />
          <Divider />
          <TitledSection title="car_detail_booking_period_title">
            <BookingPeriodSummary {...params} editable={false} />
            <TimesNote car={params.item} />
          </TitledSection>
          <IncludedList included={includedRows(quote, country, params)} notIncluded={NOT_INCLUDED} />
          <SeasonalBundleBanner pricing={quote} countryCode={country} />
          <PromoPart step={step} />
          {quote.totalAmount !== 0 && (
            <PaymentChoice
              paying={step.paying}
              onLayout={({ nativeEvent }) => {
                // Runs again whenever the layout moves the choice, for example when a part above
                // it grows, so the stored position stays current.
                paymentAt.current = nativeEvent.layout.y;
              }}
            />
          )}
          <FeeDetails step={step} params={params} />
          {trouble ? (
            <ErrorAlert section={trouble} />
          ) : (
            <CheckoutNotes countryCode={country} paymentType={step.paying.means.type} />
          )}
          <PayButton step={step} onPress={pay} />
        </FormScope>
      </ScrollView>
    </View>
  );
}

/**
 * Each entry pairs a field of the listing with its icon, and the icons appear in this order. `as
 * const` keeps the names as literal types, without which `car[offer]` would not type-check.
 */
const OFFERS = [
  ['isInstant', Images.instant],
  ['allowDelivery', Images.delivery],
  ['allowDriver', Images.withDriver],
  ['korviShield', Images.superProtection],
] as const;

/**
 * An offer the car doesn't have yields a falsy value in place of an icon, so the row shows only
 * those that apply.
 */
const CarSummary = ({ car }: { car: Listing }) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <AppText bold dark>
        {carName(car)}
      </AppText>
      <AppText caption light>
        {car.location.addressLine2}
      </AppText>
      <View style={styles.offers}>
        {OFFERS.map(([offer, icon]) => car[offer] && <PictureView key={offer} picture={icon} size={18} />)}
      </View>
    </View>
    <PictureView
      picture={car.featuredMedia}
      fallback={Images.noCarPlaceholder}
      width={120}
      height={80}
      fit="cover"
      style={styles.photo}
    />
  </View>
);

/** A promo can't be combined with the host's own discount. */
function PromoPart({ step: { quote, promo, choosePromo } }: { step: StepTwo }) {
  const { bookingPromo, pricingPolicy } = quote;
  // A promo that is already part of the quote comes first: the guest can then still change it,
  // even if the quote names a pricing policy as well. The disabled card appears only for a policy
  // without a promo.
  if (!bookingPromo && pricingPolicy) {
    return (
      <OptionCard
        disabled
        title={pricingPolicy.name}
        subtitle="checkout_promo_excluded"
        customDisableColor={Colors.greenHiglight}
      />
    );
  }
  // Without a code the spread adds nothing, and the card keeps its usual icon and border. With
  // one, it shows the code, a tick and a green border.
  return (
    <View style={styles.part}>
      <AppText tKey="promo_code_title" accessibilityRole="header" caption bold />
      <OptionCard
        title={promo.code ? 'promo_code_chosen' : 'select_promo_code'}
        subtitle={promo.code ?? undefined}
        onPress={choosePromo}
        {...(promo.code && { customIcon: Images.tick, customStyles: styles.chosen })}
      />
    </View>
  );
}

interface PayButtonProps {
  step: StepTwo;
  /**
   * Gets the page's own `pay` rather than the one in `step`, so that the press is noted for
   * scrolling.
   */
  onPress: () => void;
}

/** Shows a spinner instead while a price is loaded or a booking is sent, so that the guest can't press twice. */
const PayButton = ({ step: { isSending, isPriceLoading, button }, onPress }: PayButtonProps) =>
  isSending || isPriceLoading ? (
    <View style={styles.place} accessibilityLiveRegion="polite">
      <LoadingIndicator type="small" style={styles.spinner} />
      {isSending && <AppText tKey="checkout_sending" caption centered />}
    </View>
  ) : (
    <Button large title={button.title} disabled={button.disabled} onPress={onPress} />
  );

/**
 * `place` keeps a minimum height, so the spot doesn't shrink to the small spinner when the button
 * gives way to it. The spinner's flex values hold it at 24 without growing or shrinking, which
 * leaves room for the text below.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  content: { gap: Metrics.section, padding: Metrics.section },
  row: { flexDirection: 'row', gap: Metrics.section },
  texts: { flex: 1, gap: 4 },
  offers: { flexDirection: 'row', gap: Metrics.halfSection, marginTop: 4 },
  photo: { borderRadius: Metrics.borderRadius },
  part: { gap: 12 },
  chosen: { borderColor: Colors.green },
  place: { minHeight: scale(60), justifyContent: 'center', gap: Metrics.halfSection },
  spinner: { flexGrow: 0, flexShrink: 0, flexBasis: 24 },
});
