import { t } from 'App/base/translations/Translator';
import { useCountry } from 'App/context/country';
import { positionSoon } from 'App/context/location/findPosition';
import { CarCardContent } from 'App/domain/car/CarCardContent';
import { CarDetailsStyles } from 'App/domain/car/CarDetailsStyles';
import { carEventData } from 'App/domain/car/carCard';
import type { CarDetailsParams } from 'App/domain/car/visit';
import { instantsOf } from 'App/domain/period/bookingPeriod';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { goBack } from 'App/navigation/openRoute';
import { useIsHere } from 'App/requests/useIsHere';
import { useLoaded } from 'App/requests/useLoaded';
import { logEvent, streamEvent } from 'App/services/analytics';
import { api } from 'App/services/api';
import type { Listing, ListingDetails } from 'App/services/records';
import { useAppSelector } from 'App/state';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { Images } from 'App/ui/theme/images';
import { tellNextScreen } from 'App/ui/windows/flashMessage';
import { type NavigationProp, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CarPage } from './CarPage';
import { CarPhotoPage } from './CarPhotoPage';
import { type Visit, visitOf } from './visit';

export default function CarDetailsScreen({ route: { params } }: ScreenProps<CarDetailsParams>) {
  const { code = 'MY' } = useCountry();
  // A link names instants. They become other hours when the app finds out that it is not in the country of the last time.
  return <CarVisit key={params?.route?.startDate && code} params={params} />;
}

function CarVisit({ params }: { params: CarDetailsParams }) {
  // Read once: should the period begin while the page is open, `useBooking` takes it away and says so.
  const [visit] = useState(() => visitOf(params));
  const car = useCar(visit);
  if (!car) return <CarPreview car={params?.data} />;
  return <CarPage car={car} visit={visit} params={params ?? {}} />;
}

/** While the car's record loads: what the card that opened the page knows of the car, if there was one. */
function CarPreview({ car }: { car: Listing | undefined }) {
  const { top } = useSafeAreaInsets();
  if (!car) {
    return (
      <View style={[CarDetailsStyles.container, { paddingTop: top }]}>
        <HeaderBar leftIcon={Images.leftArrow} leftAction={goBack} />
        <LoadingIndicator animated />
      </View>
    );
  }
  return (
    <CarPhotoPage car={car}>
      <CarCardContent data={car} cardContentStyle={CarDetailsStyles.carDetailContent} />
      <LoadingIndicator animated style={styles.loading} />
    </CarPhotoPage>
  );
}

/** Removes this screen, even if another one was opened over it meanwhile. */
function useCloseScreen(): () => void {
  const navigation = useNavigation<NavigationProp<Record<string, object | undefined>>>();
  const { key: source } = useRoute();
  return () => navigation.dispatch(({ key: target }) => ({ ...StackActions.pop(), source, target }));
}

function logView(car: ListingDetails, origin: string): void {
  const data = { ...carEventData(car), origin };
  for (const key of ['view_listing', 'test_view_listing'])
    logEvent({ key, data }, ['leanplum', 'firebase', 'appsflyer']);
  void streamEvent({ data: { type: 'view_listing', ...data } });
}

/** Loads the car with its price for the period of the visit. Closes the screen if that fails. */
function useCar({ id, period, origin }: Visit): ListingDetails | null {
  const lastPosition = useAppSelector(({ location }) => location.location);
  const isHere = useIsHere();
  const closeScreen = useCloseScreen();
  const {
    data: car,
    isFailed,
    refusal,
  } = useLoaded(async () => {
    const position = await positionSoon(lastPosition);
    return api.getCarDetails(id ?? '', { ...instantsOf(period), ...position });
  }, id);
  const isGone = id === null || refusal !== null;

  useEffect(() => {
    if (car) logView(car, origin);
  }, [car]);
  useEffect(() => {
    if (!isGone && !isFailed) return;
    if (isHere()) tellNextScreen(t(isGone ? 'guest_car_gone' : 'network_error'), 'danger');
    closeScreen();
  }, [isGone, isFailed]);

  return car;
}

const styles = StyleSheet.create({
  loading: { minHeight: 240 },
});
