/*
 * Draws the block in which a guest adds a driver or delivery to a booking, with the fee and a
 * total below. The choice, the policy with its price and the driver's hours come from one
 * `useAddOn` call, whose result is handed down to the parts, so they show the same state. Presses
 * and newly picked hours go back through that object's functions. The total uses the policy when
 * there is one, and otherwise the fee already in the booking's price.
 */
import { useT } from 'App/base/translations/Translator';
import { WEB_LINKS } from 'App/context/country';
import type { Instants } from 'App/domain/period/bookingPeriod';
import { openRoute } from 'App/navigation/openRoute';
import type { Listing } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { OptionCard } from 'App/ui/forms/OptionCard';
import { AppText } from 'App/ui/text/AppText';
import { formatPrice } from 'App/ui/text/formatPrice';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { AddOnOption } from './addOn/AddOnOption';
import { canBeDelivered, MIN_DRIVER_HOURS, serviceTotal } from './addOn/addOnRules';
import { DeliveryOption } from './addOn/DeliveryOption';
import { type AddOn, type AddOnOffer, useAddOn } from './addOn/useAddOn';
import { ServicesHeading } from './ServicesHeading';

/**
 * `allowDriver`, `allowDelivery` and `bookingDuration` come from `AddOnOffer`, which is why the
 * whole props object can go to `useAddOn`.
 */
interface AddOnServicesProps extends AddOnOffer {
  bookingStartDate: Instants['requestStartAt'];
  bookingEndDate: Instants['requestEndAt'];
  numberOfBookingDays: number;
  /** The fee for the chosen service in the price of the booking. */
  pricedFee?: number;
  /**
   * Only the province is read here; without a location `DeliveryOption` gets undefined for it.
   */
  location?: Listing['location'];
  /** Marks missing addresses: the guest has pressed NEXT without them. */
  deliveryAlert: boolean;
}

/** Indonesia: the guest can add a driver, or have the car delivered. */
export function AddOnServices(props: AddOnServicesProps) {
  // Must stay above the early return: hooks have to run in the same order on every render, also
  // when nothing is offered.
  const addOn = useAddOn(props);
  const { allowDriver, allowDelivery, bookingStartDate, bookingEndDate } = props;
  if (!allowDriver && !allowDelivery) return null;
  // The delivery part also appears when only a driver is offered, as soon as the driver is chosen,
  // since the driver's fee depends on an address. With `allowDelivery` false and `option`
  // 'with-driver', both parts are drawn; when the driver is deselected, the delivery part goes
  // away again.
  return (
    <View style={styles.block}>
      <ServicesHeading help={WEB_LINKS.FaqID} />
      <AppText tKey="addon_option_warning" caption lh={17} style={styles.note} />
      {allowDriver && <DriverOption addOn={addOn} bookingDuration={props.bookingDuration} />}
      {(allowDelivery || addOn.option === 'with-driver') && (
        <DeliveryOption
          addOn={addOn}
          isOpen={canBeDelivered({ requestStartAt: bookingStartDate, requestEndAt: bookingEndDate })}
          province={props.location?.stateRegionProvince}
          marksMissing={props.deliveryAlert}
        />
      )}
      <ServiceTotal addOn={addOn} days={props.numberOfBookingDays} pricedFee={props.pricedFee} />
    </View>
  );
}

function DriverOption({ addOn, bookingDuration }: { addOn: AddOn; bookingDuration: number }) {
  const { option, pressOption, policy, driverHours, isPriceMissing } = addOn;
  const isChosen = option === 'with-driver';
  // The fee depends on the address. Until there is one, no fee is shown, as "+Rp0" would mean free of charge.
  const fee = isChosen ? policy?.basePrice : undefined;
  // The fee is compared with undefined, not tested for being truthy, so a policy with a base price
  // of 0 still shows its fee. It is the bare base price; days and hours count only in
  // `ServiceTotal`.
  return (
    <AddOnOption
      title="checkout_with_driver_title"
      subtitle="checkout_with_driver_details"
      fee={fee === undefined || isPriceMissing ? undefined : `+${formatPrice(fee, 'idr')}`}
      isMarked={isChosen}
      onPress={() => pressOption('with-driver')}
    >
      <DriverHoursRow bookingDuration={bookingDuration} hours={driverHours} onSelect={addOn.setDriverHours} />
    </AddOnOption>
  );
}

interface DriverHoursRowProps {
  bookingDuration: number;
  hours: number;
  onSelect: (hours: number) => void;
}

/** For a booking of up to 12 hours the hours can't be changed. */
function DriverHoursRow({ bookingDuration, hours, onSelect }: DriverHoursRowProps) {
  const t = useT();
  // The picker gets the setter as a route param and reports the new hours through it, so this row
  // needs no state of its own and redraws when `addOn` changes.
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
      disabled={bookingDuration <= MIN_DRIVER_HOURS}
      onPress={choose}
    />
  );
}

interface ServiceTotalProps {
  addOn: AddOn;
  days: number;
  /** Shown until the guest has chosen an address, on which the exact price depends. */
  pricedFee?: number;
}

function ServiceTotal({ addOn, days, pricedFee }: ServiceTotalProps) {
  const { option, policy, driverHours, isPriceMissing } = addOn;
  // Comes first, so that a price that could not be had is never shown as a sum. The button asks
  // for it again with `loadPrice`.
  if (isPriceMissing) {
    return (
      <View style={styles.row}>
        <AppText tKey="addon_price_missing" caption shrink />
        <Tappable reach={12} onPress={addOn.loadPrice}>
          <AppText tKey="try_again_btn" caption bold underline primaryColor />
        </Tappable>
      </View>
    );
  }
  // A service is chosen but nothing is known about its price, so a text stands in place of the
  // sum. A `pricedFee` of 0 counts as known and goes on to the total.
  if (option && !policy && pricedFee === undefined) {
    return <AppText tKey="addon_price_by_address" caption alignRight />;
  }
  // Used only without a policy. With a service chosen and a `pricedFee` of 150000 it is 150000;
  // with no service it is 0, even if `pricedFee` still holds a fee. The inner fallback to 0 never
  // reaches the screen for a chosen service, because the return above has taken that case.
  const totalWithoutAddress = option ? (pricedFee ?? 0) : 0;
  const total = policy ? serviceTotal(option, policy.basePrice, { days, driverHours }) : totalWithoutAddress;
  return (
    <View style={styles.row}>
      <AppText tKey="service_total" bold />
      <AppText bold color={Colors.green} style={styles.sum}>
        {formatPrice(total, policy?.currency ?? 'idr')}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: Metrics.section, padding: Metrics.section },
  note: { padding: Metrics.section, borderRadius: 8, backgroundColor: Colors.lightGreyLighter },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: Metrics.halfSection },
  sum: { padding: 6, borderRadius: 4, backgroundColor: Colors.highlightPositive },
});
