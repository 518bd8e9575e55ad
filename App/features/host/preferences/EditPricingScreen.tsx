import { useT } from 'App/base/translations/Translator';
import { useCountry, WEB_LINKS } from 'App/context/country';
import { DiscountRows } from 'App/domain/car/DiscountRows';
import { insuranceOf } from 'App/domain/car/hostListing';
import { PriceSlider } from 'App/domain/car/PriceSlider';
import { hostShare } from 'App/domain/car/price';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openAddress } from 'App/platform/address';
import { useLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import type { HostListing } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { SwitchRow } from 'App/ui/forms/SwitchRow';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { AppText } from 'App/ui/text/AppText';
import { formatPrice } from 'App/ui/text/formatPrice';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { OwnListingParams } from '../params';
import { useChangeListing, useOwnListing } from '../useOwnListing';

const cars = (maxPrice: number) => ({ minPrice: 99_000, maxPrice });

/** For cars without an insurance, as long as the back end suggests no range. */
const TAB_PRICE_RANGES_BY_TYPE: Partial<Record<string, ReturnType<typeof cars>>> = {
  sedan: cars(2_500_000),
  suv: cars(2_500_000),
  mpv: cars(1_500_000),
  pickup: cars(2_500_000),
  coupe: cars(15_000_000),
  convertible: cars(15_000_000),
  hatchback: cars(1_500_000),
};

export default function EditPricingScreen({ route }: ScreenProps<OwnListingParams>) {
  return <PricingTab {...route.params} />;
}

/** The price a day, which only the operator can change, and whether long stays cost less. */
export function PricingTab({ uuid }: OwnListingParams) {
  const car = useOwnListing(uuid);
  return car ? <Pricing car={car} /> : null;
}

function Pricing({ car }: { car: HostListing }) {
  const t = useT();
  const { code: country = 'MY' } = useCountry();
  const changeListing = useChangeListing(car.uuid);
  const insurance = insuranceOf(car);
  const { data, isLoading } = useLoaded(() =>
    api.getSuggestedPrice({ insuredValue: insurance?.insuredAmount ?? 0 }),
  );
  if (isLoading) return <LoadingIndicator />;
  const { basePrice = 0, slashedPrice, currency = 'myr', weeklyMonthlyPricing = false } = car.pricing ?? {};
  const paidADay = slashedPrice || basePrice;
  const byType = insurance ? undefined : TAB_PRICE_RANGES_BY_TYPE[car.model?.type ?? ''];
  const range = {
    minPrice: data?.minPrice ?? byType?.minPrice ?? basePrice,
    maxPrice: data?.maxPrice ?? byType?.maxPrice ?? basePrice,
  };
  const share = hostShare(car.korviShield, currency);
  const policyPage = country === 'ID' ? WEB_LINKS.PricingPolicyID : WEB_LINKS.PricingPolicy;
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.protection}>
        <AppText
          tKey="car_has_protection"
          value={{ value: car.korviShield ? 'Korvi Shield' : t('basic_cover') }}
          caption
          lh={18}
        />
        <Tappable reach={12} onPress={() => void openAddress(policyPage).catch(console.warn)}>
          <AppText tKey="pricing_policy" caption primaryColor underline />
        </Tappable>
      </View>
      <AppText tKey="edit_pricing_daily_rate" bold />
      <AppText tKey="edit_pricing_daily_rate_sub" caption lh={18} />
      <AppText>
        {slashedPrice ? (
          <>
            <AppText error style={styles.struck}>
              {formatPrice(basePrice, currency)}
            </AppText>{' '}
          </>
        ) : null}
        {formatPrice(paidADay, currency)}
      </AppText>
      <PriceSlider range={range} step={5} price={basePrice} currency={currency} />
      <View>
        <AppText tKey="you_will_earn" alignRight />
        <AppText bold subheader primaryColor alignRight>
          {`${formatPrice((paidADay * share) / 100, currency)}/${t('day_text')}`}
        </AppText>
      </View>
      <SwitchRow
        title="enable_long_term_bookings"
        subtitle="enable_long_term_bookings_sub"
        value={weeklyMonthlyPricing}
        onSwitch={(isOn) =>
          void changeListing(({ pricing }) => ({ pricing: { ...pricing, weeklyMonthlyPricing: isOn } }))
        }
      />
      <DiscountRows
        policies={data?.pricingPolicy ?? []}
        basePrice={basePrice}
        currency={currency}
        share={share}
        areOffered={weeklyMonthlyPricing}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { gap: Metrics.section, padding: Metrics.section },
  struck: { textDecorationLine: 'line-through' },
  protection: {
    gap: 6,
    padding: Metrics.section,
    borderRadius: 8,
    backgroundColor: Colors.greenHiglight,
  },
});
