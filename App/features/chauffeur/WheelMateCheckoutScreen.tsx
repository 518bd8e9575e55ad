/*
 * Lays out the summary of a driver booking before payment, while useDriverCheckout holds the
 * changing parts: hours, promo code, price, payment choice, agreement and sending. The car and the
 * addresses come from the route params, and the rest is read from the hook on each render. The pay
 * button sits in the page's button slot, outside the scrolled form, and takes its title, its
 * validity and its action from the same hook.
 */
import { useT } from 'App/base/translations/Translator';
import { WEB_LINKS } from 'App/context/country';
import { PriceRow } from 'App/domain/booking/PriceRows';
import { PaymentChoice } from 'App/domain/payment/choice/PaymentChoice';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openAddress } from 'App/platform/address';
import type { WheelMatePrice } from 'App/services/records/chauffeur';
import { FormButton } from 'App/ui/forms/FormButton';
import { FormScope } from 'App/ui/forms/FormScope';
import { OptionCard } from 'App/ui/forms/OptionCard';
import { SendingPlace } from 'App/ui/forms/SubmitButton';
import { TermsRow } from 'App/ui/forms/TermsRow';
import { TitledPage } from 'App/ui/pages/TitledPage';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { DriverCheckoutParams } from './params';
import { CarLines, HoursRow, Notes, Section, TripPlaces } from './TripParts';
import { draftAddressText, lineAmount, ringgit } from './tripRules';
import { useDriverCheckout } from './useDriverCheckout';

/** The last step of booking a driver: what it costs, and how it is paid. */
export default function WheelMateCheckoutScreen({ route: { params } }: ScreenProps<DriverCheckoutParams>) {
  // useState keeps the pick-up of the first render, so later changes to the route params do not
  // alter the address or the notes shown here. The drop-off is read from params each time.
  const [pickupAddress] = useState(params.pickupAddress);
  const checkout = useDriverCheckout(params);
  // The hours shown come from the hook and not straight from the route params.
  const { hours, promo, price } = checkout;
  // Payment starts from the FormButton alone, which is why the handleSubmit given to FormScope
  // does nothing; the scope is there to tell its fields whether sending is under way. In the promo
  // card, spreading an absent code adds no props, so the tick and the green border appear only
  // once a code is chosen.
  return (
    <TitledPage
      title="checkout_title"
      button={
        <SendingPlace isSending={checkout.isSending}>
          <FormButton title={checkout.payTitle} isValid={checkout.canPay} onPress={checkout.pay} />
        </SendingPlace>
      }
    >
      <ScrollView>
        <FormScope form={{ isSubmitting: checkout.isSending, handleSubmit: () => undefined }}>
          <Section>
            <CarLines car={params.listing} />
          </Section>
          <Section title="wm_booking_period">
            <HoursRow {...hours} />
          </Section>
          <Section title="wm_places_details">
            <TripPlaces
              pickup={draftAddressText(pickupAddress)}
              dropoff={draftAddressText(params.dropoffAddress)}
            />
            <Notes text={pickupAddress.notes} />
          </Section>
          <Section title="promo_code_title">
            <OptionCard
              title={promo.code ? 'promo_code_chosen' : 'select_promo_code'}
              subtitle={promo.code ?? undefined}
              {...(promo.code && { customIcon: Images.tick, customStyles: styles.chosen })}
              onPress={checkout.choosePromo}
            />
          </Section>
          <Section>
            <PaymentChoice paying={checkout.paying} />
          </Section>
          <Section title="booking_fee_details_title">
            <Fees price={price} isLoading={checkout.isPricing} promoCode={promo.code} />
          </Section>
          <Section>
            <TermsRow
              texts={TERMS}
              isAgreed={checkout.hasAgreed}
              onAgree={checkout.setAgreed}
              onOpenTerms={() => openPage(WEB_LINKS.ChauffeurTerms)}
              onOpenPrivacy={() => openPage(WEB_LINKS.PrivacyPolicy)}
            />
          </Section>
        </FormScope>
      </ScrollView>
    </TitledPage>
  );
}

interface FeesProps {
  /**
   * Null while there is no price to show. The driver fee is then blank and the discount row is
   * left out.
   */
  price: WheelMatePrice | null;
  /**
   * Affects the total alone, which shows the loading text even if an earlier price is still
   * present.
   */
  isLoading: boolean;
  /**
   * Shown in brackets after the discount label. The discount row depends on the price holding such
   * a line, and not on this code.
   */
  promoCode: string | null;
}

/**
 * Takes the amounts as the price gives them: the total is netAmount, not the fee minus the
 * discount worked out here.
 */
function Fees({ price, isLoading, promoCode }: FeesProps) {
  const t = useT();
  // Stays undefined both without a price and when the price has no discount line, so one check
  // further down covers the two cases.
  const discount = price ? lineAmount(price, 'discount-fee') : undefined;
  return (
    <View>
      <PriceRow label={t('wm_driver_fee')} amount={price ? ringgit(lineAmount(price, 'rental-fee')) : ''} />
      {discount !== undefined && (
        <PriceRow label={`${t('wm_promo')} (${promoCode ?? ''})`} amount={`-RM${discount}`} isReduction />
      )}
      <View style={styles.total}>
        <AppText tKey="total_title" bold dark />
        <AppText bold dark>
          {isLoading ? t('loading_label') : ringgit(price?.netAmount)}
        </AppText>
      </View>
      <AppText tKey="wm_tax_included" caption lighter />
    </View>
  );
}

/**
 * Translation keys in reading order, as pieces of one sentence, so moving one changes what the
 * member reads. The array lives outside the component and stays the same between renders.
 */
const TERMS = ['wm_agree', 'wm_terms', 'wm_and', 'wm_privacy'] as const;

/**
 * Failing to open a page is only logged, and the checkout carries on. The catch keeps the rejected
 * promise from going unhandled, and void drops the result so that the press handlers return
 * nothing.
 */
const openPage = (address: string) => void openAddress(address).catch(console.warn);

/**
 * space-between puts the total's title and its amount at opposite ends of the row.
 */
const styles = StyleSheet.create({
  chosen: { borderColor: Colors.green },
  total: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 8 },
});
