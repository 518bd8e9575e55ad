/*
 * Renders what a guest in Indonesia chooses on the first step: the add-on services, and insurance
 * for cars whose tags include INSURABLE. It holds no state of its own. Choices go out through
 * step.chooseAddOn and step.choosePackage, and the quote and the choices in step come back as
 * props.
 */
import type { CheckoutStepOneParams } from 'App/domain/car/visit';
import { AddOnServices } from '../services/AddOnServices';
import { InsurancePackagePicker } from '../services/InsurancePackagePicker';
import { tripPriceOf } from './nextStep';
import type { StepOne } from './useStepOne';

/**
 * One object for all renders, so its identity stays the same.
 */
const INDONESIA = { code: 'ID' } as const;

/**
 * The first booking line with one of these slugs gives pricedFee, so the order in the quote
 * decides, not the order here; with no such line the fee is undefined.
 */
const SERVICE_FEES = ['driver-delivery-fee', 'delivery-fee'];

/** Marks cars for which insurance packages are offered. */
const INSURABLE = 'shield-id-001';

interface ChoicesProps extends Pick<CheckoutStepOneParams, 'item' | 'bookingDuration'> {
  step: StepOne;
  marksMissing: boolean;
  setLoading: (loading: boolean) => void;
}

export function ChoicesInIndonesia({ item, bookingDuration, step, marksMissing, setLoading }: ChoicesProps) {
  const { instants, quote, choices } = step;
  return (
    <>
      <AddOnServices
        country={INDONESIA}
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
