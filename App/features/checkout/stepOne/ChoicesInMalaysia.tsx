/*
 * Renders the choices of a guest in Malaysia: delivery and pick-up above, protection below. It
 * keeps no state; taps go to step.car and step.choosePackage, which change the state that step is
 * built from.
 */
import type { CheckoutStepOneParams } from 'App/domain/car/visit';
import { DeliveryPickupServices } from '../services/DeliveryPickupServices';
import { ProtectionSection } from './ProtectionSection';
import type { StepOne } from './useStepOne';

export function ChoicesInMalaysia({ item, step }: { item: CheckoutStepOneParams['item']; step: StepOne }) {
  // selectedCdw may also hold an insurance package; whatever is not 'super' shows as 'basic'.
  const { car, quote, standing, choices, choosePackage } = step;
  return (
    <>
      <DeliveryPickupServices
        allowDelivery={item.allowDelivery}
        carDelivery={car.services.delivery}
        carPickup={car.services.pickup}
        addonEnable={car.hours}
        pricing={quote}
        error={standing === 'address'}
        toggleSelection={car.toggle}
        setAddress={car.setAddress}
      />
      <ProtectionSection
        selectedOption={choices.selectedCdw === 'super' ? 'super' : 'basic'}
        selectOption={choosePackage}
        isExtraProtected={item.korviShield === true}
        price={quote}
        countryCode="MY"
      />
    </>
  );
}
