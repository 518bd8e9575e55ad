import { useT } from 'App/base/translations/Translator';
import { useCountry } from 'App/context/country';
import { openRoute } from 'App/navigation/openRoute';
import { showAlert } from 'App/platform/alert';
import { LongList } from 'App/platform/longList';
import { useKeepFresh } from 'App/requests/useKeepFresh';
import { useLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import type { HostListing } from 'App/services/records';
import { useAppDispatch, useAppSelector } from 'App/state';
import MyCarsActions from 'App/state/myCars';
import { Tappable } from 'App/ui/buttons/Tappable';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { PictureView } from 'App/ui/photos/Picture';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useColumnWidth } from 'App/ui/theme/scale';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ShareCarButton } from '../ShareCarButton';
import { HostCarCard } from './HostCarCard';
import { useDeleteCar } from './useDeleteCar';

function openCar({ uuid, status }: HostListing): void {
  if (status === 'rejected') openRoute('CarRejectedScreen', { uuid });
  else if (status === 'incomplete') openRoute('ListingStepScreen');
  else openRoute('EditListingScreen', { uuid });
}

/** All listings of the host. */
export default function HostCarsScreen() {
  const dispatch = useAppDispatch();
  const { list, fetching, error } = useAppSelector(({ myCars }) => myCars);
  const { top, bottom } = useSafeAreaInsets();
  const goBack = useGoBack();
  const read = () => dispatch(MyCarsActions.myCarsRequest());
  // The pages above this one, such as a car's calendar, show the same records.
  useKeepFresh(read, { onVisit: read, evenCovered: true });
  const hasBegun = list.some(({ status }) => status === 'incomplete');
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <HeaderBar leftIcon={goBack && Images.leftArrow} leftAction={goBack} title="my_cars" />
      {list.length === 0 && fetching && <LoadingIndicator />}
      {list.length === 0 && !fetching && error && <LoadFailure onRetry={read} />}
      {(list.length > 0 || !(fetching || error)) && <CarGrid cars={list} />}
      <View style={[styles.bar, { paddingBottom: bottom + Metrics.section }]}>
        <ShareCarButton
          title={hasBegun ? 'continue_listing_btn' : 'share_my_car_btn'}
          pendingTitle="pending_approval_btn"
        />
      </View>
    </View>
  );
}

/** Two cars in a row. */
const pairsOf = (cars: readonly HostListing[]) =>
  cars.flatMap((car, index) => (index % 2 === 0 ? [[car, cars[index + 1]] as const] : []));

interface CarsProps {
  cars: readonly HostListing[];
}

function CarGrid({ cars }: CarsProps) {
  const askToDelete = useAskToDelete();
  const cardOf = (car: HostListing) => (
    <HostCarCard car={car} onPress={() => openCar(car)} onDelete={() => askToDelete(car)} />
  );
  return (
    <LongList
      data={pairsOf(cars)}
      keyOf={([car]) => car.uuid}
      header={<TrackerBanner cars={cars} />}
      contentStyle={styles.grid}
      renderRow={([left, right]) => (
        <View style={styles.row}>
          {cardOf(left)}
          {right ? cardOf(right) : <View style={styles.noCar} />}
        </View>
      )}
    />
  );
}

function useAskToDelete() {
  const t = useT();
  const deleteCar = useDeleteCar();
  return (car: HostListing) =>
    showAlert(
      t('confirmation_title'),
      t('delete_listing_question'),
      [
        { text: t('Cancel'), style: 'cancel' },
        { text: t('okay_btn'), onPress: () => void deleteCar(car) },
      ],
      { dismissible: false },
    );
}

/** In Malaysia, hosts can order a tracker for cars that have none. */
function TrackerBanner({ cars }: CarsProps) {
  const { code } = useCountry();
  return code === 'ID' ? null : <MalaysianBanner cars={cars} />;
}

const lacksTracker = ({ status, trackingDeviceRequest: order }: HostListing) =>
  status === 'approved' && (!order || order.status === 'incomplete');

function MalaysianBanner({ cars }: CarsProps) {
  const t = useT();
  const width = useColumnWidth();
  const size = { width, height: width * BANNER_SHAPE };
  const { data: list, isLoading } = useLoaded(api.getListingWithoutTracker);
  // Keeps the banner's place. Otherwise the cars would move down as it comes, and a tap on a car would order a tracker.
  if (isLoading && cars.some(lacksTracker)) return <View style={size} />;
  if (!list?.length) return null;
  return (
    <Tappable
      accessibilityLabel={t('request_korvi_track_btn')}
      onPress={() => openRoute('TrackersSelectScreen', { list })}
    >
      <PictureView picture={Images.hostTrackerBanner} {...size} fit="cover" />
    </Tappable>
  );
}

/** Height of the picture for each point of its width. */
const BANNER_SHAPE = 140 / 360;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  grid: { paddingBottom: Metrics.section },
  row: { flexDirection: 'row', gap: Metrics.section, margin: Metrics.section, marginBottom: 0 },
  noCar: { flex: 1 },
  bar: { padding: Metrics.section, borderTopWidth: 1, borderTopColor: Colors.lightGreyLight },
});
