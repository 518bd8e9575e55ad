/*
 * Shows one card that either warns a member without a password or tells how complete the profile
 * is. ProfileCard picks the side from the user record in the store. The strength side turns the
 * KYC documents into a percentage that drives the hint, the bar and the value for screen readers,
 * and passes null on as unknown instead of taking it for zero documents. The password test is
 * exported, so that the details list chooses its form by the same rule.
 */
import { useT } from 'App/base/translations/Translator';
import { KycCallToAction } from 'App/domain/car/KycCallToAction';
import { openRoute } from 'App/navigation/openRoute';
import { logEvent, streamEvent } from 'App/services/analytics';
import type { KycDocument, User } from 'App/services/records';
import { useAppSelector } from 'App/state';
import { Button } from 'App/ui/buttons/Button';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { CARD_OVERLAP } from './AccountHeader';

function completeProfile() {
  openRoute('OnboardingKycScreen', { skipTo: 'AppTab' });
  logEvent({ key: 'improve_profile' });
  streamEvent({ data: { type: 'improve_profile' } });
}

/**
 * The key tells AccountEditField what to edit; ProfileDetails opens the same one for members
 * without a password.
 */
const setPassword = () => openRoute('AccountEditField', { key: 'dodi-password-change' });

/**
 * A null user, or one without attributions, gives false, so the warning does not flash up before
 * the user has loaded.
 */
export const hasNoPassword = (user: User | null): boolean =>
  user?.attributions?.some(({ key }) => key === 'no-password') ?? false;

/** How complete the profile is; for members without a password, that they need one. */
export function ProfileCard() {
  // The selector yields a boolean, so a change in the user record makes the card render again only
  // when the answer flips.
  const isAtRisk = useAppSelector((state) => hasNoPassword(state.user.info));
  return <View style={styles.card}>{isAtRisk ? <AccountAtRisk /> : <ProfileStrength />}</View>;
}

/** In per cent: half for the account itself, the other half for the documents that are approved. */
export function getProgress(attachments: readonly Pick<KycDocument, 'status'>[] | null | undefined): number {
  // A missing list counts like an empty one, and both end at 50.
  const documents = attachments ?? [];
  const approved = documents.filter(({ status }) => status === 'approved').length;
  // The test for zero also keeps an empty list from dividing 0 by 0, which would give NaN. One
  // approved of three gives 50 + 50 / 3 = 66.67, rounded to 67; three of three give 100.
  return approved === 0 ? 50 : Math.round(50 + (50 * approved) / documents.length);
}

function ProfileStrength() {
  const user = useAppSelector((state) => state.user);
  const attachments = useAppSelector((state) => state.kyc.attachments);
  // Unknown until the documents have loaded, so that nobody reads that theirs are missing.
  const progress = attachments && getProgress(attachments);
  return (
    <>
      <AppText tKey="profile_strength_title" bold dark />
      {progress !== null && progress < 100 && <AppText tKey="a_complete_profile_makes" caption />}
      <ProfileStrengthBar progress={progress} />
      <KycCallToAction user={user} onPress={completeProfile} btnStyle={styles.button} />
    </>
  );
}

/** `progress` is in per cent, and null until the documents have loaded. */
function ProfileStrengthBar({ progress }: { progress: number | null }) {
  const label = useT()('profile_strength_title');
  // One text sizes both the label and the fill: at 75 the right-aligned "75%" ends where the fill
  // ends. Null draws an empty fill, with a space as label so that the line keeps its height, and
  // leaves aria-valuenow unset.
  const width = `${progress ?? 0}%` as const;
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={progress ?? undefined}
    >
      <AppText bold fs={9} color={Colors.statusPositive} alignRight style={{ width }}>
        {progress === null ? ' ' : width}
      </AppText>
      <View style={styles.track}>
        <View style={[styles.fill, { width }]} />
      </View>
    </View>
  );
}

function AccountAtRisk() {
  return (
    <>
      <AppText tKey="your_account_is_at_risk" bold error />
      <AppText tKey="set_your_login_password" caption />
      <Button title="SET PASSWORD" small onPress={setPassword} buttonStyles={styles.small} />
    </>
  );
}

/**
 * The negative top margin pulls the card up by CARD_OVERLAP, which comes from AccountHeader so
 * that both use one measure.
 */
const styles = StyleSheet.create({
  card: {
    gap: Metrics.halfSection,
    marginTop: -CARD_OVERLAP,
    marginHorizontal: Metrics.section,
    padding: Metrics.section,
    borderWidth: 1,
    borderColor: Colors.lightGrey,
    borderRadius: Metrics.borderRadius,
    backgroundColor: Colors.snow,
  },
  button: { height: 44, marginTop: Metrics.quarterSection },
  small: { alignSelf: 'flex-start', paddingHorizontal: Metrics.section },
  track: { height: 5, marginTop: 2, overflow: 'hidden', borderRadius: 4, backgroundColor: Colors.lightGrey },
  fill: { height: 5, borderRadius: 4, backgroundColor: Colors.statusPositive },
});
