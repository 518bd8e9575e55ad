import type { TextKey } from 'App/base/translations/en';
import { isHostOf } from 'App/domain/inspection/inspections';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { goBack, openRoute } from 'App/navigation/openRoute';
import { useFreshlyLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import type { Booking, BookingInspection, Id } from 'App/services/records';
import { useAppSelector } from 'App/state';
import { Button } from 'App/ui/buttons/Button';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { useNavigationState } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { ActionBar, actionStyle } from './detail/ActionBar';
import { HostAnswer } from './detail/HostAnswer';
import { InspectionBody } from './detail/InspectionBody';

export interface InspectionDetailParams {
  booking: Booking;
  bookingInspectionId?: Id;
  title?: TextKey;
}

/** One inspection, for the guest and for the host, who answers it here. */
export default function CarInspectionDetailScreen({
  route: { params },
}: ScreenProps<InspectionDetailParams>) {
  const { booking, bookingInspectionId: id, title } = params;
  const isHost = useAppSelector(({ user }) => isHostOf(booking, user.info));
  return (
    <View style={styles.page}>
      <HeaderBar leftIcon={Images.leftArrow} leftAction={useLeaveDetails(booking, isHost)} title={title} />
      {id === undefined ? <NotFound /> : <Details key={id} {...{ id, booking, isHost }} />}
    </View>
  );
}

/** Leads to the booking: its page lies below this one, unless the inspection was opened from the list of bookings. */
function useLeaveDetails(booking: Booking, isHost: boolean): () => void {
  const isAboveTabs = useNavigationState(({ routes, index }) => routes[index - 1]?.name === 'AppTab');
  return () => {
    goBack();
    if (!isAboveTabs) return;
    if (isHost) openRoute('BookingDetailsScreen', { bookingId: booking.id });
    else openRoute('RentBookingDetailsScreen', { item: booking });
  };
}

const NotFound = () => (
  <View style={styles.middle}>
    <AppText tKey="inspection_not_found" title centered />
  </View>
);

function Details({ id, booking, isHost }: { id: Id; booking: Booking; isHost: boolean }) {
  const { data, isLoading, isFailed, load, refresh } = useFreshlyLoaded(
    () => api.getBookingInspection({ bookingInspectionId: id }),
    // While a host looks at the photos nothing changes: they would agree to something that they have not seen.
    (inspection) => !isHost && inspection?.status === 'pending',
  );
  // The id may come from a code that somebody shows: it must not lead a host to the photos of another booking.
  if (data && String(data.bookingId) === String(booking.id)) {
    return (
      <>
        <InspectionBody inspection={data} />
        {isHost && <HostAnswer booking={booking} inspection={data} readAgain={refresh} />}
        {!isHost && data.status === 'pending' && <CodeBar inspection={data} booking={booking} />}
      </>
    );
  }
  if (isLoading) return <LoadingIndicator />;
  return isFailed ? <LoadFailure onRetry={load} /> : <NotFound />;
}

/** While the host has not answered, the guest can show them the code that leads here. */
const CodeBar = ({ inspection, booking }: { inspection: BookingInspection; booking: Booking }) => (
  <ActionBar>
    <Button
      small
      title="show_qrcode_btn"
      onPress={() => openRoute('CarInspectionQRCodeScreen', { inspection, bookingId: booking.id })}
      buttonStyles={actionStyle}
    />
  </ActionBar>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32 },
});
