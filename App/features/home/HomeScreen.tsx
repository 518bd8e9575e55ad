import { APP_INFO } from 'App/base/appInfo';
import { useUpdateRequired } from 'App/context/useUpdateRequired';
import { openRoute } from 'App/navigation/openRoute';
import { api } from 'App/services/api';
import { useAppDispatch } from 'App/state';
import SettingActions from 'App/state/setting';
import UserActions from 'App/state/user';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FeedPlaceholder } from './FeedPlaceholder';
import { HomeFeedSections } from './HomeFeedSections';
import { HomeHeader } from './HomeHeader';
import { HomeMenu } from './HomeMenu';
import { PendingActionsStrip } from './PendingActionsStrip';
import { homeActions } from './pendingCards';
import { TopCities } from './TopCities';
import { UpdatedTermsModal } from './UpdatedTermsModal';
import { useConsentPrompt } from './useConsentPrompt';
import { useHomeFeeds } from './useHomeFeeds';

const searchPlaces = () => openRoute('ExploreScreen', { showSearchModal: true });

export default function HomeScreen() {
  const dispatch = useAppDispatch();
  const { country, feed, pending, isFailed, reload } = useHomeFeeds();
  const { isAsking, stopAsking } = useConsentPrompt();
  const isFocused = useIsFocused();
  // Its notice lies over all others.
  const isOutdated = useUpdateRequired();

  useEffect(() => {
    api.refreshPromo();
    dispatch(UserActions.userRequest());
    dispatch(SettingActions.settingRequest());
  }, []);

  const readTerms = () => {
    stopAsking();
    openRoute('ConsentWebView');
  };
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <HomeHeader onSearch={searchPlaces} />
        {pending && <PendingActionsStrip data={homeActions(pending, APP_INFO.VERSION)} />}
        <HomeMenu country={country} />
        <View style={styles.sections}>
          {feed && <HomeFeedSections feed={feed} />}
          {!feed && (isFailed ? <LoadFailure onRetry={reload} /> : <FeedPlaceholder />)}
          <TopCities country={country} onExplore={searchPlaces} />
        </View>
      </ScrollView>
      <UpdatedTermsModal consentVisible={isAsking && isFocused && !isOutdated} onPress={readTerms} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  content: { paddingBottom: Metrics.doubleSection },
  sections: { gap: Metrics.section * 1.5 },
});
