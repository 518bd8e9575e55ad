/*
 * Draws the bookings of one tab as a list that can be refreshed. What it shows depends on two
 * things: whether there are bookings to draw, and what the load says about itself. Bookings at
 * hand are drawn even while a load runs or after it failed. The spinner, the failure page and the
 * empty message are for a list without any. Retrying, pulling and the refresh button call the same
 * load.
 */
import { PullToRefresh } from 'App/platform/pullToRefresh';
import type { Booking } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { SteadyList } from 'App/ui/lists/SteadyList';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import type { RentalTab } from './bookingStages';
import { BookingCard } from './cards/BookingCard';
import type { BookingsLoad } from './useBookings';

/**
 * The load state comes from the caller together with the data, so both must belong to the same
 * tab.
 */
interface BookingListProps extends BookingsLoad {
  tab: RentalTab;
  data: readonly Booking[];
}

export function BookingList({ tab, data, isLoading, isKnown, load }: BookingListProps) {
  // Loading is checked before failure: a first load is not known yet either, and would otherwise
  // flash the failure page. With 0 bookings, loading gives the spinner, not loading and unknown
  // gives the failure, and known gives the empty message.
  if (!data.length && isLoading) return <LoadingIndicator />;
  // A list that failed to load must not look like an empty one.
  if (!data.length && !isKnown) return <LoadFailure onRetry={load} />;
  return (
    <SteadyList
      data={data}
      renderItem={({ item }) => <BookingCard item={item} history={tab === 'history' || undefined} />}
      ListHeaderComponent={data.length > 0 && tab !== 'active' ? <Refresh onPress={load} /> : null}
      ListEmptyComponent={<NoBookings tab={tab} />}
      refreshControl={<PullToRefresh refreshing={isLoading} onRefresh={load} color={Colors.primary} />}
      contentContainerStyle={styles.content}
    />
  );
}

/** Does the same as pulling the list, for people who use a mouse or a keyboard. */
const Refresh = ({ onPress }: { onPress: () => void }) => (
  <Tappable onPress={onPress} style={styles.refresh}>
    <AppText tKey="pull_down_refresh" caption bold />
  </Tappable>
);

/**
 * Shared by the active and the upcoming tab, which therefore show the same message when empty.
 */
const NO_TRIPS = {
  picture: Images.noReservationRequest,
  title: 'rent_no_upcoming',
  text: 'rent_now_is_time',
} as const;
/**
 * Needs an entry for each tab, since the lookup in NoBookings has no fallback.
 */
const EMPTY = {
  active: NO_TRIPS,
  upcoming: NO_TRIPS,
  history: { picture: Images.noRental, title: 'no_rental_history', text: 'no_rental_history_subtitle' },
} as const;

function NoBookings({ tab }: { tab: RentalTab }) {
  const { picture, title, text } = EMPTY[tab];
  return (
    <View style={styles.empty}>
      <PictureView picture={picture} size={180} />
      <AppText tKey={title} bold dark centered />
      <AppText tKey={text} centered lighter={tab === 'history'} />
    </View>
  );
}

/**
 * The content grows to the full height even when the list is short. The empty message needs that
 * to stand in the middle of the page.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: Metrics.section, paddingBottom: Metrics.section },
  refresh: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    marginVertical: Metrics.halfSection,
    borderRadius: 8,
    backgroundColor: Colors.lightGreyLighter,
  },
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: Metrics.section },
});
