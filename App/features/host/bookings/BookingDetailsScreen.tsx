/*
 * Loads one booking by the id in the route and shows its details above a footer in which the host
 * answers it. The loaded record and the host's answer are kept apart: the details get both merged
 * by `withAnswer`, while the footer gets them separately and reports a new answer through
 * `setGiven`. Until there is data the page shows a spinner or a retry view, and a refused read
 * without data leads back to the previous screen.
 */
import { useT } from 'App/base/translations/Translator';
import { isUpcoming } from 'App/domain/booking/bookingStatus';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { goBack } from 'App/navigation/openRoute';
import { useFreshlyLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import type { Id } from 'App/services/records';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { tellNextScreen } from 'App/ui/windows/flashMessage';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ReservationDetails } from './ReservationDetails';
import { ReservationFooter } from './ReservationFooter';
import { type Answer, withAnswer } from './useRequestAnswer';

export interface ReservationParams {
  bookingId: Id;
}

/** One booking of the host's car. */
export default function BookingDetailsScreen({ route: { params } }: ScreenProps<ReservationParams>) {
  const t = useT();
  const { top } = useSafeAreaInsets();
  // The second function is also written for null, when there is no booking to judge:
  // `booking?.status` is then undefined, and the null test keeps `isUpcoming` from being called.
  const { data, isFailed, refusal, load } = useFreshlyLoaded(
    () => api.getReservationDetails(params.bookingId),
    // At any moment the guest may withdraw the request, hand in an inspection or go on without the host.
    (booking) => booking?.status === 'requested' || (booking !== null && isUpcoming(booking)),
  );
  const [given, setGiven] = useState<Answer>();
  // A refusal counts only while there is no data. If a later read is refused but a booking is
  // still held, the host stays on the page.
  const isUnknown = !data && refusal !== null;
  // The effect depends on the boolean alone, so it acts when the booking turns out to be unknown
  // and not again on each render. The message is handed over before `goBack`, since it is meant
  // for the screen that appears next.
  useEffect(() => {
    if (!isUnknown) return;
    tellNextScreen(t('reservation_unknown'));
    goBack();
  }, [isUnknown]);
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <HeaderBar leftIcon={Images.leftArrow} leftAction={goBack} title="booking_details_header" />
      {data ? (
        <>
          <ReservationDetails reservation={withAnswer(data, given)} />
          <ReservationFooter reservation={data} given={given} onGiven={setGiven} readAgain={load} />
        </>
      ) : (
        <Waiting isFailed={isFailed} load={load} />
      )}
    </View>
  );
}

/**
 * Both outcomes of having no data: a failure offers the same `load` that the footer uses to read
 * again, anything else counts as still loading.
 */
const Waiting = ({ isFailed, load }: { isFailed: boolean; load: () => void }) =>
  isFailed ? <LoadFailure onRetry={load} /> : <LoadingIndicator />;

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.background } });
