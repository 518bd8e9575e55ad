/*
 * Shows two tabs of promos, which can be pressed or swiped, both driven by one index. Showing the
 * member's own tab starts a load: it waits for a position, then sends the booking and the position
 * to the store, from which PromoScreen reads the list. PromoScreen gets isLocating as isWaiting to
 * bridge the time before the request is sent, and load itself as its retry.
 */
import { positionSoon } from 'App/context/location/findPosition';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { useAppDispatch, useAppSelector } from 'App/state';
import PromoActions from 'App/state/promo';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { HorizontalTabs } from 'App/ui/pages/HorizontalTabs';
import { SlidePager } from 'App/ui/pages/SlidePager';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import AvailablePromosScreen from './AvailablePromosScreen';
import PromoScreen from './PromoScreen';
import type { PromoTabParams } from './params';
import { type PromoBooking, promoQuery } from './promos/promoRules';

/** Loads the member's promos. Which of them they can use depends on the booking, and on where the member is. */
function useUserPromos(booking: PromoBooking) {
  const dispatch = useAppDispatch();
  const saved = useAppSelector(({ location }) => location.location);
  // True from the start, so the first render shows loading and not an empty list before the effect
  // has run.
  const [isLocating, setLocating] = useState(true);
  /** The number of the newest load. Older ones do nothing, nor does any after the page was closed. */
  const newest = useRef(0);
  useEffect(
    () => () => {
      // Raising the number makes a load that is still waiting for its position give up once the
      // page is gone.
      newest.current += 1;
    },
    [],
  );

  const load = async () => {
    newest.current += 1;
    // Say load 1 waits for a position while the guest leaves the tab and comes back, which starts
    // load 2. When load 1 goes on, it holds 1 but newest is 2, so it returns without a request and
    // leaves isLocating true for load 2 to end.
    const current = newest.current;
    setLocating(true);
    const position = await positionSoon(saved);
    if (newest.current !== current) return;
    // Sent before isLocating ends, as from then on PromoScreen has only the store's own fetching
    // to tell that a list is on its way.
    dispatch(PromoActions.promoRequest({ ...promoQuery(booking), ...position }));
    setLocating(false);
  };
  return { isLocating, load };
}

const TABS = [
  { key: 'my_promos', name: 'my_promos' },
  { key: 'available_promos', name: 'available_promos' },
] as const;

/**
 * The place of a tab in TABS, which must match the order of the pages in SlidePager. A key that is
 * not there gives -1.
 */
const indexOf = (wanted: string) => TABS.findIndex(({ key }) => key === wanted);

/** One tab with the member's own promos, one with those that anybody can add to theirs. */
export default function PromoTabScreen({ route }: ScreenProps<PromoTabParams>) {
  const { booking, promoService } = route.params ?? {};
  const goBack = useGoBack();
  const [index, setIndex] = useState(0);
  const { isLocating, load } = useUserPromos(booking);
  const isOwnShown = index === indexOf('my_promos');
  // Runs on opening, as index 0 is the member's own tab, and again on each return to it, so a
  // promo added in the other tab can show up.
  useEffect(() => {
    if (isOwnShown) void load();
  }, [isOwnShown]);

  return (
    <View style={styles.screen}>
      <HeaderBar<string, string> leftIcon={Images.leftArrow} leftAction={goBack} title="Promo" />
      <View style={styles.tabs}>
        <HorizontalTabs
          tabs={TABS}
          selectedKey={TABS[index]?.key}
          onTabPress={(key) => setIndex(indexOf(key))}
          hideCount
        />
      </View>
      <SlidePager index={index} onIndexChanged={setIndex}>
        <PromoScreen route={route} promoService={promoService} isWaiting={isLocating} onRetry={load} />
        <AvailablePromosScreen jumpTo={(tab) => setIndex(indexOf(tab))} />
      </SlidePager>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.snow },
  tabs: { borderBottomWidth: 1, borderBottomColor: '#EDEDED' },
});
