import type { TextKey } from 'App/base/translations/en';
import { openRoute } from 'App/navigation/openRoute';
import { logEvent } from 'App/services/analytics';
import { useAppSelector } from 'App/state';
import { Button } from 'App/ui/buttons/Button';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet } from 'react-native';

const completeProfile = () => openRoute('OnboardingKycScreen', { skipTo: () => openRoute('OverviewScreen') });

interface ShareCarButtonProps {
  /** What it says to a host who may list a car. */
  title?: TextKey;
  /** What it says to a host whose papers are being checked. */
  pendingTitle?: TextKey;
  /** The way back from the listing leads to this page, and not to "My cars". */
  comesBack?: boolean;
}

/** Begins a listing, or goes on with the one that the host has begun. Members who are not verified complete their profile. */
export function ShareCarButton(props: ShareCarButtonProps) {
  const { title = 'share_my_car_btn', pendingTitle = title, comesBack } = props;
  const status = useAppSelector((state) => state.user.info && (state.user.info.kycStatus ?? 'incomplete'));
  const shareCar = () => {
    openRoute('StepOneStack', comesBack ? { goBack: true } : undefined);
    logEvent({ key: 'share_my_car' }, ['leanplum']);
  };
  if (!status) return null;
  const isPending = status === 'pending';
  const shown = status === 'approved' ? title : 'complete_profile_to_add_car_btn';
  return (
    <Button
      secondary
      disabled={isPending}
      title={isPending ? pendingTitle : shown}
      onPress={status === 'approved' ? shareCar : completeProfile}
      buttonStyles={styles.button}
    />
  );
}

const styles = StyleSheet.create({
  // On small phones the longest text takes two lines.
  button: { height: 'auto', minHeight: 48, paddingVertical: Metrics.halfSection },
});
