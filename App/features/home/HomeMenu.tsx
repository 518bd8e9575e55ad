import { openRoute, type RouteName } from 'App/navigation/openRoute';
import { logEvent } from 'App/services/analytics';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { HomeMenuTile } from './HomeMenuTile';
import { type HomeMenuItem, homeMenu } from './homeMenuItems';

const TARGETS: Record<HomeMenuItem['key'], { route: RouteName; event?: string; services?: string[] } | null> =
  {
    book: { route: 'ExploreScreen', event: 'book_a_car', services: ['leanplum'] },
    host: { route: 'OverviewScreen', event: 'list_your_car', services: ['leanplum'] },
    insurance: { route: 'InsuranceHomeScreen' },
    wheel_mate: { route: 'WheelMateHomeScreen', event: 'WM_open', services: ['leanplum', 'appsflyer'] },
    promos: { route: 'AllPromoScreen' },
    coming_soon: null,
  };

function open(key: HomeMenuItem['key']) {
  const target = TARGETS[key];
  if (!target) return;
  if (target.event) logEvent({ key: target.event }, target.services);
  openRoute(target.route);
}

export function HomeMenu({ country }: { country: string | undefined }) {
  const items = homeMenu(country);
  return (
    <View style={styles.menu}>
      {items.map(({ key, ...item }) => (
        <HomeMenuTile key={key} id={key} count={items.length} onPress={() => open(key)} {...item} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  menu: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    rowGap: Metrics.section,
    paddingVertical: Metrics.section,
  },
});
