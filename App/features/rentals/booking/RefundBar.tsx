/*
 * Shows two buttons side by side for a rejected booking: one opens the contact modal, the other
 * starts the refund. The refund goes through `chooseRefund`, which opens the page for the refund
 * method with the booking's payment method and net amount; no request is sent from here. The only
 * state is whether the modal is open.
 */
import { initSupportChat } from 'App/context/supportChat';
import { RentDetailsStyles } from 'App/domain/booking/RentDetailsStyles';
import { ContactModal } from 'App/domain/person/ContactModal';
import { useLiveChat } from 'App/domain/person/useLiveChat';
import type { Booking } from 'App/services/records';
import { Button } from 'App/ui/buttons/Button';
import { Metrics } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { chooseRefund } from './chooseRefund';

/** Stays below the page of a booking that the host rejected: its money waits for the guest's word. */
export function RefundBar({ booking }: { booking: Booking }) {
  // Lifts the bar above the system's area at the bottom edge; where there is none, the inset is 0
  // and the bar sits at the edge.
  const { bottom } = useSafeAreaInsets();
  const [isContactOpen, setContactOpen] = useState(false);
  const liveChat = useLiveChat(() => initSupportChat());
  const { id, reason } = booking;
  return (
    <View style={[RentDetailsStyles.bookButtonContainer, styles.bar, { marginBottom: bottom }]}>
      <Button
        small
        primaryReversed
        title="contact_title"
        onPress={() => setContactOpen(true)}
        buttonStyles={styles.button}
      />
      <Button
        small
        secondary
        title="request_refund_btn"
        onPress={() => chooseRefund(booking, { id, reason }, 'refund')}
        buttonStyles={styles.button}
      />
      <ContactModal
        visible={isContactOpen}
        hideModal={() => setContactOpen(false)}
        contactType="host"
        contactEnable={false}
        onLiveChat={() => {
          // Asks the modal to close in the same press that opens the chat, so that it is not still
          // there when the guest comes back.
          setContactOpen(false);
          liveChat.open();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: Metrics.section },
  button: { flex: 1 },
});
