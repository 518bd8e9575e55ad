/*
 * Picks what the host tab shows and keeps the records behind that choice up to date.
 * `useHostRecords` reads the cars and the verification state from the store, `hostView` turns them
 * into one of four views, and the screen draws just that one. Visits and the button to try again
 * share the same `load`.
 */
import { useScreenView } from 'App/context/useScreenView';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { useKeepFresh } from 'App/requests/useKeepFresh';
import { useAppDispatch, useAppSelector } from 'App/state';
import MyCarsActions from 'App/state/myCars';
import UserActions from 'App/state/user';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { Colors } from 'App/ui/theme/Colors';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { OverviewParams } from '../params';
import { HostIntroduction } from './HostIntroduction';
import { HostReservations } from './HostReservations';
import { hostView } from './overviewRules';

/** Loads the member's verification state and cars: at the first visit, and at later ones what is missing or may have changed. */
function useHostRecords() {
  const dispatch = useAppDispatch();
  const cars = useAppSelector((state) => state.myCars);
  const isVerified = useAppSelector((state) => state.user.info?.kycStatus === 'approved');
  // Kept by the mounted screen and never set back, so a later reading does not bring the spinner
  // back for a member without a car.
  const [isKnown, setKnown] = useState(false);
  // Leaves out what is settled: an approved member with two known cars causes no request, one
  // without a car asks for the cars each time.
  const load = () =>
    Promise.all([
      isVerified || dispatch(UserActions.userRequest()),
      (isKnown && cars.list.length > 0) || dispatch(MyCarsActions.myCarsRequest()),
    ]);
  useEffect(() => {
    // Compared with false, as null means that nothing was asked for yet.
    if (cars.fetching === false) setKnown(true);
  }, [cars.fetching]);
  const view = hostView(cars, isKnown);
  // Between visits there is a reason to load only after a failure or until the member is approved.
  // `onVisit` has no such condition, as `load` itself skips what is there.
  useKeepFresh(() => (view === 'failed' || !isVerified) && load(), { onVisit: load });
  return { view, load };
}

export default function OverviewScreen({ route: { params } }: ScreenProps<OverviewParams>) {
  const { view, load } = useHostRecords();
  const { top } = useSafeAreaInsets();
  useScreenView('HostScreen');
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      {view === 'waiting' && <LoadingIndicator />}
      {view === 'failed' && <LoadFailure onRetry={load} />}
      {view === 'introduction' && <HostIntroduction />}
      {view === 'reservations' && <HostReservations firstTab={params?.tab} />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.background } });
