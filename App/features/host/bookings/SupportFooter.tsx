import { initFreshchatBooking } from 'App/context/bookingChat';
import { FooterBar } from 'App/domain/booking/FooterBar';
import { contactOf } from 'App/domain/booking/otherApps';
import { ContactModal } from 'App/domain/person/ContactModal';
import { useLiveChat } from 'App/domain/person/useLiveChat';
import { ReportIssue } from 'App/domain/report/ReportIssue';
import { OWN_REASON } from 'App/domain/report/report';
import { logEvent } from 'App/services/analytics';
import { api } from 'App/services/api';
import type { Reservation } from 'App/services/records';
import { Button } from 'App/ui/buttons/Button';
import type { RadioOption } from 'App/ui/forms/RadioOptions';
import { SendingPlace } from 'App/ui/forms/SubmitButton';
import { AppText } from 'App/ui/text/AppText';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ConfirmInspection } from './ConfirmInspection';

/** A report carries the label of the chosen row, untranslated. */
const REPORT_OPTIONS: readonly RadioOption[] = [
  { key: 'late', label: 'Guest is late to return the car' },
  { key: 'condition', label: 'Car not returned in good condition' },
  { key: 'notArrived', label: ' Guest hasn’t arrived to pick the car yet' },
  { key: OWN_REASON, label: 'report_popup_other_option' },
];

/** The host confirms an inspection, contacts the guest or Korvi, or reports something. */
export function SupportFooter({ reservation }: { reservation: Reservation }) {
  const { id, user: guest } = reservation;
  const [isContactOpen, setContactOpen] = useState(false);
  const liveChat = useLiveChat(() => {
    logEvent({ key: 'host_booking_screen_livechat' }, ['firebase']);
    return initFreshchatBooking(reservation, 'host');
  });
  const contact = contactOf(guest ?? undefined);
  return (
    <FooterBar style={styles.bar}>
      <ConfirmInspection reservation={reservation} />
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
            subject={`host/${id}`}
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
        onLiveChat={liveChat.open}
      />
    </FooterBar>
  );
}

const styles = StyleSheet.create({
  bar: { gap: 12 },
  texts: { gap: 4 },
  buttons: { flexDirection: 'row', gap: Metrics.halfSection },
  button: { flex: 1 },
});
