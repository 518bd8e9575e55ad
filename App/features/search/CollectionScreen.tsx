/*
 * Shows the cars of one collection below its cover picture. `useCollection` turns the route's
 * parameters into an id, a place and a request key, and hands the call to `useLoaded`. The screen
 * then draws what comes back: the car list with `Header` on top once there is data, or else a
 * plain bar with a spinner, a failure that can be retried, or the text that the collection is
 * gone.
 */
import { useT } from 'App/base/translations/Translator';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { useLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import type { Collection } from 'App/services/records';
import { useAppSelector } from 'App/state';
import { Tappable } from 'App/ui/buttons/Tappable';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CarList } from './list/CarList';
import type { CollectionParams } from './params';

/** Loads the cars of a collection: those in the chosen city, or else those near the member. */
function useCollection({ id: chosenId, city, route }: NonNullable<CollectionParams>) {
  const position = useAppSelector(({ location }) => location.location);
  // When `route` is given, its id alone counts, and `chosenId` is not used even if that id is
  // missing. A missing id becomes '', while the number 0 would become '0'.
  const id = String((route ? route.id : chosenId) ?? '');
  // A city goes before the member's position. An empty city counts as none, and with neither of
  // them the request is sent without a place.
  const place = city ? { city } : position && { lat: position.lat, lng: position.lng };
  // The key of the request: id 12 with the city 'dubai' gives '12 dubai', and without a city '12
  // '. The position is not part of it, so the key stays the same while the member moves. Without
  // an id the key is empty and is passed on as null.
  const request = id && `${id} ${city ?? ''}`;
  return { id, ...useLoaded(() => api.getCollectionDetails(id, place ?? undefined), request || null) };
}

export default function CollectionScreen({ route: { params } }: ScreenProps<CollectionParams>) {
  // The page can be opened without parameters; the id is then empty.
  const { id, data, isLoading, isFailed, load } = useCollection(params ?? {});
  const goBack = useGoBack();
  const { top } = useSafeAreaInsets();
  // Comes before the checks for loading and failure, so cars that are there stay on the page
  // whatever those two say.
  if (data) {
    const { collection, listings } = data;
    const header = () => <Header collection={collection} isEmpty={listings.length === 0} onBack={goBack} />;
    return (
      <View style={styles.page}>
        <CarList list={listings} header={header} collection origin={`collections:${id}`} />
      </View>
    );
  }
  // Only reached without data. The text that the collection is gone is what remains when nothing
  // is loading and nothing has failed.
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <HeaderBar leftIcon={Images.leftArrow} leftAction={goBack} />
      {isLoading && <LoadingIndicator style={styles.loading} />}
      {isFailed && <LoadFailure text="network_error" onRetry={load} />}
      {!isLoading && !isFailed && (
        <AppText tKey="collection_gone" accessibilityRole="header" centered style={styles.gone} />
      )}
    </View>
  );
}

interface HeaderProps {
  collection: Collection;
  isEmpty: boolean;
  /**
   * Missing when `useGoBack` gives no action.
   */
  onBack?: () => void;
}

/**
 * Has a back button of its own, since the page shows no HeaderBar once there is data. That page
 * has no padding at the top either, so the cover can reach the upper edge of the screen, and only
 * the button is moved down by the inset.
 */
function Header({ collection, isEmpty, onBack }: HeaderProps) {
  const t = useT();
  const { top } = useSafeAreaInsets();
  return (
    <View>
      {/* The picture says the name to all who see it. */}
      <AppText accessibilityRole="header" style={styles.name}>
        {collection.title}
      </AppText>
      <PictureView
        picture={collection.coverImage}
        width="100%"
        height={scale(200)}
        fit="cover"
        style={styles.cover}
      />
      <Tappable
        reach={20}
        accessibilityLabel={t('back_label')}
        onPress={onBack}
        style={[styles.back, { top: top + Metrics.section }]}
      >
        <PictureView picture={Images.leftArrowWhite} />
      </Tappable>
      <AppText tKey="recommended_tag" accessibilityRole="header" bold title dark style={styles.title} />
      {isEmpty && <AppText tKey="collection_empty" style={styles.empty} />}
    </View>
  );
}

/**
 * `name` leaves the title a box of 1 by 1 instead of hiding it, so that screen readers still find
 * it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  loading: { flex: 0, marginTop: 50 },
  gone: { padding: Metrics.doubleSection },
  name: { position: 'absolute', width: 1, height: 1, overflow: 'hidden' },
  cover: { backgroundColor: Colors.primaryDark },
  // A dark circle, as the white arrow could not be seen on a light cover.
  back: {
    position: 'absolute',
    left: Metrics.section,
    padding: 6,
    borderRadius: 18,
    backgroundColor: 'rgba(0, 0, 0, 0.35)',
  },
  title: { padding: Metrics.section },
  empty: { paddingHorizontal: Metrics.section },
});
