import { initSupportChat } from 'App/context/supportChat';
import { openRoute } from 'App/navigation/openRoute';
import { POLL_INTERVAL, useKeepFresh } from 'App/requests/useKeepFresh';
import { useAppDispatch, useAppSelector } from 'App/state';
import ReservationActions from 'App/state/reservation';
import { LiveChatButton } from 'App/ui/buttons/LiveChatButton';
import { Tappable } from 'App/ui/buttons/Tappable';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { TabbedPages } from 'App/ui/pages/TabbedPages';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { ReservationListContainer, useReadReservations } from '../bookings/ReservationList';
import type { HostTab } from '../params';
import { countOf, reservationsByTab } from './overviewRules';

const TABS = [
  { key: 'new', name: 'new_tag' },
  { key: 'accepted', name: 'rent_upcoming_header' },
] as const;

/** For members with a car: who wants to book it, and which bookings are coming up. */
export function HostReservations({ firstTab }: { firstTab?: HostTab }) {
  const { list, fetching, error } = useAppSelector((state) => state.reservation);
  const dispatch = useAppDispatch();
  const load = useReadReservations();
  // Guests send and withdraw requests at any moment. As long as there is no list, each reading shows a spinner: it would take
  // away the button to try again.
  useKeepFresh(() => dispatch(ReservationActions.reservationRequest()), {
    onVisit: load,
    every: list !== null && POLL_INTERVAL,
  });

  // Requests that nobody answers are declined, so a list that failed to load must not look like an empty one.
  if (!list) return error && !fetching ? <LoadFailure onRetry={() => void load()} /> : <LoadingIndicator />;
  return (
    <>
      <HostHeader />
      <ReservationTabs byTab={reservationsByTab(list)} firstKey={firstTab} />
      <LiveChatButton size="big" onPress={() => initSupportChat()} containerStyle={styles.chat} />
    </>
  );
}

interface ReservationTabsProps {
  byTab: ReturnType<typeof reservationsByTab>;
  firstKey?: HostTab;
}

function ReservationTabs({ byTab, firstKey }: ReservationTabsProps) {
  return (
    <TabbedPages
      firstKey={firstKey}
      tabs={TABS.map((tab) => ({
        ...tab,
        count: countOf(byTab[tab.key]),
        page: <ReservationListContainer key={tab.key} type={tab.key} list={byTab[tab.key]} />,
      }))}
    />
  );
}

const HostHeader = () => (
  <View style={styles.header}>
    <AppText tKey="guest_host_title" accessibilityRole="header" bold title dark />
    <Tappable reach={10} onPress={() => openRoute('HostCarsScreen')} style={styles.cars}>
      <PictureView picture={Images.carFrontPrimary} />
      <AppText tKey="my_cars" caption bold primaryColor />
    </Tappable>
  </View>
);

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: Metrics.section,
  },
  cars: { alignItems: 'center' },
  chat: { position: 'absolute', right: Metrics.halfSection, bottom: Metrics.halfSection },
});
