/*
 * Shows an introduction with three tabs under it: a description of the service, and two lists of
 * bookings read by status. The selected tab is local state, and only its panel is mounted. Each
 * list comes from useDriverBookings, which separates one active booking from the others; the
 * active one becomes the header of the list. The button of the page starts a new booking at the
 * date and time screen.
 */
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import { LongList } from 'App/platform/longList';
import { logEvent } from 'App/services/analytics';
import { FormButton } from 'App/ui/forms/FormButton';
import { ListEnd } from 'App/ui/lists/ListEnd';
import { HorizontalTabs } from 'App/ui/pages/HorizontalTabs';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { TitledPage } from 'App/ui/pages/TitledPage';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DriverBookingCard } from './DriverBookingCard';
import type { HomeParams } from './params';
import { type ListedStatus, useDriverBookings } from './useDriverBookings';

/**
 * The keys are compared as plain strings in the screen below, so a new tab needs an entry here and
 * a branch there.
 */
const TABS = [
  { key: 'overview', name: 'wm_tab_overview' },
  { key: 'activities', name: 'wm_tab_activities' },
  { key: 'history', name: 'wm_tab_history' },
] as const;

/**
 * Opens the date and time screen first and logs the event after it.
 */
const book = () => {
  openRoute('WheelMateDateTimeScreen');
  logEvent({ key: 'WM_initiate' }, ['leanplum', 'appsflyer']);
};

/** What a driver does for the member, and the drivers that they have booked. */
export default function WheelMateHomeScreen({ route: { params } }: ScreenProps<HomeParams>) {
  // initialTab counts on the first render only; a later change of params does not switch the tab.
  // A value that matches none of the keys would leave the area under the tabs empty.
  const [tab, setTab] = useState<string>(params?.initialTab ?? 'overview');
  // Leaving a tab unmounts its panel, so what the panel held in its own state is gone on return.
  // The different keys keep the two Bookings apart, so one status cannot inherit the list state of
  // the other.
  return (
    <TitledPage title="wheel_mate_home_menu_title" button={<FormButton title="wm_book_btn" onPress={book} />}>
      <View style={styles.intro}>
        <View style={styles.introText}>
          <PictureView picture={Images.service_by_mubla} width={90} height={24} />
          <AppText tKey="wm_intro" caption lh={18} />
        </View>
        <PictureView picture={Images.wm_banner} width={120} height={96} />
      </View>
      <View style={styles.tabs}>
        <HorizontalTabs tabs={TABS} selectedKey={tab} onTabPress={setTab} hideCount />
      </View>
      <View style={styles.page}>
        {tab === 'overview' && <Overview />}
        {tab === 'activities' && <Bookings key="accepted" status="accepted" />}
        {tab === 'history' && <Bookings key="cancelled" status="cancelled" />}
      </View>
    </TitledPage>
  );
}

/**
 * Each name serves as both the translation key and the React key, so the entries must be unique.
 */
const REASONS = ['wm_why_1', 'wm_why_2', 'wm_why_3', 'wm_why_4'] as const;

/**
 * Holds no state and loads nothing; its wording comes from translation keys.
 */
const Overview = () => (
  <ScrollView contentContainerStyle={styles.overview}>
    <AppText tKey="wm_about_title" accessibilityRole="header" subheader bold dark />
    <AppText tKey="wm_about_1" bold />
    <AppText tKey="wm_about_2" />
    <AppText tKey="wm_why_title" accessibilityRole="header" subheader bold dark style={styles.why} />
    {REASONS.map((reason) => (
      <View key={reason} style={styles.reason}>
        <PictureView picture={Images.tick} size={20} />
        <AppText tKey={reason} style={styles.reasonText} />
      </View>
    ))}
    <AppText tKey="wm_why_note" caption lighter style={styles.note} />
  </ScrollView>
);

/**
 * Title first, then text, as Bookings takes them apart by position. The keys have to match the
 * statuses that can be listed.
 */
const EMPTY = {
  accepted: ['wm_no_activities_title', 'wm_no_activities_text'],
  cancelled: ['wm_no_history_title', 'wm_no_history_text'],
} as const;

/**
 * Fills the whole panel with a loading, failure or empty state only while there is no booking to
 * show. Once there is one, loading and failure are left to the ListEnd at the foot of the list.
 */
function Bookings({ status }: { status: ListedStatus }) {
  // The rest object gathers the loading flags and the load functions, which are later spread into
  // ListEnd together.
  const { active, others, ...list } = useDriverBookings(status);
  // An active booking alone is enough to show the list: others is then empty, and the card appears
  // as the header with no rows below.
  if (!active && others.length === 0) {
    // Loading and failure are tested before the empty text, so the member is not told that there
    // are no bookings while the answer is still unknown.
    if (list.isLoading) return <LoadingIndicator />;
    if (list.isFailed) return <LoadFailure onRetry={list.load} />;
    const [title, text] = EMPTY[status];
    return (
      <View style={styles.empty}>
        <PictureView picture={Images.carExt} size={120} />
        <AppText tKey={title} subheader bold dark centered />
        <AppText tKey={text} centered />
      </View>
    );
  }
  // Ids are turned into strings for use as row keys. Reaching the end asks for more through
  // loadMore, whereas the retry in the footer calls load.
  return (
    <LongList
      data={others}
      keyOf={({ id }) => String(id)}
      header={active && <DriverBookingCard booking={active} isActive />}
      footer={<ListEnd {...list} onRetry={list.load} failure="load_failure_title" />}
      onNearEnd={list.loadMore}
      contentStyle={styles.list}
      renderRow={(booking) => <DriverBookingCard booking={booking} />}
    />
  );
}

/**
 * The note's left margin of 32 is the 20 of the tick plus the gap of 12, which lines the note up
 * with the text of the reasons above it.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  intro: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: Metrics.section },
  introText: { flex: 1, gap: 8 },
  tabs: { paddingTop: Metrics.section, borderBottomWidth: 1, borderBottomColor: Colors.lightGrey },
  overview: { gap: 12, padding: Metrics.section },
  why: { marginTop: Metrics.section },
  reason: { flexDirection: 'row', gap: 12 },
  reasonText: { flex: 1 },
  note: { marginLeft: 32 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: Metrics.doubleSection },
  list: { paddingBottom: Metrics.section },
});
