/*
 * Looks up the texts, colours and icon for a booking's status and draws them as a coloured box. A
 * status without an entry in the table gives no banner, so callers may pass any status. The
 * deadline for completing the profile is worked out from the moment of booking and handed to the
 * text as a value, whichever status it is.
 */
import { local } from 'App/base/time';
import type { TextKey } from 'App/base/translations/en';
import type { Booking, BookingStatus } from 'App/services/records';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import type { Picture } from 'App/ui/theme/images/picture';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

interface Look {
  /** Both are translation keys. */
  label: TextKey;
  text: TextKey;
  /**
   * The background of the box. A pale one needs a dark `color` beside it, because the texts are
   * otherwise drawn in `Colors.snow`.
   */
  fill: string;
  icon: Picture;
  color?: string;
}

/**
 * Shared by the inspection at the start and the one at the return, so a change here alters both
 * banners.
 */
const INSPECTION: Look = {
  label: 'inspection_confirming_status_tag',
  text: 'rent_inspection_confirm_sublabel',
  fill: Colors.pending,
  icon: Images.bookingPending,
};

/**
 * `Partial` makes the lookup possibly undefined, which forces the check in the banner. "active"
 * and "start_driving" are among the statuses without a look.
 */
const LOOKS: Partial<Record<BookingStatus, Look>> = {
  waiting_for_inspection: INSPECTION,
  return_car: INSPECTION,
  accepted: {
    label: 'rent_accepted_status_label',
    text: 'rent_accepted_status_sublabel',
    fill: Colors.accepted,
    icon: Images.bookingAccepted,
  },
  requested: {
    label: 'rent_requested_status_label',
    text: 'rent_requested_status_sublabel',
    fill: Colors.pending,
    icon: Images.bookingPending,
  },
  processing: {
    label: 'rent_processing_status_label',
    text: 'rent_processing_status_sublabel',
    fill: Colors.pending,
    icon: Images.bookingPending,
  },
  payment_failed: {
    label: 'payment_failed_status_tag',
    text: 'rent_payment_failed_sublabel',
    fill: Colors.statusNegative,
    icon: Images.warningIconWhite,
  },
  cancelled: {
    label: 'rent_cancelled_status_label',
    text: 'rent_cancelled_status_sublabel',
    fill: '#F8F8F8',
    icon: Images.bookingCancelled,
    color: Colors.text,
  },
  withdrawn: {
    label: 'withdrawn_status_tag',
    text: 'rent_withdrawn_sublabel',
    fill: '#F8F8F8',
    icon: Images.bookingCancelled,
    color: Colors.text,
  },
  incomplete_profile: {
    label: 'profile_deadline_label',
    text: 'profile_deadline_text',
    fill: Colors.statusNegative,
    icon: Images.warningIconWhite,
  },
};

/** A guest has this long, from the moment of booking, to complete their profile. */
const HOURS_FOR_PROFILE = 4;

/** Explains the status of a booking to its guest. */
export function BookingStatusBanner({ status, createdAt }: Pick<Booking, 'status' | 'createdAt'>) {
  const look = LOOKS[status];
  if (!look) return null;
  const { label, text, fill, icon, color = Colors.snow } = look;
  // Counted in hours, so it can fall on the next day: a booking made at 22:30 has its deadline at
  // 02:30, which is why the date is written out too.
  const deadline = local(createdAt).add(HOURS_FOR_PROFILE, 'hour').format('DD MMM YYYY, HH:mm a');
  return (
    <View style={[styles.box, { backgroundColor: fill }]}>
      <PictureView picture={icon} size={24} />
      <View style={styles.texts}>
        <AppText tKey={label} bold color={color} />
        <AppText tKey={text} value={{ value: deadline }} caption bold color={color} />
      </View>
    </View>
  );
}

/**
 * `flex: 1` on the texts keeps them within the width left beside the icon, so that long ones wrap.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    padding: 15,
    borderRadius: Metrics.borderRadius,
  },
  texts: { flex: 1, gap: 3 },
});
