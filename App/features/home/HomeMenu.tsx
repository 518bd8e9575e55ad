/*
 * Shows the tiles of a country's home menu and opens a screen when one is pressed. The items come
 * from homeMenu, while the table here maps their keys to routes and events. A press goes from the
 * tile through openTarget, which logs the event, if there is one, and then opens the route.
 */
import { openRoute, type RouteName } from 'App/navigation/openRoute';
import { logEvent } from 'App/services/analytics';
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useColumnWidth } from 'App/ui/theme/scale';
import { StyleSheet, View } from 'react-native';
import { type HomeMenuItem, homeMenu } from './homeMenuItems';

/** What a tile opens, and the event that it logs. */
const TARGETS: Record<HomeMenuItem['key'], { route: RouteName; event?: string; services?: string[] } | null> =
  {
    book: { route: 'ExploreScreen', event: 'book_a_car', services: ['leanplum'] },
    host: { route: 'OverviewScreen', event: 'list_your_car', services: ['leanplum'] },
    insurance: { route: 'InsuranceHomeScreen' },
    wheel_mate: { route: 'WheelMateHomeScreen', event: 'WM_open', services: ['leanplum', 'appsflyer'] },
    promos: { route: 'AllPromoScreen' },
    coming_soon: null,
  };

/**
 * The table is typed by the menu's keys, so a new key does not compile until it has an entry. A
 * null entry neither logs nor navigates, and an entry without an event, such as `insurance`, just
 * opens its route.
 */
function openTarget(key: HomeMenuItem['key']) {
  const target = TARGETS[key];
  if (!target) return;
  if (target.event) logEvent({ key: target.event }, target.services);
  openRoute(target.route);
}

export function HomeMenu({ country }: { country: string | undefined }) {
  const items = homeMenu(country);
  // React keeps `key` for itself and does not pass it on, so the tile gets the same value again as
  // `id`.
  return (
    <View style={styles.menu}>
      {items.map(({ key, ...item }) => (
        <HomeMenuTile key={key} id={key} count={items.length} onPress={() => openTarget(key)} {...item} />
      ))}
    </View>
  );
}

interface HomeMenuTileProps extends Omit<HomeMenuItem, 'key'> {
  id: HomeMenuItem['key'];
  /** How many tiles the menu has: multiples of four stand in rows of four, others in rows of three. */
  count: number;
  onPress: () => void;
}

function HomeMenuTile({ id, title, subtitle, image, count, onPress }: HomeMenuTileProps) {
  const isComingSoon = id === 'coming_soon';
  // In a column of 400, four or eight tiles are 80 wide and six are 116, before the quarter
  // section is added. At 116 a fourth tile would need 464 and wraps.
  const share = count % 4 === 0 ? 0.2 : 0.29;
  const width = useColumnWidth() * share + Metrics.quarterSection;
  // The top margin goes to whichever text comes first: the title, or the subtitle if there is no
  // title.
  return (
    <Tappable
      disabled={isComingSoon}
      onPress={onPress}
      style={[styles.tile, { width }, isComingSoon && styles.comingSoon]}
    >
      <PictureView picture={Images[image]} size={Metrics.images.medium} />
      {title ? <AppText<string> tKey={title} small centered style={styles.title} /> : null}
      {subtitle ? (
        <AppText tKey={subtitle} caption fw700 dark centered style={title ? null : styles.title} />
      ) : null}
    </Tappable>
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
  tile: { alignItems: 'center' },
  title: { marginTop: Metrics.halfSection },
  comingSoon: { opacity: 0.4 },
});
