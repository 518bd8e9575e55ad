/*
 * Shows one car's tracker order, looked up in the store by the `uuid` from the route. `standingOf`
 * reduces the order to one of four standings, and the page picks its alert, its body and its
 * button from that alone. A car without an order is offered one through PurchaseOrderScreen; an
 * order under way shows its delivery address instead of the general text.
 */
import type { TextKey } from 'App/base/translations/en';
import { useCountry } from 'App/context/country';
import { writeToSupport } from 'App/context/supportMail';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import type { TrackingDeviceRequest } from 'App/services/records';
import { useAppSelector } from 'App/state';
import { MyCarsSelectors } from 'App/state/myCars';
import { Tappable } from 'App/ui/buttons/Tappable';
import { FormButton } from 'App/ui/forms/FormButton';
import { Divider } from 'App/ui/lists/Divider';
import { ErrorAlert, SuccessAlert } from 'App/ui/pages/Alerts';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { addressLine, DEPOSIT } from './deposit';
import { HowTrackingWorks } from './HowTrackingWorks';
import type { TrackerParams } from './params';
import { AboutTrackers, TrackerBanner } from './TrackerBanner';

/**
 * "ordered" and "sent" show the order, "none" and "fitted" the general text. Only "none" has a
 * button that can be pressed, and "sent" and "fitted" have no button.
 */
type Standing = 'none' | 'ordered' | 'fitted' | 'sent';

/**
 * Needs both `status` and `shipped`: a completed order counts as "fitted" only once `shipped` is
 * set, and as "sent" before that.
 */
function standingOf(order: TrackingDeviceRequest | undefined): Standing {
  // An incomplete order counts as no order, so the host can request again.
  if (!order || order.status === 'incomplete') return 'none';
  // "requested" wins over `shipped`: such an order is "ordered" even if `shipped` is set.
  if (order.status === 'requested' || !order.shipped)
    return order.status === 'completed' ? 'sent' : 'ordered';
  // From here on `shipped` is set, so a status other than "completed" means "sent".
  return order.status === 'completed' ? 'fitted' : 'sent';
}

/** Whether the car has a tracker, and how far its order has come. */
export default function TrackerScreen({ route: { params } }: ScreenProps<TrackerParams>) {
  // Undefined when the store has no such car; the page then shows the standing "none".
  const car = useAppSelector(({ myCars }) => MyCarsSelectors.getItem(myCars, params.uuid)[0]);
  const { bottom } = useSafeAreaInsets();
  const order = car?.trackingDeviceRequest;
  const standing = standingOf(order);
  // The route finds the car by `uuid`, but an order takes its `id`. While that is undefined a
  // press does nothing. The comparison with undefined, rather than a truth test, lets an id of 0
  // through.
  const request = () => car?.id !== undefined && openRoute('PurchaseOrderScreen', { listings: [car.id] });
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.page}>
      <TrackerBanner />
      <View style={[styles.content, { paddingBottom: bottom + Metrics.section }]}>
        {standing === 'none' && <ErrorAlert section="not_protected_by_korvi_track" />}
        {standing === 'fitted' && <SuccessAlert section="protected_by_korvi_track" />}
        {standing === 'ordered' || standing === 'sent' ? <Order order={order} /> : <AboutTrackers />}
        {standing === 'fitted' && <SupportLink text="need_help_contact" />}
        <View style={styles.end}>
          {standing === 'none' && <FormButton title="request_korvi_track_btn" onPress={request} />}
          {standing === 'ordered' && <FormButton title="processing_btn" isValid={false} />}
        </View>
      </View>
    </ScrollView>
  );
}

/**
 * The name is blanked before `addressLine`, which drops empty parts, so the line begins with the
 * street and has no stray comma.
 */
const Order = ({ order }: { order: TrackingDeviceRequest | undefined }) => (
  <>
    <AppText lh={21}>
      <AppText tKey="get_extra_peace_of_mind" />{' '}
      <AppText tKey="refundable_deposit_applicable" value={{ value: `RM${DEPOSIT}` }} bold />
    </AppText>
    <HowTrackingWorks />
    <Divider />
    <AppText tKey="delivery_address" bold />
    {order?.deliveryAddress && <AppText bold>{addressLine({ ...order.deliveryAddress, name: '' })}</AppText>}
    <SupportLink text="not_your_address" />
  </>
);

function SupportLink({ text }: { text: TextKey }) {
  // The country's code is passed on to `writeToSupport` with the press.
  const { code } = useCountry();
  return (
    <Tappable reach={12} onPress={() => void writeToSupport(code)}>
      <AppText tKey={text} primaryColor underline />
    </Tappable>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  page: { flexGrow: 1 },
  content: { flexGrow: 1, gap: Metrics.section, padding: Metrics.section },
  end: { flexGrow: 1, justifyContent: 'flex-end' },
});
