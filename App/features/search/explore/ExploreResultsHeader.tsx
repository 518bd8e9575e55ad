/*
 * Renders the heading above the cars in one of two forms. An open search, with nothing chosen,
 * names a city and opens the search when tapped; any other search shows the count and, if given,
 * the period. The city comes from the settings and the member's position, and the parent is told
 * when it had to be the country's main one.
 */
import { type Instant, local } from 'App/base/time';
import type { Values } from 'App/base/translations/catalogue';
import type { TextKey } from 'App/base/translations/en';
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

interface CountText {
  tKey: TextKey;
  value?: Values;
}

/** The text above the cars. With `hasCity`, the name of a city follows it. */
export function resultCount(total: number | undefined, hasCity: boolean): CountText | null {
  // Zero and a total not yet known both give no text.
  if (!total) return null;
  // Only 101 to 199 come here, with or without a city; exactly 100 is shown as it is.
  if (total > 100 && total < 200) return { tKey: 'explore_all_car', value: { listingCount: '100+' } };
  // The text before a city leaves out the number.
  if (hasCity) return { tKey: 'explore_car_in' };
  // From 100 on, rounds down to full hundreds: 1234 gives 12 * 100 = 1200 and is shown as "1200+",
  // while 57 stays 57.
  const count = total < 100 ? total : Math.floor(total / 100) * 100;
  return {
    tKey: count > 1 ? 'search_results_plural' : 'search_results',
    value: { resultCount: count > 100 ? `${count}+` : count },
  };
}

interface ExploreResultsHeaderProps {
  listing: { list: ListingPages | null };
  activeSearch: ActiveSearch;
  activeLocation: Place | null;
  filterCount: number;
  setShowSearchModal: (isShown: boolean) => void;
  /** Called with true when the heading names the country's main city, as the member's own is not known. */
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
  // Reports after rendering, because setting the parent's state during a render isn't allowed. It
  // never reports false, so a city found later doesn't take the report back.
  useEffect(() => {
    if (isForced) setIsForcedCity(true);
  }, [isForced]);
  return city;
}

/**
 * Gives, for example, "5 Mar, 01:30pm".
 */
const formatMoment = (instant: Instant) => local(instant).format('D MMM, hh:mma');

/** Stands above the cars: how many there are, and their city or the chosen period. */
export function ExploreResultsHeader(props: ExploreResultsHeaderProps) {
  const { listing, activeSearch, activeLocation, filterCount, setShowSearchModal } = props;
  const { startDate, endDate } = activeSearch;
  // Called before the two forms part, as hooks must run in every render.
  const city = useHeadingCity(props.setIsForcedCity);
  // One choice is enough to end the open search: a place, a city, a start date or a filter. The
  // heading would otherwise name a city that wasn't searched.
  const isOpenSearch = !activeLocation && !activeSearch.city && !startDate && filterCount === 0;
  const total = listing.list?.total;

  // Without a city to name, an open search falls through to the plain form.
  if (city && isOpenSearch) {
    return (
      <View role="heading" aria-level={2}>
        <Tappable onPress={() => setShowSearchModal(true)} style={styles.header}>
          <AppText {...resultCount(total, true)} subheader dark />
          <AppText headline bold primaryColor style={styles.city}>
            {city.name}
          </AppText>
        </Tappable>
      </View>
    );
  }
  // `resultCount` may return null here; spreading null adds no props, so the text simply stays
  // empty. The period needs both dates.
  return (
    <View style={styles.header}>
      <AppText {...resultCount(total, false)} accessibilityRole="header" subheader dark />
      <AppText caption>
        {startDate && endDate && `${formatMoment(startDate)} - ${formatMoment(endDate)}`}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 4, paddingHorizontal: Metrics.section, paddingBottom: Metrics.section },
  city: { textTransform: 'capitalize' },
});
