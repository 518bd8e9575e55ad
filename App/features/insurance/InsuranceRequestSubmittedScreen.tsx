/*
 * Confirms that a claim has been sent, with a picture, a title, a text and a button that goes
 * back. Its wording depends on the category of the claimed benefit, which arrives in the route's
 * parameters; nothing is loaded here.
 */
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { goBack } from 'App/navigation/openRoute';
import type { PolicyBenefit } from 'App/services/records/insurance';
import { Button } from 'App/ui/buttons/Button';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export interface ClaimSubmittedParams {
  /** What was claimed. */
  benefitData: PolicyBenefit;
}

export default function InsuranceRequestSubmittedScreen({ route }: ScreenProps<ClaimSubmittedParams>) {
  const { top, bottom } = useSafeAreaInsets();
  // Reads two levels into the parameters without a check, so whoever opens this screen must pass a
  // full benefit. The category 'wheelmate' has its own title and text, and all other categories
  // share the general ones.
  const isDriver = route.params.benefitData.benefit.category === 'wheelmate';
  // The content takes all the free height and centres itself in it, which pushes the button to the
  // bottom. The section's padding is added to the safe area's, so the button keeps a gap even on
  // devices where that inset is 0.
  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom + Metrics.section }]}>
      <View style={styles.content}>
        <PictureView picture={Images.happyFriends} size={240} />
        <AppText
          tKey={isDriver ? 'claim_wheelmate_title' : 'claim_submitted_title'}
          accessibilityRole="header"
          headline
          bold
          dark
          centered
        />
        <AppText tKey={isDriver ? 'claim_wheelmate_text' : 'claim_submitted_text'} centered lh={20} />
      </View>
      <Button large title="claim_okay_btn" onPress={goBack} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: Metrics.section, backgroundColor: Colors.background },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Metrics.section },
});
