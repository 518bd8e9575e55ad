/*
 * Lists the bookings of one car under three tabs: new requests, accepted bookings and history.
 * `useCarBookings` reads them into the store, repeats that on visits and at an interval, and holds
 * the list back until this page has had an answer of its own. `BookingTabs` then splits the list
 * by tag and sends the host's answers to requests, after which the list is read again. The car's
 * `uuid` ties these parts together: the reading, the count of open requests and the subtitle all
 * go by it.
 */
import type { TextKey } from 'App/base/translations/en';
import { BookingStatusTag } from 'App/domain/booking/BookingStatusTag';
import { BookingTimeline, timelineOf } from 'App/domain/booking/BookingTimeline';
import { MemberAvatar } from 'App/domain/person/Avatar';
import { fullName } from 'App/domain/person/profileUser';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import { POLL_INTERVAL, useKeepFresh } from 'App/requests/useKeepFresh';
import type { Reservation } from 'App/services/records';
import { useAppDispatch, useAppSelector } from 'App/state';
import ListingReservationActions from 'App/state/listingReservation';
import { Tappable } from 'App/ui/buttons/Tappable';
import { Card } from 'App/ui/lists/Card';
import { SteadyList } from 'App/ui/lists/SteadyList';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { TabbedPages } from 'App/ui/pages/TabbedPages';
import { TitledPage } from 'App/ui/pages/TitledPage';
import { AppText } from 'App/ui/text/AppText';
import { Metrics } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { OwnListingParams } from '../params';
import { useOwnListing } from '../useOwnListing';
import { BookingRequestCard } from './BookingRequestCard';
import { NoBookings, type NoBookingsProps } from './NoBookings';
import { useLowerRequestCount, useRequestAnswer } from './useRequestAnswer';

interface Tab {
  /**
   * Also chooses the card: 'new' gets the one with answer buttons and 'history' the one with a
   * status tag. Renaming a key here means changing the comparisons in `BookingTabs` too.
   */
  key: string;
  name: TextKey;
  /**
   * Compared with the `tag` of each booking, not with its status. A booking whose tag matches none
   * of the tabs is not shown on this page.
   */
  tag: Reservation['tag'];
  /** What is shown in place of an empty list. */
  empty: NoBookingsProps;
}

/**
 * The tabs are handed over in this order, so moving an entry moves its tab.
 */
const TABS: readonly Tab[] = [
  {
    key: 'new',
    name: 'new_tag',
    tag: 'new-request',
    empty: { picture: 'carExt', title: 'no_upcoming_bookings', text: 'remember_to_set_availability' },
  },
  {
    key: 'accepted',
    name: 'accepted_status_tag',
    tag: 'accepted',
    empty: { picture: 'noBooking', title: 'no_upcoming_bookings', text: 'always_check_for_availability' },
  },
  {
    key: 'history',
    name: 'rent_history_header',
    tag: 'history',
    empty: { picture: 'noRental', title: 'no_completed_bookings', text: 'cars_that_has_completed' },
  },
];

/** The slice holds the bookings of one car at a time: those of another one must not be shown for this. */
function useCarBookings(uuid: string) {
  const dispatch = useAppDispatch();
  // May still hold another car's bookings when the page opens, which is why it is returned only
  // once `isKnown` is true.
  const list = useAppSelector(({ listingReservation }) => listingReservation.list);
  /** Whether this page has read them. Undefined as long as no answer is there. */
  const [isKnown, setKnown] = useState<boolean>();
  // Reads the bookings into the store and notes how it went. Once a read has succeeded, later
  // failures leave the list on screen: undefined becomes false after a failure, false becomes true
  // after 'done', and true stays true after another failure.
  const read = async () => {
    const { kind } = await dispatch(ListingReservationActions.listingReservationRequest({ uuid }));
    // A cancelled read says nothing about the bookings, so it neither reveals the list nor counts
    // as a failure. The updater form matters because reads overlap with renders: it works on the
    // latest value, not on the one this closure saw.
    if (kind !== 'cancelled') setKnown((wasKnown) => wasKnown || kind === 'done');
  };
  // Goes back to undefined first, so that the spinner takes the place of the failure view while
  // the new read runs.
  const retry = () => {
    setKnown(undefined);
    void read();
  };
  // Guests send and withdraw requests at any moment.
  useKeepFresh(read, { onVisit: read, every: POLL_INTERVAL });
  // Three outcomes for the page: a list, a failure, or neither, which means loading. `hasFailed`
  // compares with false because undefined must not count as a failure.
  return { list: isKnown ? list : null, hasFailed: isKnown === false, read, retry };
}

