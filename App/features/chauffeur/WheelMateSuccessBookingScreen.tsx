/*
 * Shows a fixed message that the request was received and, once mounted, starts the move to the
 * bookings through openActivitiesSoon, with no button to press.
 */
import { GradientView } from 'App/ui/pages/GradientView';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { openActivitiesSoon } from './openActivities';

/** Says that the driver is booked, and leads to the member's bookings. */
export default function WheelMateSuccessBookingScreen() {
  // The empty list makes it run on mount only. It is passed as the effect itself, so a function it
  // returns would be React's clean-up on unmount.
  useEffect(openActivitiesSoon, []);
  return (
    <GradientView style={styles.page}>
      <PictureView picture={Images.sent} size={160} />
      <AppText tKey="wm_request_received" accessibilityRole="header" title bold white centered />
      <AppText tKey="wm_request_received_text" white centered />
    </GradientView>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Metrics.section,
    padding: Metrics.doubleSection,
  },
});
