import { useCountry } from 'App/context/country';
import { instantsOf, NO_PERIOD } from 'App/domain/period/bookingPeriod';
import { warnIfBegun } from 'App/domain/period/warnIfBegun';
import { useKeepFresh } from 'App/requests/useKeepFresh';
import type { City, Place } from 'App/services/records';
import { useAppSelector } from 'App/state';
import { useEffect, useMemo, useState } from 'react';
import { countFilters, isFiltered } from '../filters/filterModel';
import type { ExploreParams } from '../params';
import { middleOf } from './cityAt';
import { atPlace, inCity, positionOf } from './exploreQuery';
import { useExploreSearch } from './useExploreSearch';

type ChosenCity = Pick<City, 'name' | 'slug'>;

/** What the member has chosen on the screen, and the search that follows from these choices. */
export function useExploreChoices(params: ExploreParams) {
  const { code = 'MY' } = useCountry();
  const explore = useExploreSearch(params?.city);
  const [place, setPlace] = useState<Place | null>(null);
  const [city, setCity] = useState<ChosenCity | null>(params?.city ?? null);
  const [period, setPeriod] = useState(NO_PERIOD);

  useKeepFresh(() => {
    if (!warnIfBegun(period)) return;
    setPeriod(NO_PERIOD);
    explore.change({ startDate: null, endDate: null });
  });

  // The hours on the screen are those of the present country, whose clocks differ from the last one's.
  useEffect(() => {
    const instants = instantsOf(period);
    if (instants) explore.change({ startDate: instants.requestStartAt, endDate: instants.requestEndAt });
  }, [code]);

  const searchedCity = useAppSelector(({ setting }) =>
    setting.list?.cities.find(({ slug }) => slug === explore.search.city),
  );
  // Computed only for a new place: a city's outline has many points, and each page of cars draws the screen again.
  const around = useMemo(
    () => (place ? positionOf(place) : searchedCity && middleOf(searchedCity)),
    [place, searchedCity],
  );

  const choosePlace = (next: Place | null) => {
    setPlace(next);
    setCity(null);
    explore.change(atPlace(next));
  };
  const chooseCity = (next: ChosenCity | null) => {
    setPlace(null);
    setCity(next);
    explore.change(inCity(next));
  };
  return {
    ...explore,
    place,
    // After a change of country, the search no longer has the city.
    city: explore.search.city ? city : null,
    choosePlace,
    chooseCity,
    /** The middle of the chosen place or city, if there is one. */
    around,
    period,
    setPeriod,
    filterCount: countFilters(explore.search, code),
    /** Days or filters were chosen, so there may be other cars in the same place. */
    isNarrowed: isFiltered(explore.search, code) || period.startDate !== null,
  };
}

export type ExploreChoices = ReturnType<typeof useExploreChoices>;
