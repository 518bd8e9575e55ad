/*
 * Puts the list of benefits on a bare page with a header and a back arrow. The list gets no
 * policy, unlike on the policy's own page, and nothing is loaded here, so whatever appears is what
 * the list shows by default.
 */
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BenefitList } from './policy/BenefitList';

/** The list of benefits on its own, without a policy. */
export default function InsuranceBenefitsTestingScreen() {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <HeaderBar leftIcon={Images.leftArrow} leftAction={useGoBack()} />
      <View style={styles.content}>
        <BenefitList />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  content: { padding: Metrics.section },
});
