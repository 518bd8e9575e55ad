/*
 * Asks a yes-or-no question about road tax and, after a yes, for a delivery address. The two
 * answers depend on each other: the address is asked for just after a yes, and a no removes it.
 * Once they are complete, they are added as `selectedRoadTax` to the parameters of the earlier
 * steps and passed to the overview.
 */
import { keepAddressIn } from 'App/domain/place/keptAddress';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import type { Address } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { FormButton } from 'App/ui/forms/FormButton';
import { RadioGroup } from 'App/ui/forms/RadioGroup';
import { SelectionCircle } from 'App/ui/forms/SelectionCircle';
import { TitledSection } from 'App/ui/lists/TitledSection';
import { AppText } from 'App/ui/text/AppText';
import { Metrics } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AddressBox } from './AddressBox';
import type { RoadTaxParams } from './params';
import { StepPage } from './StepPage';

/**
 * `as const` keeps the titles as literal types, which lets them be used as translation keys. The
 * second choice names its missing caption so that both entries have the same shape.
 */
const CHOICES = [
  { roadTax: true, title: 'insurance_roadtax_yes', caption: 'insurance_roadtax_hint' },
  { roadTax: false, title: 'insurance_roadtax_no', caption: undefined },
] as const;

/** Asks whether the road tax is to be renewed as well, and where the new disc is to be sent. */
export default function InsuranceRoadTaxScreen({ route: { params } }: ScreenProps<RoadTaxParams>) {
  // Has three states: undefined means not answered yet, which leaves both circles empty and the
  // button invalid. That is why the code compares with true and false instead of testing for truth
  // alone.
  const [roadTax, setRoadTax] = useState<boolean>();
  const [deliveryAddress, setDelivery] = useState<Address>();
  // A no clears the address, so that someone who says yes, picks an address and then changes to no
  // doesn't send it along. Going back to yes then starts without an address. Pressing yes twice
  // keeps the one already picked.
  const choose = (choice: boolean) => {
    setRoadTax(choice);
    if (!choice) setDelivery(undefined);
  };
  const goOn = () => {
    // The comparison turns the possible undefined into a plain boolean for the next screen. After
    // a no this gives `roadTax: false` with no address.
    const selectedRoadTax = { roadTax: roadTax === true, deliveryAddress };
    openRoute('InsuranceQuoteOverviewScreen', { ...params, selectedRoadTax });
  };
  // The button needs a no or an address. A yes alone isn't enough, and an address can stand for a
  // yes because the box for it is shown just after one. The box gets its own press action while it
  // is empty, and that opens the address list with `setDelivery` wrapped by `keepAddressIn`.
  return (
    <StepPage
      title="insurance_roadtax_title"
      button={
        <FormButton title="next_btn" isValid={roadTax === false || Boolean(deliveryAddress)} onPress={goOn} />
      }
    >
      <RadioGroup style={styles.choices}>
        {CHOICES.map((choice) => (
          <Tappable
            key={choice.title}
            accessibilityRole="radio"
            aria-checked={roadTax === choice.roadTax}
            onPress={() => choose(choice.roadTax)}
            style={styles.choice}
          >
            <SelectionCircle isChosen={roadTax === choice.roadTax} />
            <View style={styles.texts}>
              <AppText tKey={choice.title} bold />
              <AppText tKey={choice.caption} caption light lh={18} />
            </View>
          </Tappable>
        ))}
      </RadioGroup>
      {roadTax && (
        <TitledSection title="insurance_roadtax_address">
          <AddressBox
            address={deliveryAddress}
            titles={['insurance_delivery_select', 'delivery_address']}
            isRight={Boolean(deliveryAddress)}
            onPress={
              deliveryAddress
                ? undefined
                : () =>
                    openRoute('AddressListScreen', {
                      type: 'delivery',
                      ...keepAddressIn(setDelivery),
                    })
            }
          />
        </TitledSection>
      )}
    </StepPage>
  );
}

const styles = StyleSheet.create({
  choices: { gap: Metrics.section },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  texts: { flex: 1, gap: 2 },
});
