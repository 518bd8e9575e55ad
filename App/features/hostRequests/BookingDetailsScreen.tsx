/*
 * Shows a single booking and lets the host answer it. `useLoadedInView` supplies the data and
 * `load`, which also serves the repeated looks, the retry after a failure and the footer's
 * `readAgain`. The host's own answer is kept apart in `given` and is laid over the data only for
 * display.
 */
import { useT } from 'App/base/translations/Translator';
import { api } from 'App/services/api';
import type { ScreenProps } from 'App/shell/navigation/lazyScreen';
import { goBack } from 'App/shell/navigation/openRoute';
import { showFlashMessage } from 'App/ui/flashMessage';
import { HeaderBar } from 'App/ui/HeaderBar';
import { LoadFailure } from 'App/ui/LoadFailure';
import { LoadingIndicator } from 'App/ui/LoadingIndicator';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { useLoadedInView } from 'App/ui/useLoadedInView';
import { useNextLooks } from 'App/ui/useNextLooks';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ReservationDetails } from './details/ReservationDetails';
import { ReservationFooter } from './details/ReservationFooter';
import { isUpcoming } from './isUpcoming';
import type { ReservationParams } from './params';
import { type Answer, answeredBy } from './useRequestAnswer';

/** One booking of the host's car, read anew at each return. */
export default function BookingDetailsScreen({ route: { params } }: ScreenProps<ReservationParams>) {
  const t = useT();
  const { top } = useSafeAreaInsets();
  const { data, isFailed, refusal, load } = useLoadedInView(() =>
    api.getReservationDetails(params.bookingId),
  );
  // The guest may take a request back, hand in an inspection or go on without the host, at any moment.
  useNextLooks(load, data !== null && (data.status === 'requested' || isUpcoming(data)));
  // Undefined until the footer reports an answer. The details get the reservation with this answer
  // applied, whereas the footer gets the data as read, plus the answer beside it.
  const [given, setGiven] = useState<Answer>();
  // A refusal counts only while there is no data: a booking already on the screen stays there when
  // a later read is refused.
  const isUnknown = !data && refusal !== null;
  // Depends on `isUnknown` alone, so that further renders neither repeat the message nor go back a
  // second time.
  useEffect(() => {
    if (!isUnknown) return;
    showFlashMessage(t('reservation_unknown'));
    goBack();
  }, [isUnknown]);
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <HeaderBar leftIcon={Images.leftArrow} leftAction={goBack} title="booking_details_header" />
      {data ? (
        <>
          <ReservationDetails reservation={answeredBy(data, given)} />
          <ReservationFooter reservation={data} given={given} onGiven={setGiven} readAgain={load} />
        </>
      ) : (
        <Waiting isFailed={isFailed} load={load} />
      )}
    </View>
  );
}

/**
 * Stands in while there is no data; a failed read offers `load` again instead of an endless
 * indicator.
 */
const Waiting = ({ isFailed, load }: { isFailed: boolean; load: () => void }) =>
  isFailed ? <LoadFailure onRetry={load} /> : <LoadingIndicator />;

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.background } });
