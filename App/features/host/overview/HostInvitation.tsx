/*
 * Shows the button for sharing a car, below a warning while the member's verification is pending.
 */
import { useAppSelector } from 'App/state';
import { WarningAlert } from 'App/ui/pages/Alerts';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { ShareCarButton } from '../ShareCarButton';

/** Invites a member to share a first car. */
export function HostInvitation() {
  // Without `info` this is false, so no warning appears before the member's record is there.
  const isPending = useAppSelector(({ user }) => user.info?.kycStatus === 'pending');
  return (
    <View style={styles.area}>
      {isPending && <WarningAlert section="share_car_when_profile_approved" />}
      <ShareCarButton comesBack />
    </View>
  );
}

const styles = StyleSheet.create({ area: { gap: Metrics.section, paddingHorizontal: Metrics.section } });
