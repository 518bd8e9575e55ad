import type { ScreenProps } from 'App/navigation/lazyScreen';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { HorizontalTabs } from 'App/ui/pages/HorizontalTabs';
import { SlidePager } from 'App/ui/pages/SlidePager';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import AvailablePromosScreen from './AvailablePromosScreen';
import PromoScreen from './PromoScreen';
import type { PromoTabParams } from './params';
import { useUserPromos } from './promos/useUserPromos';

const TABS = [
  { key: 'my_promos', name: 'my_promos' },
  { key: 'available_promos', name: 'available_promos' },
] as const;

const indexOf = (wanted: string) => TABS.findIndex(({ key }) => key === wanted);

/** The member's own promos and those that anybody may redeem. */
export default function PromoTabScreen({ route }: ScreenProps<PromoTabParams>) {
  const { booking, promoService } = route.params ?? {};
  const goBack = useGoBack();
  const [index, setIndex] = useState(0);
  const { isLocating, load } = useUserPromos(booking);
  const isOwnShown = index === indexOf('my_promos');
  useEffect(() => {
    if (isOwnShown) void load();
  }, [isOwnShown]);

  return (
    <View style={styles.screen}>
      <HeaderBar leftIcon={Images.leftArrow} leftAction={goBack} title="Promo" />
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
