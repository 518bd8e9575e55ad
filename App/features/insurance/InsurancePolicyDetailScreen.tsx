/*
 * Loads a policy by the id from the route and shows it in three tabs: its details, its benefits
 * and its payment. The pages share a single loaded record, so changing tabs needs no request of
 * its own. A policy that isn't active gets a notice above whichever page is open.
 */
import { useScreenView } from 'App/context/useScreenView';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { useFreshlyLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import type { Id } from 'App/services/records';
import { HorizontalTabs } from 'App/ui/pages/HorizontalTabs';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BenefitList } from './policy/BenefitList';
import { PolicyInfoTab } from './policy/PolicyInfoTab';
import { PolicyPaymentTab } from './policy/PolicyPaymentTab';

export interface InsurancePolicyParams {
  id: Id;
}

/**
 * Each tab names the component that draws it, and each of them is given the policy. A further tab
 * needs only an entry here, as long as its component takes that same property.
 */
const TABS = [
  { key: 'policy', name: 'policy_tab', Page: PolicyInfoTab },
  { key: 'benefits', name: 'policy_benefits_tab', Page: BenefitList },
  { key: 'payment', name: 'policy_payment_tab', Page: PolicyPaymentTab },
] as const;

/** A policy that the member has bought, with all that came with it. */
export default function InsurancePolicyDetailScreen({ route }: ScreenProps<InsurancePolicyParams>) {
  useScreenView('ZG_policy');
  const { bottom } = useSafeAreaInsets();
  const [selected, setSelected] = useState<string>('policy');
  // The id is all that the route brings, so nothing of the policy can be drawn before the first
  // load is done; until then an indicator or a retry fills the page.
  const { data: policy, isLoading, load } = useFreshlyLoaded(() => api.getInsurancePolicy(route.params.id));
  // The first tab is the fallback, which also spares the code below an undefined Page.
  const { Page } = TABS.find(({ key }) => key === selected) ?? TABS[0];
  // The key makes a new scroll view for each tab, so a page opens at its top and not where the
  // last one was scrolled to. The notice stands outside it and stays in view while the page
  // scrolls.
  return (
    <View style={styles.screen}>
      <View style={styles.tabs}>
        <HorizontalTabs tabs={TABS} selectedKey={selected} onTabPress={setSelected} hideCount />
      </View>
      {policy && policy.status !== 'active' && <NotActiveYet />}
      {policy ? (
        <ScrollView key={selected} contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}>
          <Page policy={policy} />
        </ScrollView>
      ) : isLoading ? (
        <LoadingIndicator />
      ) : (
        <LoadFailure onRetry={load} />
      )}
    </View>
  );
}

/**
 * Shown for every status other than 'active', with the same words for each, so it doesn't tell a
 * policy yet to start from one that has ended.
 */
const NotActiveYet = () => (
  <View style={styles.notice}>
    <PictureView picture={Images.hintOrange} />
    <AppText tKey="policy_not_active" caption lh={18} style={styles.noticeText} />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  tabs: { marginBottom: Metrics.halfSection },
  content: { padding: Metrics.section },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.halfSection,
    padding: Metrics.section,
    backgroundColor: Colors.highlightWarning,
  },
  noticeText: { flex: 1 },
});
