import { useCountry } from 'App/context/country';
import type { ActiveSearch, City } from 'App/services/records';
import { useAppDispatch, useAppSelector } from 'App/state';
import ListingActions, { type ListingPages } from 'App/state/listing';
import { useEffect, useRef, useState } from 'react';
import {
  IN_ANOTHER_COUNTRY,
  inCity,
  nextPage,
  type PageRequest,
  type Search,
  searchFrom,
} from './exploreQuery';

/**
 * Milliseconds. If the member changes the search right after reaching the end of the list, the next page of the old search is
 * not loaded.
 */
const PAGE_DELAY = 200;

/**
 * The member's search and the cars that it finds. A change, a new position or another country loads a new list, but only if
 * the search is then really a different one.
 */
export function useExploreSearch(city?: Pick<City, 'slug'>) {
  const dispatch = useAppDispatch();
  const { code } = useCountry();
  const position = useAppSelector(({ location }) => location.location);
  const found = useAppSelector(({ listing }) => listing.list);
  const [wanted, setWanted] = useState(() => inCity(city));
  const [country, setCountry] = useState(code);
  const [request, setRequest] = useState<PageRequest>({ page: 1, state: 'loading' });
  /**
   * What the member scrolls through while the same cars are read again, because the phone has moved. It stays if that fails:
   * the list then ends with the failure, and trying again reads all of its pages once more.
   */
  const [kept, setKept] = useState<ListingPages | null>(null);

  if (code !== country) {
    setCountry(code);
    if (country) setWanted({ ...wanted, ...IN_ANOTHER_COUNTRY });
  }

  const search: ActiveSearch = searchFrom(wanted, position);
  const load = async (page: number, last = page): Promise<void> => {
    setRequest({ page, state: 'loading' });
    const { kind } = await dispatch(ListingActions.listingRequest({ page, ...search }));
    if (kind === 'cancelled') return;
    if (kind === 'done' && page < last) return load(page + 1, last);
    if (kind === 'done') setKept(null);
    setRequest({ page: last, state: kind === 'done' ? 'done' : 'failed' });
  };

  // All searches share one list of cars in the store, and after a cancelled booking the app loads other cars into it. If the list
  // were not emptied here, a search that fails would show those cars as its result.
  useEffect(() => {
    const clear = () => void dispatch(ListingActions.listingReset());
    clear();
    return clear;
  }, [code]);
  const delay = useRef<ReturnType<typeof setTimeout>>(undefined);
  const choices = JSON.stringify([wanted, code]);
  const loadedFor = useRef('');
  useEffect(() => {
    const scrolled = choices === loadedFor.current && found?.data?.length ? (kept ?? found) : null;
    loadedFor.current = choices;
    setKept(scrolled);
    void load(1, scrolled?.currentPage);
    return () => clearTimeout(delay.current);
  }, [JSON.stringify(search), code]);

  const loadMore = useRef(() => {});
  loadMore.current = () => {
    const page = nextPage(found, request);
    if (page) void load(page);
  };

  return {
    search,
    found: kept ?? found,
    request: kept && request.state === 'loading' ? { ...request, state: 'done' as const } : request,
    change: (change: Search) => setWanted((now) => ({ ...now, ...change })),
    more: () => {
      clearTimeout(delay.current);
      delay.current = setTimeout(() => loadMore.current(), PAGE_DELAY);
    },
    retry: () => void (kept ? load(1, kept.currentPage) : load(request.page)),
  };
}
