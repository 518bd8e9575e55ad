/*
 * Offers the driver as an add-on, with the fee on the card and a row for the hours below it. The
 * fee comes from the price policy in `addOn`; the hours live there too, and the picker screen
 * changes them through `setDriverHours`.
 */
import { useT } from 'App/base/translations/Translator';
import { openRoute } from 'App/navigation/openRoute';
import { OptionCard } from 'App/ui/forms/OptionCard';
import { formatPrice } from 'App/ui/text/formatPrice';
import { AddOnOption } from './AddOnOption';
import { SHORTEST_DRIVE } from './addOnRules';
import type { AddOn } from './useAddOn';

export function DriverOption({ addOn, bookingDuration }: { addOn: AddOn; bookingDuration: number }) {
  const { option, press, policy, driverHours, isPriceMissing } = addOn;
  const isChosen = option === 'with-driver';
  // Before there is an address, none is known: it would read as free of charge.
  const fee = isChosen ? policy?.basePrice : undefined;
  // When just the area was found, the policy carries a `basePrice` of 0, so `isPriceMissing` has
  // to be checked as well, or the card would show a fee of zero.
  return (
    <AddOnOption
      title="checkout_with_driver_title"
      subtitle="checkout_with_driver_details"
      fee={fee === undefined || isPriceMissing ? undefined : `+${formatPrice(fee, 'idr')}`}
      isMarked={isChosen}
      onPress={() => press('with-driver')}
    >
      <DriverHoursRow bookingDuration={bookingDuration} hours={driverHours} onSelect={addOn.setDriverHours} />
    </AddOnOption>
  );
}

interface DriverHoursRowProps {
  bookingDuration: number;
  /**
   * Starts at the length of the booking but not below 12: a booking of 5 hours gives 12, one of 30
   * gives 30.
   */
  hours: number;
  onSelect: (hours: number) => void;
}

/** Of a short booking there is nothing to choose. */
function DriverHoursRow({ bookingDuration, hours, onSelect }: DriverHoursRowProps) {
  const t = useT();
  // New hours change the total without loading the price again, since the price is keyed by option
  // and pick-up address.
  const choose = () =>
    openRoute('CheckoutDriverDurationPickerScreen', {
      bookingDuration,
      duration: hours,
      onSelectDuration: onSelect,
    });
  return (
    <OptionCard
      title="checkout_driver_hour_title"
      subtitle={t('checkout_driver_duration', { value: hours })}
      disabled={bookingDuration <= SHORTEST_DRIVE}
      onPress={choose}
    />
  );
}
