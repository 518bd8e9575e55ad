/*
 * Puts the search page together from the top bar, a banner, the results and the windows that open
 * over them. `useExploreChoices` supplies the place, period, filters and search, which the parts
 * below share. Which window is open is kept here: the bar and the results set it, and
 * SearchWindows sets it back to null on closing.
 */
import { useScreenView } from 'App/context/useScreenView';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { useIsHere } from 'App/requests/useIsHere';
import { logEvent } from 'App/services/analytics';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { Colors } from 'App/ui/theme/Colors';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ExploreBanner } from './banners/ExploreBanner';
import { VerificationNews } from './banners/VerificationNews';
import { ExploreResults } from './explore/ExploreResults';
import { ExploreTopBar } from './explore/ExploreTopBar';
import { FloatingButtons } from './explore/FloatingButtons';
import { type SearchWindow, SearchWindows } from './explore/SearchWindows';
import { useExploreChoices } from './explore/useExploreChoices';
import type { ExploreParams } from './params';

/** Milliseconds for which the screen shows before the search covers it. */
const SEARCH_DELAY = 800;

/** Parameters that have opened the search already. The browser's forward button brings them back, and must not open it again. */
const served = new WeakSet<object>();

/** Which window lies over the results. With `showSearchModal` the search for places opens by itself. */
function useOpenWindow(params: ExploreParams) {
  // One value instead of a flag for each window, so two of them cannot be open at once.
  const [open, setOpen] = useState<SearchWindow | null>(null);
  const isHere = useIsHere();
  useEffect(() => {
    // Compares the parameter object itself, not its contents: a new object with the same values
    // opens the search again. The set is weak, so it does not keep old parameters in memory.
    if (!params?.showSearchModal || served.has(params)) return;
    // Marked when the timer starts, not when it fires. If the page is removed within the 800
    // milliseconds, the same parameters will not open the search later.
    served.add(params);
    // Does nothing if the member has opened another window or screen meanwhile.
    const openSearch = () => isHere() && setOpen((now) => now ?? 'places');
    const timer = setTimeout(openSearch, SEARCH_DELAY);
    // Stops the timer when the page goes, so that it cannot open a window on a page that is no
    // longer there.
    return () => clearTimeout(timer);
  }, []);
  return [open, setOpen] as const;
}

export default function ExploreScreen({ route }: ScreenProps<ExploreParams>) {
  const explore = useExploreChoices(route.params);
  const [open, setOpen] = useOpenWindow(route.params);
  useScreenView('ExploreScreen');

  // Returns a handler instead of acting at once, so it can be called while drawing. The event is
  // logged on the press, before the window opens.
  const openLogged = (window: SearchWindow, key: string) => () => {
    logEvent({ key }, ['firebase']);
    setOpen(window);
  };
  // Shared by the top bar and the results, and without an event of its own here.
  const searchPlaces = () => setOpen('places');
  return (
    <View style={styles.page}>
      <ExploreTopBar
        location={explore.place}
        city={explore.city}
        filterCount={explore.filterCount}
        startDate={explore.period.startDate}
        endDate={explore.period.endDate}
        goBack={useGoBack()}
        setSearchModalVisibility={searchPlaces}
        setFilterModalVisibility={openLogged('filters', 'filter_button')}
        setDateModalVisibility={openLogged('period', 'datepicker_button')}
      />
      <ExploreBanner />
      <View style={styles.results}>
        <ExploreResults explore={explore} onSearchPlaces={searchPlaces} />
        <FloatingButtons map={{ activeSearch: explore.search, around: explore.around, ...explore.period }} />
      </View>
      <SearchWindows explore={explore} open={open} onClose={() => setOpen(null)} />
      <VerificationNews />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  results: { flex: 1 },
});
