/*
 * Draws the bar above the results: a search field that names the searched area, and two chips for
 * filters and dates. It keeps no state. What was chosen comes in through props and decides the
 * labels and looks, and each tap is handed back to the parent, which opens the matching window.
 */
import { parseLocal } from 'App/base/time';
import { useT } from 'App/base/translations/Translator';
import { OWN_PLACE } from 'App/domain/place/PlaceField';
import type { City, Place } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SearchChip } from './SearchChip';

/** "3 Jan - 5 Jan". Null while the start or the end is missing. */
function formatPeriod(startDate: string | null, endDate: string | null): string | null {
  // A missing day passes through unparsed and stays falsy. The days are plain calendar days, so
  // they are read with their format in the app's zone and not as UTC instants, which could shift
  // them by a day.
  const [start, end] = [startDate, endDate].map((day) => day && parseLocal(day, 'YYYY-MM-DD'));
  // The year isn't shown, and a start without an end counts as no period.
  return start && end ? `${start.format('D MMM')} - ${end.format('D MMM')}` : null;
}

interface ExploreTopBarProps extends SearchedArea {
  filterCount: number;
  startDate: string | null;
  endDate: string | null;
  /**
   * Without it the bar has no back arrow and the search field takes the whole row.
   */
  goBack?: () => void;
  setSearchModalVisibility: () => void;
  setFilterModalVisibility: () => void;
  setDateModalVisibility: () => void;
}

export function ExploreTopBar(props: ExploreTopBarProps) {
  const t = useT();
  const { location, city, filterCount, goBack } = props;
  // Serves as the chip's title and as the sign that dates are chosen: null brings back the
  // invitation to add dates and the outlined look.
  const period = formatPeriod(props.startDate, props.endDate);
  // The safe area is added to the padding, so the background reaches under the status bar while
  // the content stays below it.
  return (
    <View style={[styles.bar, { paddingTop: useSafeAreaInsets().top + Metrics.section }]}>
      <View style={styles.row}>
        {goBack && (
          <Tappable reach={12} onPress={goBack} accessibilityLabel={t('back_label')}>
            <PictureView picture={Images.leftArrow} />
          </Tappable>
        )}
        <Tappable onPress={props.setSearchModalVisibility} style={styles.search}>
          <SearchLabel location={location} city={city} />
        </Tappable>
      </View>
      <View style={styles.row}>
        <SearchChip
          title="explore_filters_btn"
          look={filterCount > 0 ? 'chosen' : 'tinted'}
          icon={filterCount > 0 ? Images.filterSelected : Images.filterUnselected}
          onPress={props.setFilterModalVisibility}
        />
        <SearchChip
          title={period ?? 'add_dates_btn'}
          look={period ? 'chosen' : 'outlined'}
          onPress={props.setDateModalVisibility}
        />
      </View>
    </View>
  );
}

/**
 * Both are null when no area was chosen; the field then shows its placeholder.
 */
interface SearchedArea {
  location: Place | null;
  city: Pick<City, 'name' | 'slug'> | null;
}

/** The search field: names the place or city in which the member searches. */
function SearchLabel({ location, city }: SearchedArea) {
  // A city goes before a place if both are set. An empty name falls to the placeholder too, as the
  // test below is for truth.
  const name = city?.name ?? location?.name;
  // OWN_PLACE is a marker and not a name for the member to read, so it is replaced by the
  // translated text for the current location. Other names are shown as they came.
  return (
    <View style={styles.field}>
      <PictureView picture={Images.search} />
      {name ? (
        <AppText tKey={name === OWN_PLACE ? 'current_location' : undefined} numberOfLines={1} shrink>
          {name}
        </AppText>
      ) : (
        <AppText tKey="explore_search_input_placeholder" lighter numberOfLines={1} shrink />
      )}
    </View>
  );
}

/**
 * The field's radius is half its height, 22 of 44, which makes its ends round. Both are scaled, so
 * the shape holds on each screen size.
 */
const styles = StyleSheet.create({
  bar: {
    gap: Metrics.section * 0.75,
    paddingHorizontal: Metrics.section,
    paddingBottom: Metrics.section * 0.75,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Metrics.section * 0.75 },
  search: { flex: 1 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.halfSection,
    height: scale(44),
    paddingHorizontal: scale(12),
    borderRadius: scale(22),
    backgroundColor: Colors.lightGreyLight,
  },
});
