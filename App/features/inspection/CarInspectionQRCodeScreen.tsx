import { useT } from 'App/base/translations/Translator';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { goBack, openRoute } from 'App/navigation/openRoute';
import { useFreshlyLoaded } from 'App/requests/useLoaded';
import { useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import type { BookingInspection, Id } from 'App/services/records';
import { useAppDispatch } from 'App/state';
import rent from 'App/state/rent';
import { Tappable } from 'App/ui/buttons/Tappable';
import { SendingPlace } from 'App/ui/forms/SubmitButton';
import { useIsInView } from 'App/ui/pages/useIsInView';
import { PictureView } from 'App/ui/photos/Picture';
import { QrCode } from 'App/ui/photos/QrCode';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FeedbackDialog } from './FeedbackDialog';

export interface InspectionCodeParams {
  /** The one that waits for the host. */
  inspection: BookingInspection;
  bookingId: Id;
}

/** The guest shows the host a code, with which the host comes to the inspection, and waits here for the answer. */
export default function CarInspectionQRCodeScreen({ route: { params } }: ScreenProps<InspectionCodeParams>) {
  const { inspection, bookingId } = params;
  const t = useT();
  const { skip, isSkipping, isReturned } = useHostAnswer(params);
  const [hasLeft, setHasLeft] = useState(false);
  if (isReturned) {
    return (
      <View style={styles.page}>
        <FeedbackDialog visible={!hasLeft} bookingId={bookingId} hideModal={() => setHasLeft(true)} />
      </View>
    );
  }
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.card}>
          <QrCode
            value={`car_inspection:${inspection.id}`}
            size={scale(160)}
            label={t('inspection_code_label')}
          />
          <AppText tKey="guest_qrcode_title" accessibilityRole="header" display primaryColor bold centered />
          <AppText tKey="guest_qrcode_subtitle" centered />
          <SendingPlace isSending={isSkipping} height={SKIP}>
            <Tappable onPress={skip} style={styles.skip}>
              <AppText tKey="kyc_skip_btn" caption bold color={Colors.grey} />
            </Tappable>
          </SendingPlace>
        </View>
      </ScrollView>
      <View style={styles.close}>
        <Tappable reach={10} accessibilityLabel={t('back_label')} onPress={goBack}>
          <PictureView picture={Images.leftArrowWhite} />
        </Tappable>
      </View>
    </View>
  );
}

/**
 * Follows the inspection until the host has answered or the guest skips the wait. Then a pick-up leads to the bookings,
 * where the car can be returned later, and so does a rejection. After a return the guest is asked how the trip was.
 */
function useHostAnswer({ inspection: { id, type }, bookingId }: InspectionCodeParams) {
  const t = useT();
  const dispatch = useAppDispatch();
  const isInView = useIsInView();
  const [isSkipped, setSkipped] = useState(false);
  const { data, refresh } = useFreshlyLoaded(
    () => api.getBookingInspection({ bookingInspectionId: id }),
    (inspection) => !inspection || inspection.status === 'pending',
  );
  const answer = isSkipped ? 'accepted' : data?.status;
  const isReturned = answer === 'accepted' && type === 'end';
  const leadsBack = !isReturned && (answer === 'accepted' || answer === 'rejected');
  useEffect(() => {
    if (leadsBack && isInView) openRoute('RentScreen');
  }, [leadsBack, isInView]);
  useEffect(() => {
    // Else the bookings would tell the guest once more that the car is back.
    if (isReturned) dispatch(rent.rentRemove({ id: bookingId }));
  }, [isReturned]);

  const { isSending, submit } = useSubmit({
    send: () => api.skipInspectionApproval({ bookingId, type }),
    onDone: () => setSkipped(true),
    onRefused: ({ message }, say) => {
      say(message || t('inspection_skip_failed'));
      // The host may have been faster.
      void refresh();
    },
    onFailed: (_, say, isLost) => say(t(isLost ? 'network_error' : 'inspection_skip_failed')),
  });
  return { isReturned, skip: () => void submit(), isSkipping: isSending };
}

const SKIP = 44;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.75)' },
  content: { flexGrow: 1, justifyContent: 'center', padding: Metrics.section, paddingTop: 90 },
  card: {
    alignItems: 'center',
    gap: Metrics.section,
    padding: Metrics.space,
    backgroundColor: Colors.snow,
    borderRadius: Metrics.borderRadius,
  },
  skip: { minWidth: 88, height: SKIP, alignItems: 'center', justifyContent: 'center' },
  close: { position: 'absolute', top: Metrics.navBarHeight, left: scale(20), width: 24, height: 24 },
});
