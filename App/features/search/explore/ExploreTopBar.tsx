import { useT } from 'App/base/translations/Translator';
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { periodLabel } from './periodLabel';
import { SearchChip } from './SearchChip';
import { type SearchedArea, SearchLabel } from './SearchLabel';

interface ExploreTopBarProps extends SearchedArea {
  filterCount: number;
  startDate: string | null;
  endDate: string | null;
  goBack?: () => void;
  setSearchModalVisibility: () => void;
  setFilterModalVisibility: () => void;
  setDateModalVisibility: () => void;
}

export function ExploreTopBar(props: ExploreTopBarProps) {
  const t = useT();
  const { location, city, filterCount, goBack } = props;
  const period = periodLabel(props.startDate, props.endDate);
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

const styles = StyleSheet.create({
  bar: {
    gap: Metrics.section * 0.75,
    paddingHorizontal: Metrics.section,
    paddingBottom: Metrics.section * 0.75,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Metrics.section * 0.75 },
  search: { flex: 1 },
});
