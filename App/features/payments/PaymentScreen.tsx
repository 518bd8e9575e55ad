/*
 * Shows a short menu that leads to the payment methods and to the earnings, and requests the
 * settings when it opens. The rows come from a constant table, so a new entry needs only a new
 * pair there.
 */
import type { TextKey } from 'App/base/translations/en';
import { useScreenView } from 'App/context/useScreenView';
import { openRoute, type RouteName } from 'App/navigation/openRoute';
import { useAppDispatch } from 'App/state';
import SettingActions from 'App/state/setting';
import { Divider } from 'App/ui/lists/Divider';
import { MenuRow } from 'App/ui/lists/MenuRow';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { Fragment, useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

/**
 * Shown in this order. The route doubles as the React key, so it may occur only once.
 */
const rows: readonly [title: TextKey, route: RouteName][] = [
  ['payment_methods_menu', 'PaymentOptionsScreen'],
  ['your_earnings_menu', 'PayoutScreen'],
];

export default function PaymentScreen() {
  const dispatch = useAppDispatch();
  useScreenView('PaymentScreen');
  // Runs once per mount, since `dispatch` keeps its identity. Nothing here waits for the answer;
  // the menu is drawn at once.
  useEffect(() => {
    dispatch(SettingActions.settingRequest());
  }, [dispatch]);
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.rows}>
      {rows.map(([title, route]) => (
        <Fragment key={route}>
          <MenuRow title={title} icon={Images.rightAngleGray} onPress={() => openRoute(route)} />
          <Divider />
        </Fragment>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  rows: { padding: Metrics.section },
});
