/*
 * Shows a guest's bookings in three tabs that can be tapped or swiped. The bookings come from the
 * app's state, while useBookings tells how their loading stands. Both the tab bar and the pager
 * work with one index into TABS, so either can move the other. A bookings change in the state can
 * also move the open tab.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import type { Booking } from 'App/services/records';
import { useAppSelector } from 'App/state';
import { type HorizontalTab, HorizontalTabs } from 'App/ui/pages/HorizontalTabs';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { SlidePager } from 'App/ui/pages/SlidePager';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { useDeferredValue, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BookingList } from './BookingList';
import { bookingsByTab, firstTab, type RentalTab, tabAfter } from './bookingStages';
import type { RentParams } from './params';
import { useBookings } from './useBookings';

/**
 * The order matters: an index means a position in this array, for the tab bar as well as for the
 * pages.
 */
const TABS: { key: RentalTab; title: TextKey }[] = [
  { key: 'active', title: 'rent_active_title' },
  { key: 'upcoming', title: 'rent_upcoming_header' },
  { key: 'history', title: 'rent_history_header' },
];
const positionOf = (tab: string) => TABS.findIndex(({ key }) => key === tab);

/**
 * The tab is chosen from the bookings on the device, and once more after the first answer: a trip may have begun meanwhile.
 * From then on it stays as the guest leaves it, unless its last trip moves to another one.
 */
function useOpenTab(wanted: RentParams, isKnown: boolean) {
  const { list } = useAppSelector((state) => state.rent);
  // Computed once, from the bookings already in the state. Missing route parameters count as an
  // empty object.
  const [first, setFirst] = useState(() => firstTab(wanted ?? {}, list));
  const [chosen, setChosen] = useState<RentalTab>();
  // A ref, because it must survive renders without causing one. It limits the second choice to the
  // first time the bookings are known.
  const isSettled = useRef(false);
  useEffect(() => {
    if (!isKnown || isSettled.current) return;
    isSettled.current = true;
    setFirst(firstTab(wanted ?? {}, list));
  }, [isKnown]);
  // The guest's own choice wins. If they tap upcoming before the first answer, a later change of
  // the first tab doesn't pull them away.
  const open = chosen ?? first;
  // Remembers the list of the previous render, so that tabAfter can compare the old bookings with
  // the new ones.
  const [shownList, setShownList] = useState(list);
  // State is set during rendering on purpose: React renders again at once, before the old tab is
  // painted with the new list. The comparison ends this after one round, as the second render
  // finds both lists equal.
  if (shownList !== list) {
    setShownList(list);
    const next = tabAfter(open, shownList, list);
    if (next !== open) setChosen(next);
  }
  // An index outside TABS gives undefined, which clears the choice and falls back to the first
  // tab.
  return [positionOf(open), (index: number) => setChosen(TABS[index]?.key)] as const;
}

export default function RentScreen({ route }: ScreenProps<RentParams>) {
  const { top } = useSafeAreaInsets();
  const { current, past, isCovered } = useBookings();
  const { list, history } = useAppSelector((state) => state.rent);
  const [index, setIndex] = useOpenTab(route.params, current.isKnown);
  // Three lists of cards keep a slow phone busy for long: the page itself comes first.
  const hasTime = useDeferredValue(true, false);
  const byTab = bookingsByTab(list, history);
  // Active and upcoming share one load, so refreshing either refreshes both. History has its own.
  const loadOf = (tab: RentalTab) => (tab === 'history' ? past : current);
  // A list that failed to load has no number.
  const countOf = (tab: RentalTab) => byTab[tab].length || (loadOf(tab).isKnown ? 0 : null);
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <View style={styles.header}>
        <AppText tKey="tab_bookings" accessibilityRole="header" title bold dark />
      </View>
      <View style={styles.body}>
        {/* Hidden while a spinner covers them, but still there: so each list keeps its scroll position. */}
        <View aria-hidden={isCovered} style={[styles.body, isCovered && styles.covered]}>
          <TabBar history={byTab.history} countOf={countOf} index={index} onIndexChanged={setIndex} />
          {hasTime && (
            <SlidePager index={index} onIndexChanged={setIndex}>
              {TABS.map(({ key }) => (
                <BookingList key={key} tab={key} data={byTab[key]} {...loadOf(key)} />
              ))}
            </SlidePager>
          )}
        </View>
        {isCovered && (
          <View style={StyleSheet.absoluteFill}>
            <LoadingIndicator type="small" />
          </View>
        )}
      </View>
    </View>
  );
}

interface TabBarProps {
  history: readonly Booking[];
  countOf: (tab: RentalTab) => number | null;
  index: number;
  onIndexChanged: (index: number) => void;
}

function TabBar({ history, countOf, index, onIndexChanged }: TabBarProps) {
  const t = useT();
  // Looks through the history tab's bookings, so the hint about a waiting refund appears there
  // whichever tab is open.
  const awaitsRefund = history.some(({ status }) => status === 'pending_refund');
  const tabs = TABS.map(({ key, title }): HorizontalTab => {
    // The active tab never shows a number. For the others, 2 bookings give "(2)", a known empty
    // list gives "(0)", and null leaves the plain title.
    const count = key === 'active' ? null : countOf(key);
    return {
      key,
      name: title,
      text: count === null ? undefined : `${t(title)} (${count})`,
      news: key === 'history' && awaitsRefund ? 'rent_refund_waits' : undefined,
    };
  });
  return (
    <HorizontalTabs
      hideCount
      tabs={tabs}
      selectedKey={TABS[index]?.key}
      onTabPress={(key) => onIndexChanged(positionOf(key))}
    />
  );
}

/**
 * Opacity alone would leave the covered lists open to touches, so pointer events are switched off
 * too.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  header: { height: Metrics.header, justifyContent: 'center', paddingHorizontal: Metrics.section },
  body: { flex: 1 },
  covered: { opacity: 0, pointerEvents: 'none' },
});
