import type { TextKey } from 'App/base/translations/en';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Fonts } from 'App/ui/theme/Fonts';
import { StyleSheet, View } from 'react-native';

const AMBER = '#FFA100';
const RED = '#EF0024';
const TEAL = '#109999';

interface Look {
  label: TextKey;
  color?: string;
}

const LOOKS: Readonly<Record<string, Look>> = {
  incomplete: { label: 'incomplete_status_tag', color: AMBER },
  draft: { label: 'draft_status_tag', color: AMBER },
  processing: { label: 'processing_status_tag', color: AMBER },
  requested: { label: 'requested_status_tag', color: AMBER },
  pending_payment: { label: 'pending_status_tag', color: AMBER },
  availability_request: { label: 'availability_request_status_tag', color: AMBER },
  waiting_for_inspection: { label: 'inspection_confirming_status_tag', color: AMBER },
  return_car: { label: 'inspection_confirming_status_tag', color: AMBER },
  rejected: { label: 'rejected_status_tag', color: RED },
  pending_refund: { label: 'rejected_status_tag', color: RED },
  set_availability: { label: 'set_availability_status_tag', color: RED },
  incomplete_profile: { label: 'profile_deadline_label', color: RED },
  accepted: { label: 'accepted_status_tag', color: TEAL },
  start_driving: { label: 'active_status_tag', color: TEAL },
  active: { label: 'active_status_tag', color: TEAL },
  claimed: { label: 'claimed_status_tag', color: TEAL },
  cancelled: { label: 'cancelled_status_tag', color: '#CCCC' },
  withdrawn: { label: 'withdrawn_status_tag', color: '#CCCC' },
  completed: { label: 'completed_status_tag', color: Colors.primary },
  booking_promo: { label: 'booking_promo_tag', color: Colors.darkGrey },
  insurance_promo: { label: 'insurance_promo_tag', color: Colors.darkGrey },
  wheelie_promo: { label: 'wheelie_promo_tag', color: Colors.darkGrey },
  payment_failed: { label: 'payment_failed_status_tag' },
};

/** The chip for the status of a booking, listing, quote, policy, claim or promo. */
export function BookingStatusTag({ status }: { status?: string }) {
  const look = status !== undefined && Object.hasOwn(LOOKS, status) ? LOOKS[status] : undefined;
  return (
    <View style={styles.chip}>
      <View style={[styles.bar, { backgroundColor: look?.color }]} />
      <AppText tKey={look?.label} small style={styles.label} />
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    alignSelf: 'flex-start',
    overflow: 'hidden',
    // An unknown status has no label: its frame must not collapse.
    minWidth: 26,
    minHeight: Fonts.size.small + 6,
    backgroundColor: Colors.snow,
    borderWidth: 1,
    borderColor: Colors.lightGreyLight,
    borderRadius: 4,
  },
  bar: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    width: 6,
    borderTopLeftRadius: 4,
    borderBottomLeftRadius: 4,
  },
  label: { marginVertical: 2, marginHorizontal: 12 },
});
