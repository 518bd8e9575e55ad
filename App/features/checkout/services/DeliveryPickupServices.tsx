/*
 * Draws the delivery and pickup rows of a booking, a note about closed hours and the sum of both
 * services. The selection and addresses belong to the parent: rows report back with their `kind`,
 * which is added here, so one set of callbacks serves both. Prices are taken from the booking
 * lines of the quote.
 */
import { useT } from 'App/base/translations/Translator';
import { WEB_LINKS } from 'App/context/country';
import type { Address, Quote } from 'App/services/records';
import { AppText } from 'App/ui/text/AppText';
import { formatPrice } from 'App/ui/text/formatPrice';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { CarServiceRow } from './CarServiceRow';
import {
  closedService,
  type ServiceChoice,
  type ServiceHours,
  type ServiceKind,
  servicePrice,
} from './carServices';
import { ServicesHeading } from './ServicesHeading';

interface DeliveryPickupServicesProps {
  allowDelivery?: boolean;
  carDelivery: ServiceChoice;
  carPickup: ServiceChoice;
  /**
   * `dropoff` opens the delivery row and `pickup` the pickup row.
   */
  addonEnable: ServiceHours;
  /** Nobody knows yet which services are open. */
  areHoursLoading: boolean;
  pricing: Quote;
  /** The back end has refused one of the addresses. */
  error?: boolean;
  toggleSelection: (kind: ServiceKind) => void;
  setAddress: (kind: ServiceKind, address: Address) => void;
  /**
   * Takes no `kind`, as a deleted address may be in use for both services.
   */
  dropAddress: (deleted: Address) => void;
}

/** Malaysia: the guest can have the car delivered, and fetched at the end. */
export function DeliveryPickupServices(props: DeliveryPickupServicesProps) {
  const { carDelivery, carPickup, addonEnable, pricing, error = false } = props;
  if (!props.allowDelivery) return null;
  // Worked out once for the rows and the total, so that the sum matches the prices shown above it.
  const prices = {
    delivery: servicePrice(pricing.bookingLines, 'delivery'),
    pickup: servicePrice(pricing.bookingLines, 'pickup'),
  };
  // Called as a plain function, not used as a component: a component created in here would be a
  // new type on each render, and its rows would be mounted anew. The check for undefined keeps two
  // services without a `placeId` from counting as having the same address.
  const row = (kind: ServiceKind, choice: ServiceChoice, isOpen: boolean) => (
    <CarServiceRow
      kind={kind}
      choice={choice}
      price={prices[kind]}
      isOpen={isOpen}
      isRefused={error}
      isSameAsDelivery={
        kind === 'pickup' &&
        choice.data?.placeId !== undefined &&
        choice.data.placeId === carDelivery.data?.placeId
      }
      onToggle={() => props.toggleSelection(kind)}
      onAddress={(address) => props.setAddress(kind, address)}
      onDelete={props.dropAddress}
    />
  );
  // The note waits for the hours, as it could otherwise call a service closed or unknown while
  // they are still loading.
  return (
    <View style={styles.block}>
      <ServicesHeading help={WEB_LINKS.FaqDelivery} />
      {!props.areHoursLoading && <ClosedNote hours={addonEnable} />}
      {row('delivery', carDelivery, addonEnable.dropoff)}
      {row('pickup', carPickup, addonEnable.pickup)}
      <View style={styles.total}>
        <AppText tKey="service_total" bold />
        <AppText bold color={Colors.green}>
          {formatPrice(prices.delivery.total + prices.pickup.total, 'myr')}
        </AppText>
      </View>
    </View>
  );
}

/** Says in which hours the closed service is open, or that they are unknown. */
function ClosedNote({ hours }: { hours: ServiceHours }) {
  const t = useT();
  const closed = closedService(hours);
  if (!closed) return null;
  // Without hours both are undefined, and the text for unknown hours is chosen. The `hours` value
  // is built in either case.
  const [from, to] = closed.hours ?? [];
  const service = t(closed.service);
  return (
    <AppText
      caption
      lh={17}
      style={styles.note}
      tKey={from ? 'service_closed' : 'service_unknown'}
      value={{ service, hours: t('service_hours', { from, to }) }}
    />
  );
}

const styles = StyleSheet.create({
  block: { gap: Metrics.section, padding: Metrics.section },
  note: { padding: Metrics.section, borderRadius: 8, backgroundColor: Colors.lightGreyLighter },
  total: { flexDirection: 'row', justifyContent: 'flex-end', gap: Metrics.halfSection },
});
