/*
 * Offers the host the inspection scanner, a contact sheet for the guest, live chat and a way to
 * report a problem. It also looks for a refusal that the host had drafted for an inspection that
 * has since been accepted, and feeds it into the report form so that their words are not lost. The
 * draft's name travels with the report as its subject, which lets the draft be forgotten once the
 * report is sent.
 */
import { useLiveChat } from 'App/features/carDetails/page/useLiveChat';
import { ContactModal } from 'App/features/carDetails/sheets/ContactModal';
import { OWN_REASON } from 'App/features/carDetails/sheets/report';
import { refusalOf } from 'App/features/inspection/detail/RejectReasonChip';
import type { InspectionType } from 'App/features/inspection/wizard/submission';
import { ReportIssue } from 'App/features/rentals/booking/ReportIssue';
import { contactOf } from 'App/features/rentals/contact';
import { logEvent } from 'App/services/analytics';
import { api } from 'App/services/api';
import { type Draft, draftNames, forgetDraft, useDraft } from 'App/services/drafts';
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
  { key: OWN_REASON, label: 'report_popup_other_option' },
];

/** Why the host wanted to turn an inspection down, when the guest has gone on without them. */
function useUnheardRefusal({ bookingInspection }: Reservation): Draft | undefined {
  // Names the refusal draft for the accepted inspection of one type. When there is none, an empty
  // id stands in, so that a name can still be built and both useDraft calls below run on each
  // render.
  const draftOf = (type: InspectionType) =>
    draftNames.refusal(
      bookingInspection.find((held) => held.type === type && held.status === 'accepted')?.id ?? '',
    );
  // Both drafts are read up front because hooks may not be called conditionally. The order
  // decides: if both hold a refusal, the one from the pick-up ('start') wins over the one from the
  // return ('end').
  const unheard = [useDraft(draftOf('start')), useDraft(draftOf('end'))].find(({ draft }) =>
    refusalOf(draft),
  );
  if (!unheard) return undefined;
  // The refusal comes first and the typed words follow on a new line, but only if a choice was
  // made. With refusal "Dirty seats", a choice and the words "Sand everywhere", the result is both
  // texts on two lines; without a choice it is the refusal alone.
  const { name, draft } = unheard;
  // What they typed before they chose a usual reason says more.
  const words = [refusalOf(draft), draft.choice && draft.words].filter(Boolean).join('\n');
  // These fields must follow the spread, since they replace the draft's own words and choice.
  // OWN_REASON puts the text under the host's own reason in the report form, and about keeps the
  // draft's name for its removal after sending.
  return { ...draft, words, choice: OWN_REASON, about: name };
}

/** Ways to the guest and to Korvi while a booking stands. */
export function SupportFooter({ reservation }: { reservation: Reservation }) {
  const { id, user: guest } = reservation;
  const [isContactOpen, setContactOpen] = useState(false);
  // Logs the event first, then hands back the result of starting the chat for this booking as its
  // host. While the chat is opening, SendingPlace covers the two buttons.
  const liveChat = useLiveChat(() => {
    logEvent({ key: 'host_booking_screen_livechat' }, ['firebase']);
    return initFreshchatBooking(reservation, 'host');
  });
  // Settles the subject of the report. Booking 42 without such a refusal reports under "host/42";
  // with one, the draft's name is used instead, and the other report comes up again after that
  // draft is forgotten.
  const refusal = useUnheardRefusal(reservation);
  // Turns a null guest into undefined. If no contact comes back, contactEnable is false and
  // spreading it adds no props to the sheet.
  const contact = contactOf(guest ?? undefined);
  return (
    <FooterBar>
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
            // A report that was begun before waits for its turn.
            subject={refusal?.about ?? `host/${id}`}
            send={(report) => api.reportReservation({ ...report, id })}
            reportOptions={REPORT_OPTIONS}
            known={refusal}
            onSent={({ about }) => about && void forgetDraft(about)}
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
          // The sheet is told to close before the chat opens, so that it does not stay open over
          // the booking.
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
