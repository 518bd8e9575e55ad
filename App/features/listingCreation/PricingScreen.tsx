import { useT } from 'App/base/translations/Translator';
import { useCountry, WEB_LINKS } from 'App/context/country';
import { DiscountRows } from 'App/domain/car/DiscountRows';
import { insuranceOf } from 'App/domain/car/hostListing';
import { PriceSlider } from 'App/domain/car/PriceSlider';
import { firstPrice, hostShare, PRICE_STEP, type PriceRange, priceRangeOfType } from 'App/domain/car/price';
import { openRoute } from 'App/navigation/openRoute';
import { openAddress } from 'App/platform/address';
import { useLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import type { ListingPayload, SuggestedPricing } from 'App/services/records';
import { FormButton } from 'App/ui/forms/FormButton';
import { FormPage } from 'App/ui/forms/FormPage';
import { SwitchRow } from 'App/ui/forms/SwitchRow';
import { Divider } from 'App/ui/lists/Divider';
import { HintRow } from 'App/ui/lists/HintRow';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { AppText } from 'App/ui/text/AppText';
import { formatPrice } from 'App/ui/text/formatPrice';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { StepTitles } from './StepTitles';
import { useListingPage, useTyped } from './useListingPage';

const isWhole = (range: SuggestedPricing | null): range is PriceRange =>
  Boolean(range?.minPrice && range.maxPrice);

/** Cars without an insured amount, which only Indonesia has, are priced by their type. */
function useRange(listing: ListingPayload) {
  const { code } = useCountry();
  const { insuredAmount } = insuranceOf(listing) ?? {};
  const isPricedByType = code === 'ID' && !insuredAmount;
  const { data, isLoading, load } = useLoaded(() =>
    api.getSuggestedPrice(isPricedByType ? {} : { insuredValue: insuredAmount || null }),
  );
  const byType = { ...priceRangeOfType(listing.model?.type), pricingPolicy: data?.pricingPolicy ?? [] };
  return { range: isPricedByType ? byType : isWhole(data) ? data : undefined, isLoading, load };
}

/** The price a day, and whether long stays cost less. It is saved with the next step. */
export default function PricingScreen() {
  const { range, isLoading, load } = useRange(useListingPage('pricing').listing);
  if (range) return <PriceForm range={range} />;
  return isLoading ? <LoadingIndicator /> : <LoadFailure onRetry={load} />;
}

function PriceForm({ range }: { range: PriceRange }) {
  const t = useT();
  const { code: country = 'MY' } = useCountry();
  const { listing, enter, handOn } = useListingPage('pricing');
  const [pricing, setPricing] = useState(() => ({
    basePrice: firstPrice(range, listing.pricing?.basePrice),
    weeklyMonthlyPricing: Boolean(listing.pricing?.weeklyMonthlyPricing),
  }));
  const { basePrice, weeklyMonthlyPricing } = pricing;
  useTyped(pricing, () => enter({ pricing }));
  const currency = country === 'ID' ? 'idr' : 'myr';
  const hasShield = insuranceOf(listing)?.insurancePackage === 'extra-protection';
  const share = hostShare(hasShield, currency);
  const explain = () =>
    void openAddress(country === 'ID' ? WEB_LINKS.FaqID : WEB_LINKS.Faq).catch(console.warn);
  const goOn = () => {
    const { pricing: held } = listing;
    // What the host leaves as it was may have been changed on another device since.
    const isNew =
      held?.basePrice !== basePrice || Boolean(held.weeklyMonthlyPricing) !== weeklyMonthlyPricing;
    handOn(isNew ? { pricing } : {});
    openRoute('AvailibilityScreen');
  };
  return (
    <FormPage button={<FormButton title="next_btn" onPress={goOn} />}>
      <StepTitles title="pricing_header" />
      <AppText
        tKey="pricing_title"
        value={{
          package: t(hasShield ? 'shield_protection_chosen' : 'basic_protection_chosen'),
          value: `${share}%`,
        }}
        lh={21}
        style={styles.earnings}
      />
      <HintRow title="pricing_policy" icon={Images.hint} onHintPress={explain} />
      <AppText tKey="set_daily_rate" caption bold />
      <AppText primaryColor bold title>
        {formatPrice(basePrice, currency)}
      </AppText>
      <PriceSlider
        range={range}
        step={PRICE_STEP[country]}
        price={basePrice}
        currency={currency}
        onChange={(price) => setPricing({ ...pricing, basePrice: price })}
      />
      <Divider />
      <View style={styles.longTerm}>
        <SwitchRow
          title="enable_long_term_bookings"
          subtitle="enable_long_term_bookings_sub"
          value={weeklyMonthlyPricing}
          onSwitch={(isOn) => setPricing({ ...pricing, weeklyMonthlyPricing: isOn })}
        />
        <DiscountRows
          policies={range.pricingPolicy}
          basePrice={basePrice}
          currency={currency}
          share={share}
          areOffered={weeklyMonthlyPricing}
        />
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  earnings: { marginBottom: Metrics.section },
  longTerm: { gap: Metrics.section, marginVertical: Metrics.section },
});
