import { isHostOf } from 'App/domain/inspection/isHostOf';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { useFreshlyLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import type { Id } from 'App/services/records';
import { useAppSelector } from 'App/state';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { StyleSheet, View } from 'react-native';
import { GuestCode } from './detail/GuestCode';
import { HostAnswer } from './detail/HostAnswer';
import { InspectionBody } from './detail/InspectionBody';
import { useLeaveDetails } from './detail/useLeaveDetails';
import type { InspectionDetailParams } from './params';

type Booking = InspectionDetailParams['booking'];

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

const NotFound = () => (
  <View style={styles.middle}>
    <AppText tKey="inspection_not_found" title centered />
  </View>
);

function Details({ id, booking, isHost }: { id: Id; booking: Booking; isHost: boolean }) {
  const { data, isLoading, isFailed, load } = useFreshlyLoaded(
    () => api.getBookingInspection({ bookingInspectionId: id }),
    // Under the eyes of a host nothing changes: they would agree to what they have not seen.
    (inspection) => !isHost && inspection?.status === 'pending',
  );
  // The id may come from a code that somebody shows: nobody answers for another booking's photos.
  if (data && String(data.bookingId) === String(booking.id)) {
    return (
      <>
        <InspectionBody inspection={data} />
        {isHost ? (
          <HostAnswer booking={booking} inspection={data} readAgain={load} />
        ) : (
          <GuestCode booking={booking} inspection={data} />
        )}
      </>
    );
  }
  if (isLoading) return <LoadingIndicator />;
  return isFailed ? <LoadFailure onRetry={load} /> : <NotFound />;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32 },
});
