/*
 * Opens the insurance section with a banner, then the member's quotes and policies and a form to
 * look up a car. One request brings quotes, policies and benefits together, and the content below
 * the banner is drawn from that answer. Members with policies get two tabs and start on the
 * policies; everybody else sees just the quotes side with the offer and the form. The help row and
 * the banner stay the same in either case.
 */
import { settings } from 'App/base/settings';
import { useT } from 'App/base/translations/Translator';
import { useMemberRecord } from 'App/context/useMemberRecord';
import { useScreenView } from 'App/context/useScreenView';
import { openRoute } from 'App/navigation/openRoute';
import { useFreshlyLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import type { InsuranceOverview } from 'App/services/records/insurance';
import { Tappable } from 'App/ui/buttons/Tappable';
import { MenuRow } from 'App/ui/lists/MenuRow';
import { HorizontalTabs } from 'App/ui/pages/HorizontalTabs';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useColumnWidth } from 'App/ui/theme/scale';
import { useState } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { InsuranceBenefitHighlights } from './InsuranceBenefitHighlights';
import { InsurancePolicyList } from './InsurancePolicyList';
import { openDocument } from './InsuranceProductCard';
import { InsuranceQuoteList } from './InsuranceQuoteList';
import { VehicleLookupForm } from './VehicleLookupForm';

/** The insurer still has to price a quote, or its payment is under way. */
const hasOpenQuote = (known: InsuranceOverview | null) =>
  known?.quotes.some(({ status }) => status === 'processing') ?? false;

export default function InsuranceHomeScreen() {
  useScreenView('InsuranceHomeScreen');
  // A payment must carry the member's uuid.
  useMemberRecord();
  // The bottom inset is added to the page's padding, so the last row can be scrolled clear of the
  // system's bar.
  const { bottom } = useSafeAreaInsets();
  // hasOpenQuote goes along as the second argument and also answers for null, with false, so it
  // can be asked before anything has been loaded. Data is tested first below, so a later load or a
  // failed one doesn't replace content that is already there.
  const { data, isLoading, load } = useFreshlyLoaded(api.insuranceExplore, hasOpenQuote);
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.screen}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.page, { paddingBottom: bottom + Metrics.doubleSection }]}
      >
        <Banner />
        {data ? <Content {...data} /> : isLoading ? <LoadingIndicator /> : <LoadFailure onRetry={load} />}
      </ScrollView>
    </KeyboardAvoidingView>
  );
}

/** Height of the picture for each point of its width. */
const BANNER_SHAPE = 0.56;

/**
 * Lies outside the loaded part, so the way back works while the data is loading and after a
 * failure.
 */
function Banner() {
  const t = useT();
  const { top } = useSafeAreaInsets();
  const width = useColumnWidth();
  // The inset is added on top of the picture's shape, so the visible part keeps its proportions
  // below the status bar. A width of 400 and an inset of 40 give 400 × 0.56 + 40 = 264. It is the
  // box's least height, so larger text can still stretch the box.
  const height = width * BANNER_SHAPE + top;
  return (
    <View style={{ width, minHeight: height, backgroundColor: Colors.primary }}>
      <PictureView
        picture={Images.insuranceBanner}
        width={width}
        height={height}
        fit="cover"
        style={styles.picture}
      />
      <View style={[styles.banner, { paddingTop: top + Metrics.section }]}>
        <Tappable
          reach={40}
          accessibilityLabel={t('back_label')}
          onPress={() => openRoute('AppTab')}
          style={styles.back}
        >
          <PictureView picture={Images.leftArrowWhite} />
        </Tappable>
        <AppText tKey="insurance_name" accessibilityRole="header" headline bold white />
        <AppText tKey="insurance_slogan" white lh={20} style={styles.slogan} />
      </View>
    </View>
  );
}

/**
 * Mounted only once there is data, so the first choice of tab can rest on real policies and not on
 * an empty start.
 */
function Content({ quotes, policies, benefits }: InsuranceOverview) {
  const hasPolicies = policies.length > 0;
  // The starting value is read once, when the content is mounted. Policies that arrive with a
  // later load make their tab appear but don't move the member to it, which would interrupt a form
  // being filled in.
  const [chosen, setChosen] = useState(hasPolicies ? 'policies' : 'quotations');
  // Without policies the quotes side wins whatever was chosen. If a reload brings back an empty
  // list while 'policies' is chosen, the page falls back to the quotes and not to a blank side.
  const isOnQuotes = !hasPolicies || chosen === 'quotations';
  // The policies are taken away when their tab is left, whereas the quotes side is merely hidden
  // with display 'none', so what was typed into the form survives a change of tab. A tab press
  // stores the choice, and isOnQuotes decides what is drawn.
  return (
    <>
      <HorizontalTabs
        tabs={[
          { key: 'quotations', name: 'insurance_quotations', count: quotes.length },
          { key: 'policies', name: 'insurance_policies', count: policies.length },
        ]}
        hideTabs={hasPolicies ? [] : ['policies']}
        hideCount
        selectedKey={isOnQuotes ? 'quotations' : 'policies'}
        onTabPress={setChosen}
      />
      <View style={styles.content}>
        {!isOnQuotes && <InsurancePolicyList items={policies} />}
        {/* Hidden, but still there: members look up their number plate among the policies while they fill in the form. */}
        <View style={[styles.quotes, !isOnQuotes && styles.hidden]}>
          {quotes.length > 0 && <InsuranceQuoteList items={quotes} />}
          <View style={styles.offer}>
            <AppText tKey="insurance_offer_title" bold primaryColor />
            <AppText tKey="insurance_offer_text" lh={20} />
          </View>
          <View style={styles.form}>
            <AppText tKey="insurance_form_title" accessibilityRole="header" bold title dark />
            <VehicleLookupForm />
            <View style={styles.terms}>
              <AppText tKey="insurance_subject_to" caption />
              <AppText
                tKey="insurance_terms"
                caption
                underline
                primaryColor
                onPress={() => openDocument('insurance_terms', settings.INSURANCE_TERMS_URL)}
              />
            </View>
          </View>
          {benefits.length > 0 && <InsuranceBenefitHighlights items={benefits} title="insurance_why" />}
        </View>
        <View>
          <AppText tKey="insurance_help" accessibilityRole="header" bold title dark />
          <MenuRow
            title="insurance_faq_row"
            icon={Images.rightAngleGray}
            onPress={() => openDocument('insurance_faq', settings.INSURANCE_FAQ_URL)}
          />
        </View>
      </View>
    </>
  );
}

/**
 * flexGrow on the page fills the screen when there is little content, and still lets it scroll
 * when there is more.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  page: { flexGrow: 1, gap: Metrics.section },
  picture: { position: 'absolute', top: 0, left: 0 },
  banner: { gap: Metrics.halfSection, padding: Metrics.section },
  back: { width: 24, marginBottom: Metrics.halfSection },
  slogan: { maxWidth: 200 },
  content: { gap: Metrics.doubleSection, paddingHorizontal: Metrics.section },
  quotes: { gap: Metrics.doubleSection },
  hidden: { display: 'none' },
  offer: { gap: 4, padding: Metrics.section, borderRadius: 8, backgroundColor: Colors.highlightPrimary },
  form: { gap: Metrics.section },
  terms: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 4 },
});
