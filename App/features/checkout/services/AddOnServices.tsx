import { WEB_LINKS } from 'App/context/country';
import type { Instants } from 'App/domain/period/bookingPeriod';
import type { CountryCode, Listing } from 'App/services/records';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import type { AddOnSelection } from '../params';
import { DeliveryOption } from './addOn/DeliveryOption';
import { DriverOption } from './addOn/DriverOption';
import { ServiceTotal } from './addOn/ServiceTotal';
import { useAddOn } from './addOn/useAddOn';
import { ServicesHeading } from './ServicesHeading';

export interface AddOnServicesProps {
  country: { code: CountryCode };
  allowDriver?: boolean;
  allowDelivery?: boolean;
  allowBookingWithoutDriver?: boolean;
  /** Whole hours. */
  bookingDuration: number;
  bookingStartDate: Instants['requestStartAt'];
  bookingEndDate: Instants['requestEndAt'];
  numberOfBookingDays: number;
  /** What the booking's price holds for the chosen service. */
  pricedFee?: number;
  location?: Listing['location'];
  /** The guest tried to go on without an address. */
  deliveryAlert: boolean;
  /** The footer waits while a price is looked up. */
  setLoading: (loading: boolean) => void;
  onSelectAddress: (choice: AddOnSelection) => void;
}

/** Indonesia: a driver, or the car brought to the guest. */
export function AddOnServices(props: AddOnServicesProps) {
  const addOn = useAddOn(props);
  const { allowDriver, allowDelivery, numberOfBookingDays } = props;
  const { option } = addOn;
  if (!allowDriver && !allowDelivery) return null;
  return (
    <View style={styles.block}>
      <ServicesHeading help={WEB_LINKS.FaqID} />
      <AppText tKey="addon_option_warning" caption lh={17} style={styles.note} />
      {allowDriver && <DriverOption addOn={addOn} bookingDuration={props.bookingDuration} />}
      {(allowDelivery || option === 'with-driver') && <DeliveryOption addOn={addOn} booking={props} />}
      <ServiceTotal addOn={addOn} days={numberOfBookingDays} pricedFee={props.pricedFee} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: Metrics.section, padding: Metrics.section },
  note: { padding: Metrics.section, borderRadius: 8, backgroundColor: Colors.lightGreyLighter },
});
