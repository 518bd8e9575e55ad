/*
 * Lets the member pick an insurance product and go on to its coverages. The products are loaded
 * first, and until they are there the page shows a loading indicator or a failure with a retry.
 * The choice is kept here and shared by all the cards, so picking one releases the other. Going on
 * is possible just for products of the online insurer; others can be picked, but bring up a
 * warning.
 */
import { useScreenView } from 'App/context/useScreenView';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import { useLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import type { InsuranceProduct } from 'App/services/records/insurance';
import { FormButton } from 'App/ui/forms/FormButton';
import { RadioGroup } from 'App/ui/forms/RadioGroup';
import { WarningAlert } from 'App/ui/pages/Alerts';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { TitledPage } from 'App/ui/pages/TitledPage';
import { Metrics } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { InsuranceProductCard } from './InsuranceProductCard';
import type { ProductParams } from './params';
import { StepPage } from './StepPage';

/** The only insurer that gives quotes online. */
const ONLINE_INSURER = 'Allianz';

export default function InsuranceProductScreen({ route: { params } }: ScreenProps<ProductParams>) {
  useScreenView('ZG_product_list');
  const { data, isLoading, load } = useLoaded(api.getInsuranceProducts);
  // Holds the whole product, because the next screen takes it as a parameter and the insurer's
  // name is read from it here.
  const [chosen, setChosen] = useState<InsuranceProduct>();
  // False while nothing is chosen, which keeps the button invalid from the start. The name has to
  // match exactly, including upper and lower case.
  const isOnline = chosen?.underwriter.name === ONLINE_INSURER;
  const title = 'insurance_product_title';
  if (!data) {
    return (
      <TitledPage title={title}>
        {isLoading ? <LoadingIndicator /> : <LoadFailure onRetry={load} />}
      </TitledPage>
    );
  }
  const goOn = () => {
    const { search, person: personalInfo } = params;
    // The test narrows the type, as `chosen` may be undefined. The search and the person from the
    // earlier steps are passed along, the person under the name `personalInfo`.
    if (chosen) openRoute('InsuranceCoverageScreen', { search, selectedProduct: chosen, personalInfo });
  };
  // The warning needs a choice as well as a wrong insurer, so a page on which nothing has been
  // picked shows a disabled step without an explanation.
  return (
    <StepPage
      title={title}
      button={
        <View style={styles.list}>
          {chosen && !isOnline && <WarningAlert section="insurance_online_only" />}
          <FormButton title="next_btn" isValid={isOnline} onPress={goOn} />
        </View>
      }
    >
      <RadioGroup style={styles.list}>
        {data.data.map((product) => (
          <InsuranceProductCard
            key={product.id}
            item={product}
            selectedItem={chosen?.id}
            onSelectItem={setChosen}
          />
        ))}
      </RadioGroup>
    </StepPage>
  );
}

const styles = StyleSheet.create({ list: { gap: Metrics.section } });
