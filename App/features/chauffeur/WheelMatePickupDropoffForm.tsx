/*
 * Finds the two ends of a trip by text, by the device's position or among the saved places.
 * usePlaceSearch holds the texts, the active field and the rows found, and this screen draws them
 * and passes taps back to it. A found row goes to `search.choose`, while a place that is already
 * complete goes to `search.offer`. Bookmarks take a side path through the address form, after
 * which the saved ids are read again so that the icons agree.
 */
import { useT } from 'App/base/translations/Translator';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import type { Place, Prediction } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { BoxInput } from 'App/ui/forms/BoxInput';
import { InputBoxStyles } from 'App/ui/forms/InputBoxStyles';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { TitledPage } from 'App/ui/pages/TitledPage';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { type ComponentRef, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { LocationNotAvailableModal } from './LocationNotAvailableModal';
import { isSameAsPickup, type PlaceSearchParams, type TripEnd } from './params';
import { PlaceRow } from './RecentPlaces';
import { readPlace } from './readPlace';
import { usePlaceSearch } from './usePlaceSearch';

/**
 * Each entry holds the end of the trip, the translation key of its hint and its icon, in the order
 * shown. `as const` keeps the ends as literal types, which lets them index `inputs` and serve as
 * arguments to the search.
 */
const FIELDS = [
  ['pickup', 'wm_pickup_hint', Images.current_location_green],
  ['dropoff', 'wm_dropoff_hint', Images.pickup_purple],
] as const;

/**
 * The callback travels with the route, so the form can tell this screen to read the saved ids
 * again.
 */
const savePlace = (location: Place, callback: () => void) =>
  openRoute('WheelMateAddressFormScreen', { location, callback });

/** Finds the two ends of a trip by their names. */
export default function WheelMatePickupDropoffForm({ route: { params } }: ScreenProps<PlaceSearchParams>) {
  const t = useT();
  const goBack = useGoBack();
  // Holds both inputs by trip end, so the search can move the cursor from one field to the other.
  // A ref is enough, since nothing drawn depends on it. React sets an entry to null when its input
  // goes away, hence the optional call in `focus`.
  const inputs = useRef<Partial<Record<TripEnd, ComponentRef<typeof BoxInput> | null>>>({});
  const search = usePlaceSearch(params, { goBack, focus: (end) => inputs.current[end]?.focus() });
  const { active, query, saved, own, found, other } = search;
  // A place without an id can't be matched with the saved ones, so it counts as not saved and its
  // bookmark stays active.
  const isSaved = (placeId?: string) => placeId !== undefined && saved.ids.includes(placeId);
  // A row carries only a prediction, so the full place has to be read before the address form can
  // open. If none comes back, nothing opens.
  const bookmark = async (row: Prediction) => {
    const place = await readPlace(row);
    if (place) savePlace(place, saved.read);
  };
  // The area of the other end goes along, so the list can check a saved place against it before
  // handing it over.
  const openSaved = () =>
    openRoute('WheelMateSelectAddressScreen', {
      // The type also allows the same-as-pickup mark, which is no place and can't be offered to
      // the search. The option is hidden here, and this test narrows the type as well.
      setAddress: (place) => {
        if (!isSameAsPickup(place)) void search.offer(place);
      },
      hidePickupOption: true,
      callback: saved.read,
      geofenceID: other?.geofenceID,
    });
  // The rows scroll with `keyboardShouldPersistTaps="handled"`; without it the first tap on a row
  // would only close the keyboard. The clear button shows only in the active field and only when
  // it has text. The clock icon marks rows shown without a query, the other icon those that answer
  // one.
  return (
    <TitledPage title="wm_location">
      <View style={styles.fields}>
        {FIELDS.map(([end, hint, icon]) => (
          <View key={end} style={[InputBoxStyles.wrapper, styles.field, active === end && styles.active]}>
            <PictureView picture={icon} size={20} />
            <BoxInput
              ref={(input) => {
                // The braces keep the assignment from being returned: a ref callback should return
                // nothing, or a clean-up function in React versions that support one.
                inputs.current[end] = input;
              }}
              autoFocus={active === end}
              accessibilityLabel={t(hint)}
              placeholder={t(hint)}
              autoCorrect={false}
              selectTextOnFocus
              value={search.textOf(end)}
              onFocus={() => search.setActive(end)}
              onChangeText={(text) => search.type(end, text)}
            />
            {active === end && search.textOf(end) !== '' && (
              <Tappable
                reach={12}
                accessibilityLabel={t('clear_btn')}
                onPress={() => search.type(end, '')}
                style={styles.clear}
              >
                <PictureView picture={Images.iconHeaderClose} size={16} />
              </Tappable>
            )}
          </View>
        ))}
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.rows}>
        {saved.ids.length > 0 && (
          <PlaceRow
            icon={Images.wm_bookmark_solid}
            title={t('wm_saved_places')}
            text={t('wm_saved_places_text')}
            onPress={openSaved}
          >
            <PictureView picture={Images.rightAngleGray} />
          </PlaceRow>
        )}
        {own && (
          <PlaceRow
            icon={Images.crosshair_purple}
            title={t('wm_current_location')}
            text={own.addressLine1}
            onPress={() => search.offer(own)}
          >
            <Bookmark isSaved={isSaved(own.placeId)} onPress={() => savePlace(own, saved.read)} />
          </PlaceRow>
        )}
        {found.isFailed && <LoadFailure onRetry={found.search} />}
        {found.isEmpty && <AppText tKey="no_place_found" lighter centered style={styles.title} />}
        {found.rows.length > 0 && (
          <AppText
            tKey={found.isSearching ? 'search_results_title' : 'recent_searches_title'}
            accessibilityRole="header"
            caption
            bold
            uppercase
            style={styles.title}
          />
        )}
        {found.rows.map((row) => (
          <PlaceRow
            key={row.placeId}
            icon={query ? Images.locationDark : Images.clock_primary}
            title={row.mainText}
            text={row.secondaryText}
            onPress={() => search.choose(row)}
          >
            <Bookmark isSaved={isSaved(row.placeId)} onPress={() => void bookmark(row)} />
          </PlaceRow>
        ))}
      </ScrollView>
      <LocationNotAvailableModal isVisible={search.isUnavailable} handleClose={search.setUnavailable} />
    </TitledPage>
  );
}

/**
 * Draws the filled icon and turns the button off once the place is saved, so the same place can't
 * be sent to the address form again from here. `aria-pressed` tells a screen reader the same
 * state.
 */
function Bookmark({ isSaved, onPress }: { isSaved: boolean; onPress: () => void }) {
  const t = useT();
  return (
    <Tappable
      disabled={isSaved}
      accessibilityLabel={t('wm_save_place')}
      aria-pressed={isSaved}
      onPress={onPress}
      style={styles.bookmark}
    >
      <PictureView picture={isSaved ? Images.wm_bookmark_solid : Images.wm_bookmark} />
    </Tappable>
  );
}

const styles = StyleSheet.create({
  fields: { gap: Metrics.halfSection, paddingHorizontal: Metrics.section },
  field: { flexDirection: 'row', alignItems: 'center', paddingLeft: 10 },
  active: { borderColor: Colors.primary },
  clear: { padding: 12 },
  rows: { padding: Metrics.section },
  title: { marginTop: Metrics.section },
  bookmark: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
