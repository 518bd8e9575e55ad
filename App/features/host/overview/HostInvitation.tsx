import { openRoute } from 'App/navigation/openRoute';
import { logEvent } from 'App/services/analytics';
import { useAppSelector } from 'App/state';
import { Button } from 'App/ui/buttons/Button';
import { WarningAlert } from 'App/ui/pages/Alerts';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

function shareCar() {
  openRoute('StepOneStack', { goBack: true });
  logEvent({ key: 'share_my_car' }, ['leanplum']);
}

const completeProfile = () => openRoute('OnboardingKycScreen', { skipTo: () => openRoute('OverviewScreen') });

/** The button to share a first car. Members who are not verified complete their profile first. */
export function HostInvitation() {
  const user = useAppSelector((state) => state.user.info);
  if (!user) return null;
  const isPending = user.kycStatus === 'pending';
  const mayShare = isPending || user.kycStatus === 'approved';
  return (
    <View style={styles.area}>
      {isPending && <WarningAlert section="share_car_when_profile_approved" />}
      <Button
        secondary
        disabled={isPending}
        title={mayShare ? 'share_my_car_btn' : 'complete_profile_to_add_car_btn'}
        onPress={mayShare ? shareCar : completeProfile}
        buttonStyles={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { gap: Metrics.section, paddingHorizontal: Metrics.section },
  // On small phones the longest text takes two lines.
  button: { height: 'auto', minHeight: 48, paddingVertical: Metrics.halfSection },
});
