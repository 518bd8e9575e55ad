import { useCountry } from 'App/context/country';
import { useLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import { useAppSelector } from 'App/state';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { CarList } from '../list/CarList';
import { cityAt } from './cityAt';
import { EmptyResults } from './EmptyResults';
import { ExploreResultsHeader } from './ExploreResultsHeader';
import { isOutdated } from './exploreQuery';
import { OutdatedNotice } from './OutdatedNotice';
import type { ExploreChoices } from './useExploreChoices';

/** Curated sets of the chosen city, else of the one that the member is in. */
function useCollections(chosen: string | undefined) {
  const { code, defaultCity } = useCountry();
  const cities = useAppSelector(({ setting }) => setting.list?.cities);
  const position = useAppSelector(({ location }) => location.location);
  const here = useMemo(() => cityAt(cities ?? [], position)?.slug, [cities, position]);
  const city = chosen ?? here ?? defaultCity;
  const { data } = useLoaded(() => api.getCollections({ city }), code ? `${code} ${city}` : null);
  return { city, collections: data };
}

interface ExploreResultsProps {
  explore: ExploreChoices;
  onSearchPlaces: () => void;
}

export function ExploreResults({ explore, onSearchPlaces }: ExploreResultsProps) {
  const { found, request, search, filterCount, period, retry } = explore;
  const user = useAppSelector((state) => state.user);
  const { city, collections } = useCollections(explore.city?.slug);
  /** Holds for the whole visit. */
  const [isForcedCity, setForcedCity] = useState(false);
  const hasFailed = request.state === 'failed';
  const isOld = isOutdated(request);

  if (request.page === 1 && request.state === 'loading') return <LoadingIndicator animated />;
  if (!found?.data?.length) {
    if (hasFailed) return <LoadFailure onRetry={retry} />;
    const isNarrowed = filterCount > 0 || period.startDate !== null;
    return (
      <EmptyResults isForcedCity={isForcedCity} isNarrowed={isNarrowed} onExploreCities={onSearchPlaces} />
    );
  }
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
      containerStyle={styles.cars}
    />
  );
}

// The last car can be scrolled clear of the floating buttons.
const styles = StyleSheet.create({ cars: { paddingBottom: 84 } });
