/*
 * Shows one benefit of a policy in two tabs, an overview and the claims made of it. The benefit
 * handed over by the route is drawn at once, while a fuller record is loaded by its id and takes
 * its place when it arrives. Claiming from the overview ends in a switch to the activity tab,
 * which loads the record again so that the new claim can appear there. The same item feeds the
 * header, the tabs and the claim button, so they all change together when a load is done.
 */
import { initSupportChat } from 'App/context/supportChat';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { goBack, openRoute } from 'App/navigation/openRoute';
import { useFreshlyLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import type { PolicyBenefit } from 'App/services/records/insurance';
import { Button } from 'App/ui/buttons/Button';
import { SendingPlace } from 'App/ui/forms/SubmitButton';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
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
import { BenefitClaims } from './policy/BenefitClaims';
import { BenefitIcon } from './policy/BenefitIcon';
import { BenefitOverview } from './policy/BenefitOverview';
import { lookOf } from './policy/benefitCategories';
import { useClaim } from './policy/useClaim';

const TABS = [
  { key: 'overview', name: 'benefit_overview_tab' },
  { key: 'activity', name: 'benefit_activity_tab' },
] as const;

/** What came with a policy, and what the member has claimed of it. */
export default function InsuranceBenefitsDetailsScreen({ route: { params } }: ScreenProps<PolicyBenefit>) {
  const { bottom } = useSafeAreaInsets();
  const [tab, setTab] = useState('overview');
  const { data, isLoading, load } = useFreshlyLoaded(() => api.getInsuranceBenefitDetails(params.id));
  // Each real change of tab also loads the record again; pressing the tab that is already open
  // does neither. A finished claim comes through here too, and since its button is drawn only on
  // the overview, the move to 'activity' always counts as a change.
  const turnTo = (next: string) => {
    if (next === tab) return;
    setTab(next);
    void load();
  };
  // Until the first load is done, the route's own copy stands in, so the header and the overview
  // never wait.
  const item = data ?? params;
  const isOverview = tab === 'overview';

  // The overview can be drawn from the route's copy, but the claims wait for loaded data, with an
  // indicator or a retry in their place. The key on the scroll view makes each tab start at its
  // top instead of keeping the other's position.
  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <BenefitHeader item={item} />
      <View style={styles.tabs}>
        <HorizontalTabs tabs={TABS} selectedKey={tab} onTabPress={turnTo} hideCount />
      </View>
      {isOverview || data ? (
        <ScrollView key={tab} contentContainerStyle={styles.content}>
          {isOverview ? <BenefitOverview item={item} /> : <BenefitClaims claims={item.claims} />}
        </ScrollView>
      ) : isLoading ? (
        <LoadingIndicator />
      ) : (
        <LoadFailure onRetry={load} />
      )}
      {isOverview && <ClaimButton item={item} onClaimed={() => turnTo('activity')} />}
    </View>
  );
}

/**
 * The top inset is padding inside the coloured box, so the category's colour reaches up behind the
 * status bar. A benefit whose name is empty gets the title of its category.
 */
function BenefitHeader({ item: { benefit } }: { item: PolicyBenefit }) {
  const { top } = useSafeAreaInsets();
  const { title, headerBackgroundColor, headerWave } = lookOf(benefit.category);
  return (
    <View style={{ paddingTop: top, backgroundColor: headerBackgroundColor }}>
      <PictureView picture={headerWave} width="100%" height={64} fit="cover" style={styles.wave} />
      <HeaderBar leftIcon={Images.leftArrow} leftAction={goBack} />
      <View style={styles.header}>
        <BenefitIcon category={benefit.category} size={48} />
        <View style={styles.texts}>
          <AppText tKey={benefit.name || title} accessibilityRole="header" bold title dark />
          <AppText lh={20}>{benefit.description}</AppText>
        </View>
      </View>
    </View>
  );
}

interface ClaimButtonProps {
  item: PolicyBenefit;
  /** Called when a driver was claimed. */
  onClaimed: () => void;
}

/** A driver is claimed at once, a replacement car on a page of its own. */
function ClaimButton({ item, onClaimed }: ClaimButtonProps) {
  const { category } = item.benefit;
  // The tab is switched before the next screen opens, so a member who comes back from it finds the
  // claims and not the overview.
  const { isSending, submit } = useClaim(item.id, () => {
    onClaimed();
    openRoute('InsuranceRequestSubmittedScreen', { benefitData: item });
  });
  // A completed benefit and a cash rebate have nothing to press. This return has to stay below the
  // hook above, as hooks must run in the same order on every render.
  if (item.completedAt || category === 'cash-rebate') return null;

  const press = () => {
    // Only the last branch sends a claim from here. The first two just open a form or the support
    // chat, so onClaimed isn't called for them.
    if (category === 'replacement-car') openRoute('InsuranceRequestReplacemntCarScreen', item);
    else if (category === 'custodian-service') initSupportChat();
    else void submit({});
  };
  return (
    <View style={styles.button}>
      <SendingPlace isSending={isSending}>
        <Button large title={lookOf(category).method} onPress={press} />
      </SendingPlace>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  wave: { position: 'absolute', bottom: 0, left: 0 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.section,
    paddingHorizontal: Metrics.section,
    paddingBottom: 72,
  },
  texts: { flex: 1, gap: 4 },
  tabs: { marginTop: Metrics.section, marginBottom: Metrics.halfSection },
  content: { padding: Metrics.section },
  button: { padding: Metrics.section },
});
