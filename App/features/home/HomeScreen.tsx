/*
 * Builds the home page as one scrolling column of header, cards for pending actions, menu, feed
 * sections and cities, with the window about changed terms placed next to the scroll view.
 * useHomeFeeds supplies the country, the feed and the pending actions, while the effects here ask
 * for promo, user and settings data. The feed area shows one of three things: the sections, a
 * failure notice whose button calls reload, or a placeholder. The header and the list of cities
 * share one search function.
 */
import { APP_INFO } from 'App/base/appInfo';
import { useT } from 'App/base/translations/Translator';
import { useUpdateRequired } from 'App/context/useUpdateRequired';
import { openRoute } from 'App/navigation/openRoute';
import { api } from 'App/services/api';
import { useAppDispatch, useAppSelector } from 'App/state';
import SettingActions from 'App/state/setting';
import UserActions from 'App/state/user';
import { Notice } from 'App/ui/pages/Notice';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { HomeFeedSections } from './HomeFeedSections';
import { HomeHeader } from './HomeHeader';
import { HomeMenu } from './HomeMenu';
import { PendingActionsStrip } from './PendingActionsStrip';
import { homeActions } from './pendingCards';
import { TopCities } from './TopCities';
import { UpdatedTermsModal, useConsentPrompt } from './UpdatedTermsModal';
import { useHomeFeeds } from './useHomeFeeds';

const searchPlaces = () => openRoute('ExploreScreen', { showSearchModal: true });

export default function HomeScreen() {
  const dispatch = useAppDispatch();
  const { country, feed, pending, isFailed, reload } = useHomeFeeds();
  const { isAsking, stopAsking } = useConsentPrompt();
  const isFocused = useIsFocused();
  // The request to update the app lies over the whole app: the terms wait until it has gone.
  const isOutdated = useUpdateRequired();

  // The empty dependency list makes this run once per mount, so coming back to a home page that
  // stayed mounted sends nothing again. None of the three calls is waited for: the page draws with
  // whatever is there.
  useEffect(() => {
    api.refreshPromo();
    dispatch(UserActions.userRequest());
    dispatch(SettingActions.settingRequest());
  }, []);
  // At the very first start there are no stored settings: if the request fails, the app has no cities and brands to choose
  // from. Once home itself has loaded, the line is back.
  const lacksSettings = useAppSelector(({ setting }) => setting.list === null && setting.error === true);
  // The effect follows feed alone, so a retry that fails does not by itself start another one. The
  // next chance comes with a new feed value.
  useEffect(() => {
    if (feed && lacksSettings) dispatch(SettingActions.settingRequest());
  }, [feed]);

  // Losing focus only hides the terms window. Without stopAsking, isAsking would still be true
  // when the member comes back from the terms, and the window would open again.
  const readTerms = () => {
    stopAsking();
    openRoute('ConsentWebView');
  };
  // A feed that is present wins over isFailed, so a failed reload leaves the sections on the page,
  // and the notice appears only when there is nothing to show instead.
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <HomeHeader onSearch={searchPlaces} />
        {pending && <PendingActionsStrip data={homeActions(pending, APP_INFO.VERSION)} />}
        <HomeMenu country={country} />
        <View style={styles.sections}>
          {feed && <HomeFeedSections feed={feed} />}
          {!feed && (isFailed ? <FeedFailure onRetry={reload} /> : <FeedPlaceholder />)}
          <TopCities country={country} onExplore={searchPlaces} />
        </View>
      </ScrollView>
      <UpdatedTermsModal consentVisible={isAsking && isFocused && !isOutdated} onPress={readTerms} />
    </View>
  );
}

const FeedFailure = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.failure}>
    <Notice text="load_failure_title" button="try_again_btn" onPress={onRetry} />
  </View>
);

/** As high as the first sections, so that the page hardly moves when they are there. */
function FeedPlaceholder() {
  const label = useT()('loading_label');
  return (
    <View style={styles.placeholder}>
      <View style={[styles.block, styles.banner]}>
        <ActivityIndicator color={Colors.primary} accessibilityLabel={label} />
      </View>
      <View style={styles.row}>
        {['left', 'right'].map((side) => (
          <View key={side} style={[styles.block, styles.tile]} />
        ))}
      </View>
    </View>
  );
}

/**
 * The placeholder's banner has the same 343 to 160 ratio as a slide of the carousel: at a width of
 * 343 it is 160 high. The two tiles share their row equally through flex.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  content: { paddingBottom: Metrics.doubleSection },
  sections: { gap: Metrics.section * 1.5 },
  failure: { paddingHorizontal: Metrics.section },
  placeholder: { gap: Metrics.section * 1.5, paddingHorizontal: Metrics.section },
  block: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scale(12),
    backgroundColor: Colors.lightGreyLight,
  },
  banner: { aspectRatio: 343 / 160, marginTop: scale(36) },
  row: { flexDirection: 'row', gap: Metrics.section * 0.75 },
  tile: { flex: 1, height: scale(260) },
});
