/*
 * Shows the overview of an insurance choice in two forms. Without a quote in the parameters it
 * shows the choice itself, with the address and a part for confirming it. With one, it loads the
 * quote afresh by its id and shows the car, the owner and the cover from that copy. The button
 * then leads to checkout or opens a thank-you window, depending on the coverage type and the
 * quote's status. `Cover` is shared by both forms and leaves out what needs a quote.
 */
import { dayText } from 'App/base/time';
import { useT } from 'App/base/translations/Translator';
import { useScreenView } from 'App/context/useScreenView';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import { useLoaded } from 'App/requests/useLoaded';
import { logEvent } from 'App/services/analytics';
import { api } from 'App/services/api';
import type { InsuranceAddon, InsuranceQuote } from 'App/services/records/insurance';
import { FormButton } from 'App/ui/forms/FormButton';
import { TitledSection } from 'App/ui/lists/TitledSection';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { TitledPage } from 'App/ui/pages/TitledPage';
import { AppText } from 'App/ui/text/AppText';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ThanksWindow } from './FullWindow';
import { HomeAddress, UnsentConfirmation } from './HomeAddress';
import { InsuranceBenefitHighlights } from './InsuranceBenefitHighlights';
import { InsuranceProductCard } from './InsuranceProductCard';
import { Facts, InsuredCarDetails } from './InsuredCarDetails';
import { leaveInsurance } from './leaveInsurance';
import type { OverviewParams } from './params';
import { maritalStatuses, occupations, sayChoice } from './quoteRequest';
import { StepPage } from './StepPage';

const TITLE = 'insurance_overview_title';

/** Shows the quote as the insurer holds it, before the member pays for it. */
export default function InsuranceQuoteOverviewScreen({ route: { params } }: ScreenProps<OverviewParams>) {
  // The quote from the parameters is named `asked` to keep it apart from the loaded `quote`.
  // Nothing but its presence and its id are used; what is shown and sent to checkout comes from
  // the loaded one.
  const { quote: asked, selectedCoverage } = params;
  useScreenView('ZG_quotation');
  // The second argument is the quote's id, or null when there is no quote. The empty string just
  // satisfies the type of `getQuote`; without a quote the screen returns below before it looks at
  // the loaded data.
  const { data: quote, isLoading, load } = useLoaded(() => api.getQuote(asked?.id ?? ''), asked?.id ?? null);
  const [isRequested, setRequested] = useState(false);
  // Reduced to a boolean so that the effect below depends on whether a quote is there, not on
  // which object it is. The event is logged when this turns from false to true, and a reload that
  // swaps one quote object for another doesn't log it again.
  const isLoaded = quote !== null;
  useEffect(() => {
    if (isLoaded) logEvent({ key: 'ZG_view_quote' }, ['leanplum', 'firebase', 'appsflyer']);
  }, [isLoaded]);
  // This return has to stay below the hooks, which must run in the same order in both forms of the
  // screen.
  if (!asked) {
    return (
      <StepPage title={TITLE}>
        <HomeAddress roadTax={params.selectedRoadTax} />
        <Cover {...params} quote={undefined} />
        <UnsentConfirmation />
      </StepPage>
    );
  }
  if (!quote) {
    return (
      <TitledPage title={TITLE}>
        {isLoading ? <LoadingIndicator /> : <LoadFailure onRetry={load} />}
      </TitledPage>
    );
  }
  // Either condition is enough for checkout: a coverage of type 'api' gets there whatever the
  // quote's status, and another type gets there once the quote is active. In the remaining case
  // the button sets `isRequested`, which shows the window, and pressing on in that window leaves
  // insurance.
  return (
    <StepPage
      title={TITLE}
      button={
        selectedCoverage.type === 'api' || quote.status === 'active' ? (
          <FormButton
            title="insurance_renew"
            onPress={() => openRoute('InsuranceCheckoutScreen', { quote })}
          />
        ) : (
          <FormButton title="insurance_request_free" onPress={() => setRequested(true)} />
        )
      }
    >
      <CarAndOwner quote={quote} />
      <Cover {...params} quote={quote} />
      <ThanksWindow
        visible={isRequested}
        texts={['insurance_request_received', 'insurance_request_soon']}
        onPress={leaveInsurance}
      />
    </StepPage>
  );
}

