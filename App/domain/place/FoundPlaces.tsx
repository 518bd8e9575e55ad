/*
 * Shows the predictions of the place search held in the store, and turns a pressed one into a full
 * `Place` for `onChoose`. `LocationSearchModal` requests searches as the text changes; this
 * component reads the outcome and dispatches only to repeat a failed one. A prediction that
 * carries its place is handed over at once. For others the details are fetched, and `lastPressed`
 * decides whether the answer still counts.
 */
import { useT } from 'App/base/translations/Translator';
import { api } from 'App/services/api';
import type { Place, Prediction } from 'App/services/records';
import { useAppDispatch, useAppSelector } from 'App/state';
import PlacesActions from 'App/state/places';
import { Tappable } from 'App/ui/buttons/Tappable';
import { Divider } from 'App/ui/lists/Divider';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { Fragment, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * Upper limit for the list while no search is on: of five predictions the first three are shown.
 */
const RECENT_PLACES = 3;

interface FoundPlacesProps {
  /** While the person has not typed enough for a search, the first places of the last one are shown. */
  isSearching: boolean;
  onChoose: (place: Place) => void;
}

export function FoundPlaces({ isSearching, onChoose }: FoundPlacesProps) {
  const t = useT();
  const dispatch = useAppDispatch();
  const { payload: found, data: search, error, fetching } = useAppSelector(({ places }) => places);
  // Id of the place whose details are on their way; its row shows the spinner. This is state
  // because it changes the display, whereas `lastPressed` is a ref so that a waiting `choose`
  // reads the current value.
  const [loading, setLoading] = useState<string>();
  /** Id of the place that was pressed last, while the window is open. Details of any other are ignored. */
  const lastPressed = useRef<string>(undefined);
  useEffect(
    () => () => {
      // After this no id matches, so details that arrive once the window is gone don't reach
      // `onChoose`.
      lastPressed.current = undefined;
    },
    [],
  );
  if (!found) {
    // Without a result, the failure appears only for a search that ended in an error and isn't
    // running again. The retry sends the stored request, so it keeps its text and its other
    // options.
    if (!isSearching || !search || !error || fetching) return null;
    return <LoadFailure onRetry={() => void dispatch(PlacesActions.placesRequest(search))} />;
  }

  const choose = async ({ placeId, data }: Prediction) => {
    // Set before the check for `data`, so that pressing a place that has its data also discards
    // details still on their way for an earlier one.
    lastPressed.current = placeId;
    if (data) return onChoose(data);
    setLoading(placeId);
    const details = await api.getPlaceDetail({ placeid: placeId });
    // If A is pressed and then B, the answer for A ends here and leaves the spinner of B alone.
    if (lastPressed.current !== placeId) return;
    setLoading(undefined);
    if (details.ok) onChoose(details.data.data);
    else showFlashMessage(t('network_error'), 'danger');
  };

  const places = isSearching ? found.predictions : found.predictions.slice(0, RECENT_PLACES);
  if (places.length === 0) {
    // Only a search can say that nothing was found; without one, an empty list shows nothing at
    // all.
    return isSearching ? <AppText tKey="no_place_found" lighter centered style={styles.none} /> : null;
  }
  return (
    <View>
      <AppText
        tKey={isSearching ? 'search_results_title' : 'recent_searches_title'}
        accessibilityRole="header"
        caption
        bold
        uppercase
        style={styles.title}
      />
      {places.map((place) => (
        <Fragment key={place.placeId}>
          <Tappable onPress={() => void choose(place)} style={styles.place}>
            <PictureView picture={Images.locationDark} />
            <View style={styles.texts}>
              <AppText dark>{place.mainText}</AppText>
              {place.secondaryText ? (
                <AppText caption lighter numberOfLines={1}>
                  {place.secondaryText}
                </AppText>
              ) : null}
            </View>
            {loading === place.placeId && <LoadingIndicator type="small" style={styles.spinner} />}
          </Tappable>
          <Divider />
        </Fragment>
      ))}
    </View>
  );
}

/**
 * The texts take the free width of a row, while the spinner neither grows nor shrinks beside them.
 */
const styles = StyleSheet.create({
  title: { paddingHorizontal: Metrics.section, paddingVertical: Metrics.halfSection },
  none: { padding: Metrics.section },
  place: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingHorizontal: Metrics.section,
  },
  texts: { flex: 1, gap: 2 },
  spinner: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto' },
});
