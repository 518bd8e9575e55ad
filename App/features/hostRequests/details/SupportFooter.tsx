import { useLiveChat } from 'App/features/carDetails/page/useLiveChat';
import { ContactModal } from 'App/features/carDetails/sheets/ContactModal';
import { awaitsHost } from 'App/features/inspection/awaitsHost';
import { ReportIssue } from 'App/features/rentals/booking/ReportIssue';
import { contactOf } from 'App/features/rentals/contact';
import { logEvent } from 'App/services/analytics';
import { api } from 'App/services/api';
import type { Reservation } from 'App/services/records';
import { initFreshchatBooking } from 'App/shell/supportChat';
import { AppText } from 'App/ui/AppText';
import { Button } from 'App/ui/Button';
import type { RadioOption } from 'App/ui/RadioOptions';
import { SendingPlace } from 'App/ui/SubmitButton';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ConfirmInspection } from './ConfirmInspection';
import { FooterBar } from './FooterBar';

/** The back end is told these by their labels, whatever the language. */
const REPORT_OPTIONS: readonly RadioOption[] = [
  { key: 'late', label: 'Guest is late to return the car' },
  { key: 'condition', label: 'Car not returned in good condition' },
  { key: 'notArrived', label: ' Guest hasn’t arrived to pick the car yet' },
  { key: 'other', label: 'report_popup_other_option' },
];

/** Ways to the guest and to Korvi while a booking stands. */
export function SupportFooter({ reservation }: { reservation: Reservation }) {
  const { id, user: guest } = reservation;
  const [isContactOpen, setContactOpen] = useState(false);
  const liveChat = useLiveChat(() => {
    logEvent({ key: 'host_booking_screen_livechat' }, ['firebase']);
    return initFreshchatBooking(reservation, 'host');
  });
  const contact = contactOf(guest ?? undefined);
  return (
    <FooterBar>
      {awaitsHost(reservation) && <ConfirmInspection reservation={reservation} />}
      <View style={styles.texts}>
        <AppText tKey="need_helps" bold dark />
        <AppText tKey="customer_service_support" caption />
      </View>
      <SendingPlace isSending={liveChat.isOpening} height={scale(36)}>
        <View style={styles.buttons}>
          <Button
            small
            outline
            title="contact_title"
            onPress={() => setContactOpen(true)}
            buttonStyles={styles.button}
          />
          <ReportIssue
            subject={id}
            send={(report) => api.reportReservation({ ...report, id })}
            reportOptions={REPORT_OPTIONS}
            buttonStyles={styles.button}
          />
        </View>
      </SendingPlace>
      <ContactModal
        visible={isContactOpen}
        hideModal={() => setContactOpen(false)}
        contactType="guest"
        contactEnable={Boolean(contact)}
        {...contact}
        onLiveChat={() => {
          setContactOpen(false);
          liveChat.open();
        }}
      />
    </FooterBar>
  );
}

const styles = StyleSheet.create({
  texts: { gap: 4 },
  buttons: { flexDirection: 'row', gap: Metrics.halfSection },
  button: { flex: 1 },
});