/**
 * Makes the quote optional and replaces the one from the parameters, so that callers must spread
 * `params` first and put their own `quote` after it.
 */
type CoverProps = Omit<OverviewParams, 'quote'> & { quote?: InsuranceQuote };

/**
 * The period of cover appears with any quote, but the card receives the quote just for coverages
 * of type 'api'. For other types the card therefore shows neither the quote's add-ons nor its
 * price. The add-ons in `selectedAddons` are listed separately, and that section is left out when
 * there are none.
 */
function Cover({ selectedProduct, selectedCoverage, selectedAddons = [], quote }: CoverProps) {
  return (
    <>
      <TitledSection title="insurance_section">
        {quote && (
          <>
            <AppText tKey="insurance_period" caption light />
            <AppText bold>
              {`${dayText(quote.meta?.policyStartAt)} - ${dayText(quote.meta?.policyEndAt)}`}
            </AppText>
          </>
        )}
        <InsuranceProductCard
          item={selectedProduct}
          selectedCoverage={selectedCoverage}
          quote={selectedCoverage.type === 'api' ? quote : undefined}
        />
      </TitledSection>
      {selectedAddons.length > 0 && (
        <TitledSection title="insurance_your_addons">
          {selectedAddons.map((addon) => (
            <AddonRow key={addon.id} addon={addon} />
          ))}
        </TitledSection>
      )}
      {selectedProduct.benefits.length > 0 && (
        <InsuranceBenefitHighlights items={selectedProduct.benefits} title="insurance_benefits" />
      )}
    </>
  );
}

/**
 * Each fact has a first source and a fallback: the insurer's notes come before the member's
 * details for the name, and the quote's `meta` before its `additionalDetails` for the rest. `||`
 * is used rather than `??`, so an empty string also falls through to the second source.
 */
function CarAndOwner({ quote }: { quote: InsuranceQuote }) {
  const t = useT();
  const { car_details: car, meta, external_meta: insurerNotes } = quote;
  const details = meta?.additionalDetails;
  return (
    <>
      <InsuredCarDetails car={car} />
      <TitledSection title="insurance_owner_details">
        <Facts
          facts={[
            ['insurance_person_name', insurerNotes?.person?.name || details?.displayName],
            ['insurance_occupation', sayChoice(occupations(t), meta?.occupation || details?.occupation)],
            [
              'insurance_marital',
              sayChoice(maritalStatuses(t), meta?.maritalStatus || details?.maritalStatus),
            ],
          ]}
        />
      </TitledSection>
    </>
  );
}

/**
 * The texts take the free width through `flex: 1`, which lets long answers wrap and keeps the
 * price at the right edge. `additional` may be missing; then just the name and price are shown.
 */
const AddonRow = ({ addon }: { addon: InsuranceAddon }) => (
  <View style={styles.addon}>
    <View style={styles.answers}>
      <AppText tKey={addon.name} bold />
      {addon.additional?.map(({ key, title, value }) => (
        <View key={key}>
          <AppText caption>{`• ${title}`}</AppText>
          <AppText caption light style={styles.answer}>
            {value}
          </AppText>
        </View>
      ))}
    </View>
    <AddonPrice addon={addon} />
  </View>
);

/**
 * The rate type alone decides the form: 'fixed' with an amount of 50 gives "RM50", while 'free'
 * and 'variable' ignore the amount and show set texts.
 */
function AddonPrice({ addon: { rateType, amount } }: { addon: InsuranceAddon }) {
  if (rateType === 'free') return <AppText tKey="insurance_free" bold primaryColor />;
  if (rateType === 'fixed') return <AppText bold>{`RM${amount ?? ''}`}</AppText>;
  // A rate type not handled here shows no price at all, rather than a wrong one.
  if (rateType !== 'variable') return null;
  return (
    <View>
      <AppText tKey="insurance_price_varies" bold alignRight />
      <AppText tKey="insurance_per_value" small alignRight />
    </View>
  );
}

const styles = StyleSheet.create({
  addon: { flexDirection: 'row', gap: 12, paddingVertical: 6 },
  answers: { flex: 1, gap: 4 },
  answer: { marginLeft: 10 },
});
