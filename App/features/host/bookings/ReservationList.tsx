import { useT } from 'App/base/translations/Translator';
import { PullToRefresh } from 'App/platform/pullToRefresh';
import type { Reservation } from 'App/services/records';
import { useAppDispatch, useAppSelector } from 'App/state';
import ReservationActions from 'App/state/reservation';
import { Tappable } from 'App/ui/buttons/Tappable';
import { SteadyList } from 'App/ui/lists/SteadyList';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UpdateReservationStatus } from './AnswerButtons';
import { BookingRequestCard } from './BookingRequestCard';
import { NoBookings, type NoBookingsProps } from './NoBookings';
import { useRequestAnswer } from './useRequestAnswer';

type ReservationListType = 'new' | 'accepted';

interface ReservationListContainerProps {
  list: readonly Reservation[];
  type: ReservationListType;
}

/** The host's bookings of one kind, with the means to answer new requests. */
export function ReservationListContainer({ list, type }: ReservationListContainerProps) {
  const dispatch = useAppDispatch();
  const { isSending, submit } = useRequestAnswer({
    readAgain: useReadReservations(),
    // With a yes, other requests for the same days are declined, too.
    onAnswered: () => void dispatch(ReservationActions.reservationRequest()),
  });
  return (
    <ReservationList
      reservationList={list}
      type={type}
      loading={isSending}
      updateReservationStatus={submit}
    />
  );
}

/** Requests that nobody answers are declined, so a host has to know when the list on the screen is an old one. */
export function useReadReservations(): () => Promise<void> {
  const t = useT();
  const dispatch = useAppDispatch();
  const hasList = useAppSelector(({ reservation }) => reservation.list !== null);
  return async () => {
    const { kind } = await dispatch(ReservationActions.reservationRequest());
    if (hasList && (kind === 'failed' || kind === 'refused')) showFlashMessage(t('list_is_old'), 'warning');
  };
}

interface ReservationListProps {
  reservationList: readonly Reservation[];
  type: ReservationListType;
  loading: boolean;
  updateReservationStatus: UpdateReservationStatus;
}

function ReservationList(props: ReservationListProps) {
  const { reservationList, type, loading, updateReservationStatus } = props;
  const read = useReadReservations();
  const [refreshing, setRefreshing] = useState(false);
  const onRefresh = async () => {
    setRefreshing(true);
    await read();
    setRefreshing(false);
  };
  return (
    <SteadyList
      data={reservationList}
      renderItem={({ item }) => (
        <BookingRequestCard item={item} loading={loading} updateReservationStatus={updateReservationStatus} />
      )}
      ListHeaderComponent={reservationList.length > 0 ? <Notice onRefresh={onRefresh} /> : null}
      ListEmptyComponent={<NoBookings {...EMPTY[type]} />}
      refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={onRefresh} color={Colors.primary} />}
      contentContainerStyle={styles.content}
    />
  );
}

/** Its text is also a button, for people who use a mouse or a keyboard and can't pull the list. */
const Notice = ({ onRefresh }: { onRefresh: () => void }) => (
  <View style={styles.notice}>
    <AppText tKey="unattented_request_will_be_rejected" caption />
    <Tappable onPress={onRefresh} reach={10}>
      <AppText tKey="pull_down_refresh" caption bold />
    </Tappable>
  </View>
);

const EMPTY: Record<ReservationListType, NoBookingsProps> = {
  new: {
    picture: 'carExt',
    title: 'no_new_booking_request',
    text: 'remember_to_set_availability',
  },
  accepted: { picture: 'noBooking', title: 'no_upcoming_bookings', text: 'update_your_availability' },
};

const styles = StyleSheet.create({
  // Leaves room to scroll the last card out from under the chat button.
  content: { flexGrow: 1, paddingHorizontal: Metrics.section, paddingBottom: 96 },
  notice: {
    gap: 4,
    marginVertical: Metrics.halfSection,
    padding: 12,
    borderRadius: 8,
    backgroundColor: Colors.lightGreyLighter,
  },
});
