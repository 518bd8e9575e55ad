/*
 * Puts together the extra choices of the first checkout step, with one component for Indonesia and
 * one for Malaysia. Both take the quote and the current choices from `step` and hand its functions
 * down as callbacks, so they hold no state themselves. What the guest picks goes back into `step`,
 * and prices are read from the booking lines of its quote.
 */
import type { CheckoutStepOneParams } from 'App/domain/car/visit';
import type { Quote } from 'App/services/records';
import { AddOnServices } from '../services/AddOnServices';
import { DeliveryPickupServices } from '../services/DeliveryPickupServices';
import { InsurancePackagePicker } from '../services/InsurancePackagePicker';
import { ProtectionSection } from './ProtectionSection';
import type { StepOne } from './useStepOne';

/**
 * Slugs under which a quote may carry the fee of the add-on. The first booking line with either of
 * them is used, and without one the fee is undefined rather than 0.
 */
const SERVICE_FEES = ['driver-delivery-fee', 'delivery-fee'];

/** Cars with this tag can have an insurance package. */
const INSURABLE = 'shield-id-001';

/** An insurance package costs a percentage of this sum. */
const tripPriceOf = ({ bookingLines }: Quote): number =>
  bookingLines
    .filter(({ slug }) => slug === 'rental-fee' || slug === 'driver-delivery-fee')
    .reduce((sum, { amount }) => sum + amount, 0);

interface ChoicesProps extends Pick<CheckoutStepOneParams, 'item' | 'bookingDuration'> {
  step: StepOne;
  /** Marks the addresses that the guest still has to choose. */
  marksMissing: boolean;
  setLoading: (loading: boolean) => void;
}

export function ChoicesInIndonesia({ item, bookingDuration, step, marksMissing, setLoading }: ChoicesProps) {
  // The start and end come from `step`, whereas `bookingDuration` is a prop of its own; the two
  // have to describe the same booking.
  const { instants, quote, choices } = step;
  // The insurance picker depends on the quote: with a rental fee of 600,000 and a driver fee of
  // 150,000, the trip price is 750,000, and a package with a `serviceCharge` of 2 comes to 15,000.
  // A plain `delivery-fee` is not part of that sum.
  return (
    <>
      <AddOnServices
        allowDriver={item.allowDriver}
        allowDelivery={item.allowDelivery}
        allowBookingWithoutDriver={item.allowBookingWithoutDriver}
        bookingDuration={bookingDuration}
        bookingStartDate={instants.requestStartAt}
        bookingEndDate={instants.requestEndAt}
        numberOfBookingDays={step.days}
        pricedFee={quote.bookingLines.find(({ slug }) => SERVICE_FEES.includes(slug))?.amount}
        location={item.location}
        deliveryAlert={marksMissing}
        setLoading={setLoading}
        onSelectAddress={step.chooseAddOn}
      />
      {item.tags.includes(INSURABLE) && (
        <InsurancePackagePicker
          tripPrice={tripPriceOf(quote)}
          currency={quote.currency}
          selectedPackage={choices.selectedCdw}
          onSelectPackage={step.choosePackage}
        />
      )}
    </>
  );
}

/**
 * Takes neither `marksMissing` nor `setLoading`, which serve the add-ons in Indonesia.
 */
export function ChoicesInMalaysia({ item, step }: Pick<ChoicesProps, 'item' | 'step'>) {
  // `car` holds the two services with their hours and addresses; the protection is kept apart from
  // them in `choices`.
  const { car, quote, priceState, choices, choosePackage } = step;
  // A choice other than "super", or none at all, is shown as "basic". Likewise `korviShield` has
  // to be exactly true, so an undefined value means no extra protection.
  return (
    <>
      <DeliveryPickupServices
        allowDelivery={item.allowDelivery}
        carDelivery={car.services.delivery}
        carPickup={car.services.pickup}
        addonEnable={car.hours}
        areHoursLoading={car.areHoursLoading}
        pricing={quote}
        error={priceState === 'refused'}
        toggleSelection={car.toggle}
        setAddress={car.setAddress}
        dropAddress={car.dropAddress}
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
