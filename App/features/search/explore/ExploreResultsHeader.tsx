import { useCountry } from 'App/context/country';
import type { ActiveSearch, Place } from 'App/services/records';
import { useAppSelector } from 'App/state';
import type { ListingPages } from 'App/state/listing';
import { Tappable } from 'App/ui/buttons/Tappable';
import { AppText } from 'App/ui/text/AppText';
import { Metrics } from 'App/ui/theme/Metrics';
import { useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { headingCity } from './cityAt';
import { instantsLabel } from './periodLabel';
import { resultCount } from './resultCount';

interface ExploreResultsHeaderProps {
  listing: { list: ListingPages | null };
  activeSearch: ActiveSearch;
  activeLocation: Place | null;
  filterCount: number;
  setShowSearchModal: (isShown: boolean) => void;
  /** Told with true when no position speaks for the city. */
  setIsForcedCity: (isForced: boolean) => void;
}

function useHeadingCity(setIsForcedCity: (isForced: boolean) => void) {
  const cities = useAppSelector(({ setting }) => setting.list?.cities);
  const position = useAppSelector(({ location }) => location.location);
  const { name, defaultCity } = useCountry();
  const { city, isForced } = useMemo(
    () => headingCity(cities ?? [], position, { name, defaultCity }),
    [cities, position, name, defaultCity],
  );
  useEffect(() => {
    if (isForced) setIsForcedCity(true);
  }, [isForced]);
  return city;
}

/** How many cars there are, and where or when. */
export function ExploreResultsHeader(props: ExploreResultsHeaderProps) {
  const { listing, activeSearch, activeLocation, filterCount, setShowSearchModal } = props;
  const { startDate, endDate } = activeSearch;
  const city = useHeadingCity(props.setIsForcedCity);
  const isOpenSearch = !activeLocation && !activeSearch.city && !startDate && filterCount === 0;
  const total = listing.list?.total;

  if (city && isOpenSearch) {
    return (
      <Tappable onPress={() => setShowSearchModal(true)} style={styles.header}>
        <AppText {...resultCount(total, true)} subheader dark />
        <AppText headline bold primaryColor style={styles.city}>
          {city.name}
        </AppText>
      </Tappable>
    );
  }
  return (
    <View style={styles.header}>
      <AppText {...resultCount(total, false)} accessibilityRole="header" subheader dark />
      <AppText caption>{instantsLabel(startDate, endDate)}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 4, paddingHorizontal: Metrics.section, paddingBottom: Metrics.section },
  city: { textTransform: 'capitalize' },
});