/** All bookings of one of the host's cars. */
export default function ListingReservationScreen({ route: { params } }: ScreenProps<OwnListingParams>) {
  const { uuid } = params;
  // The page does not wait for the car: as long as it is not there, the subtitle is simply
  // undefined.
  const car = useOwnListing(uuid);
  const { list, hasFailed, read, retry } = useCarBookings(uuid);
  return (
    <TitledPage title="bookings_menu" subtitle={car?.registrationNo}>
      {list && <BookingTabs uuid={uuid} bookings={list} read={read} />}
      {!list && (hasFailed ? <LoadFailure onRetry={retry} /> : <LoadingIndicator />)}
    </TitledPage>
  );
}

interface BookingTabsProps extends OwnListingParams {
  bookings: readonly Reservation[];
  /**
   * Resolves when the store has been updated. The callbacks below do not wait for it, hence the
   * `void`.
   */
  read: () => Promise<void>;
}

function BookingTabs({ uuid, bookings, read }: BookingTabsProps) {
  const lowerRequestCount = useLowerRequestCount(uuid);
  // One instance serves all request cards, so `isSending` marks every card as loading while a
  // single answer is under way.
  const { isSending, submit } = useRequestAnswer({
    readAgain: () => void read(),
    // Only an answer that went through lowers the count of open requests; `readAgain` fetches the
    // list and leaves the count alone.
    onAnswered: () => {
      lowerRequestCount();
      void read();
    },
  });
  return (
    <TabbedPages
      tabs={TABS.map(({ key, name, tag, empty }) => {
        // The count and the page come from the same filtered list, so the number on a tab agrees
        // with its rows. Of five bookings with two tagged 'accepted', that tab shows 2.
        const list = bookings.filter((booking) => booking.tag === tag);
        const page = (
          <SteadyList
            key={key}
            data={list}
            renderItem={({ item }) =>
              key === 'new' ? (
                <BookingRequestCard item={item} loading={isSending} updateReservationStatus={submit} />
              ) : (
                <ReservationSummaryCard item={item} history={key === 'history'} />
              )
            }
            ListEmptyComponent={<NoBookings {...empty} />}
            contentContainerStyle={styles.list}
          />
        );
        return { key, name, count: list.length, page };
      })}
    />
  );
}

/**
 * The row for accepted and past bookings; it opens the details screen like the request card, but
 * has no buttons. `history` adds the status tag, which the accepted tab does without.
 */
function ReservationSummaryCard({ item, history }: { item: Reservation; history: boolean }) {
  const { id, user, status } = item;
  return (
    <Tappable onPress={() => openRoute('BookingDetailsScreen', { bookingId: id })}>
      <Card style={styles.card}>
        <MemberAvatar user={user} />
        <View style={styles.about}>
          <AppText bold caption>
            {fullName(user)}
          </AppText>
          <BookingTimeline data={timelineOf(item)} />
        </View>
        {history && <BookingStatusTag status={status} />}
      </Card>
    </Tappable>
  );
}

/**
 * `flexGrow: 1` lets the content fill the page even with no rows, which gives `NoBookings` the
 * height it needs to centre itself.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingHorizontal: Metrics.section, paddingBottom: Metrics.section },
  card: { flexDirection: 'row', gap: Metrics.halfSection, marginVertical: 5, padding: 15 },
  about: { flex: 1, gap: 10 },
});
