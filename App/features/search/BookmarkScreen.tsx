import { useT } from 'App/base/translations/Translator';
import { useScreenView } from 'App/context/useScreenView';
import { useAppDispatch, useAppSelector } from 'App/state';
import BookmarkActions from 'App/state/bookmark';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CarList } from './list/CarList';

/**
 * Loads the list each time the page is opened; the cars of the last time are shown meanwhile. On the way back from a car it
 * stays as it is: a car whose mark was removed by mistake is still there, to be marked again.
 */
function useBookmarks() {
  const dispatch = useAppDispatch();
  const [isLoading, setLoading] = useState(true);
  const load = async () => {
    setLoading(true);
    await dispatch(BookmarkActions.bookmarkRequest());
    setLoading(false);
  };
  useEffect(() => void load(), []);
  return { isLoading, load, cars: useAppSelector(({ bookmark }) => bookmark.list) };
}

/** The cars that the member has marked. */
export default function BookmarkScreen() {
  const { isLoading, load, cars } = useBookmarks();
  const { top } = useSafeAreaInsets();
  const goBack = useGoBack();
  const t = useT();
  useScreenView('BookmarkScreen');
  const hasCars = cars !== null && cars.length > 0;
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <HeaderBar
        leftIcon={goBack && Images.leftArrow}
        leftAction={goBack}
        // The menu has this text in capitals.
        title={t('account_menu_bookmarks').toLowerCase()}
        titleStyles={styles.title}
      />
      {isLoading && !hasCars && <LoadingIndicator style={styles.page} />}
      {!isLoading && cars?.length === 0 && <NoBookmarks />}
      {hasCars && <CarList list={cars} origin="bookmark" header={() => <Heading isLoading={isLoading} />} />}
      {!isLoading && !cars && (
        <>
          <Heading />
          <LoadFailure onRetry={load} />
        </>
      )}
    </View>
  );
}

/** With a spinner as long as a car that was just marked may be missing below. */
const Heading = ({ isLoading = false }) => (
  <View style={styles.heading}>
    <AppText tKey="bookmarks_list_title" accessibilityRole="header" bold subheader dark />
    {isLoading && <LoadingIndicator type="small" style={styles.spinner} />}
  </View>
);

const NoBookmarks = () => (
  <View style={styles.empty}>
    <PictureView picture={Images.comingSoon} size={250} />
    <AppText tKey="no_bookmarks" bold subheader centered />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  title: { textTransform: 'capitalize' },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: Metrics.section },
  // Takes no room from the list, which would move when the spinner goes.
  spinner: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', marginVertical: -2 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: Metrics.section },
});
