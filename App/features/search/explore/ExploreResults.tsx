/*
 * Decides what stands below the search bar: a loading indicator, a failure, an explanation of an
 * empty result, or the list of cars with its header. The choice follows from the state of the
 * latest request and from the pages found so far, which can belong to an earlier search.
 * Collections are loaded separately and are handed to the list, so they don't hold back the cars.
 */
import { useCountry } from 'App/context/country';
import { useLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import { useAppSelector } from 'App/state';
import { Button } from 'App/ui/buttons/Button';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CarList } from '../list/CarList';
import { cityAt } from './cityAt';
import { EmptyResults } from './EmptyResults';
import { ExploreResultsHeader } from './ExploreResultsHeader';
import { isOutdated } from './exploreQuery';
import type { ExploreChoices } from './useExploreChoices';

/** Loads the collections of the chosen city, or else of the city where the member is. */
function useCollections(chosenCity: string | undefined) {
  const { code, defaultCity } = useCountry();
  const cities = useAppSelector(({ setting }) => setting.list?.cities);
  const position = useAppSelector(({ location }) => location.location);
  // Searching the cities by position is repeated only when one of the two changes.
  const ownCity = useMemo(() => cityAt(cities ?? [], position)?.slug, [cities, position]);
  // The chosen city wins, then the one around the member, then the country's main city, so there
  // is a city to ask for even without a position.
  const city = chosenCity ?? ownCity ?? defaultCity;
  // The key names both country and city, such as "MY klang-valley", so it changes with either of
  // them. It is null while no country is known.
  const { data } = useLoaded(() => api.getCollections({ city }), code ? `${code} ${city}` : null);
  return { city, collections: data };
}

interface ExploreResultsProps {
  explore: ExploreChoices;
  onSearchPlaces: () => void;
}

export function ExploreResults({ explore, onSearchPlaces }: ExploreResultsProps) {
  // `found` holds the cars to show and `request` the state of the latest call; they are read apart
  // because a failed call can leave older cars in place.
  const { found, request, search, filterCount, period, retry } = explore;
  const user = useAppSelector((state) => state.user);
  const { city, collections } = useCollections(explore.city?.slug);
  /** Whether the heading has ever named the country's main city, as the member's own was not known. */
  const [isForcedCity, setForcedCity] = useState(false);
  const hasFailed = request.state === 'failed';
  const isOld = isOutdated(request);

  // Only the first page replaces everything with the indicator. While later pages load, the list
  // stays and is told so by `fetching`.
  if (request.page === 1 && request.state === 'loading') return <LoadingIndicator animated />;
  // Covers both no answer yet and an answer without cars. A failure must be tested first, or it
  // would be explained as an empty result.
  if (!found?.data?.length) {
    if (hasFailed) return <LoadFailure onRetry={retry} />;
    // `isForcedCity` is kept in this component because the header that sets it isn't rendered
    // here; its last report has to outlive it.
    const { isNarrowed } = explore;
    return <EmptyResults {...{ isForcedCity, isNarrowed }} onExploreCities={onSearchPlaces} />;
  }
  // For outdated cars the notice takes the place of the count and city, since the header would put
  // the new search's choices above the old search's cars.
  const header = () =>
    isOld ? (
      <OutdatedNotice onRetry={retry} />
    ) : (
      <ExploreResultsHeader
        listing={{ list: found }}
        activeSearch={search}
        activeLocation={explore.place}
        filterCount={filterCount}
        setShowSearchModal={onSearchPlaces}
        setIsForcedCity={setForcedCity}
      />
    );
  // An outdated list is given no last page. A failure of a later page reaches the list as
  // `isFailed`, with the cars found so far still shown.
  return (
    <CarList
      {...period}
      list={found.data}
      header={header}
      user={user}
      collectionData={collections}
      city={city}
      filterCount={filterCount}
      currentPage={found.currentPage}
      lastPage={isOld ? undefined : found.lastPage}
      fetching={request.state === 'loading'}
      isFailed={hasFailed}
      setPage={explore.more}
      onRetry={retry}
      containerStyle={styles.cars}
    />
  );
}

/** Says that the cars below are those of the last search, because the new one failed. */
function OutdatedNotice({ onRetry }: { onRetry: () => void }) {
  // The alert role lets screen readers announce the notice when it appears.
  return (
    <View accessibilityRole="alert" style={styles.notice}>
      <AppText tKey="explore_outdated" caption dark />
      <Button small primaryReversed title="try_again_btn" onPress={onRetry} buttonStyles={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  // So that the floating buttons don't cover the last car.
  cars: { paddingBottom: 84 },
  notice: {
    gap: Metrics.halfSection,
    margin: Metrics.section,
    marginTop: 0,
    padding: Metrics.section,
    borderRadius: Metrics.borderRadius,
    backgroundColor: Colors.highlightWarning,
  },
  button: { alignSelf: 'flex-start', paddingHorizontal: Metrics.section },
});
