/*
 * Lists a host's bookings as cards, with a notice on top, or a picture and advice when there are
 * none. Bookings and the function to answer them come from the caller, but reading them again is
 * done here, by a pull or a tap on the notice. Both ways run the same `onRefresh`, so the spinner
 * shows for either.
 */
import { PullToRefresh } from 'App/platform/pullToRefresh';
import type { Reservation } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { SteadyList } from 'App/ui/lists/SteadyList';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { type ImageKey, Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BookingRequestCard } from './BookingRequestCard';
import type { UpdateReservationStatus } from './RequestAnswer';
import { useReadReservations } from './useReadReservations';

/**
 * Affects only what an empty list says; the cards go by each booking's own status.
 */
export type ReservationListType = 'new' | 'accepted';

interface ReservationListProps {
  reservationList: readonly Reservation[];
  type: ReservationListType;
  loading: boolean;
  updateReservationStatus: UpdateReservationStatus;
}

/**
 * Keeps a flag of its own for the spinner, apart from `loading`, which tells of an answer being
 * sent.
 */
function useRefresh() {
  const read = useReadReservations();
  const [refreshing, setRefreshing] = useState(false);
  const onRefresh = async () => {
    setRefreshing(true);
    // The new bookings aren't taken from this call: the list changes when the caller passes
    // another `reservationList`. The wait is there to keep the spinner until the reading is over.
    await read();
    setRefreshing(false);
  };
  return { refreshing, onRefresh };
}

export function ReservationList(props: ReservationListProps) {
  // `loading` is one flag for the whole list, so while it is set every request on it shows as
  // busy, not just the one being answered.
  const { reservationList, type, loading, updateReservationStatus } = props;
  // The notice is left out of an empty list, where pulling still works, as the refresh control is
  // always there.
  const { refreshing, onRefresh } = useRefresh();
  return (
    <SteadyList
      data={reservationList}
      renderItem={({ item }) => (
        <BookingRequestCard item={item} loading={loading} updateReservationStatus={updateReservationStatus} />
      )}
      ListHeaderComponent={reservationList.length > 0 ? <Notice onRefresh={onRefresh} /> : null}
      ListEmptyComponent={<NoReservations type={type} />}
      refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={onRefresh} color={Colors.primary} />}
      contentContainerStyle={styles.content}
    />
  );
}

/** Also a button, for those who have no finger on a screen to pull with. */
const Notice = ({ onRefresh }: { onRefresh: () => void }) => (
  <View style={styles.notice}>
    <AppText tKey="unattented_request_will_be_rejected" caption />
    <Tappable onPress={onRefresh} reach={10}>
      <AppText tKey="pull_down_refresh" caption bold />
    </Tappable>
  </View>
);

/**
 * A `Record` over the list's type, so a new kind of list won't compile without its picture and
 * words. The pictures are kept as keys and looked up in `Images` when drawn.
 */
const EMPTY: Record<ReservationListType, { picture: ImageKey; title: string; text: string }> = {
  new: {
    picture: 'carExt',
    title: 'no_new_booking_request',
    text: 'remember_to_set_availability',
  },
  accepted: { picture: 'noBooking', title: 'no_upcoming_bookings', text: 'update_your_availability' },
};

function NoReservations({ type }: { type: ReservationListType }) {
  const { picture, title, text } = EMPTY[type];
  return (
    <View style={styles.empty}>
      <PictureView picture={Images[picture]} size={180} />
      <AppText tKey={title} title bold dark centered />
      <AppText tKey={text} centered />
    </View>
  );
}

/**
 * `flexGrow` on both `content` and `empty` lets a list without cards fill the height, so that its
 * picture and words stand in the middle.
 */
const styles = StyleSheet.create({
  // The last card can be scrolled out from under the chat button.
  content: { flexGrow: 1, paddingHorizontal: Metrics.section, paddingBottom: 96 },
  notice: {
    gap: 4,
    marginVertical: Metrics.halfSection,
    padding: 12,
    borderRadius: 8,
    backgroundColor: Colors.lightGreyLighter,
  },
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: Metrics.section },
});
