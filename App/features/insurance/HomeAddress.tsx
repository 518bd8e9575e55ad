/*
 * Lets the owner pick between the delivery address of the road tax and another address, and
 * separately shows a confirmation to tick. Both the choice and the address are local state, which
 * is gone when the component is unmounted.
 */
import { keepAddressIn } from 'App/domain/place/keptAddress';
import { openRoute } from 'App/navigation/openRoute';
import type { Address } from 'App/services/records';
import { RadioOptions } from 'App/ui/forms/RadioOptions';
import { TitledSection } from 'App/ui/lists/TitledSection';
import { useState } from 'react';
import { AddressBox } from './AddressBox';
import { ConfirmRow } from './ConfirmRow';
import type { RoadTax } from './params';

/**
 * The `key` of these two options is what the code below compares; the labels are translation keys.
 */
const DELIVERY = { key: 'delivery', label: 'insurance_use_delivery' } as const;
const OTHER = { key: 'normal', label: 'insurance_use_other' } as const;

/** Asks where the owner lives, as long as there is no quote that knows it. */
export function HomeAddress({ roadTax }: { roadTax?: RoadTax }) {
  // Starts with the other address, so the address box is there even when the radio options are not
  // shown.
  const [choice, setChoice] = useState<typeof DELIVERY | typeof OTHER>(OTHER);
  const [address, setAddress] = useState<Address>();
  // Sets choice and address together. Going from delivery to other clears the address, so the box
  // starts empty and doesn't show the delivery address as if it had been selected.
  const choose = (option: typeof choice) => {
    setChoice(option);
    setAddress(option.key === DELIVERY.key ? roadTax?.deliveryAddress : undefined);
  };
  // The options appear only if the road tax is part of the order. The address list gets
  // `setAddress` by way of `keepAddressIn`, along with the present selection.
  return (
    <TitledSection title="insurance_home_address">
      {roadTax?.roadTax && (
        <RadioOptions options={[DELIVERY, OTHER]} selectedOption={choice} selectOption={choose} />
      )}
      {choice.key === OTHER.key && (
        <AddressBox
          address={address}
          titles={['insurance_home_select', 'insurance_billing_chosen']}
          isRight={Boolean(address)}
          onPress={() =>
            openRoute('AddressListScreen', {
              type: 'billing',
              selectedAddress: address,
              ...keepAddressIn(setAddress),
            })
          }
        />
      )}
    </TitledSection>
  );
}

/**
 * The tick lives only in this component, so it starts unticked each time the component is mounted.
 */
export function UnsentConfirmation() {
  const [isTicked, setTicked] = useState(false);
  return <ConfirmRow text="insurance_car_confirm" isTicked={isTicked} onTick={setTicked} />;
}
