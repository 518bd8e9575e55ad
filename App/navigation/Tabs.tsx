import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { platformKind } from 'App/platform/device';
import { unlessQuick } from 'App/platform/taps';
import { PictureView } from 'App/ui/photos/Picture';
import { Colors } from 'App/ui/theme/Colors';
import { Fonts } from 'App/ui/theme/Fonts';
import type { Picture } from 'App/ui/theme/images/picture';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ParamListBase, TabNavigationState } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { ScreenBoundary } from './ScreenBoundary';

export interface TabRow {
  screen: ComponentType;
  /** Translation key. */
  label: TextKey;
  icon: Picture;
  iconInView: Picture;
  /** A count drawn on the icon. */
  badge?: number;
}

/** Texts in capitals, as some languages have them here, may be read out letter by letter. */
const writeAsName = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();

const Tab = createBottomTabNavigator();

/** For browsers: the Tab key would reach the buttons of tabs that are not in view. */
const OUT_OF_VIEW = { visibility: 'hidden' } as ViewStyle;

/** Not by `isFocused`, which is false for all tabs once another screen covers them: no tab would come back into view. */
const isChosen = ({ key }: { key: string }, { routes, index }: TabNavigationState<ParamListBase>) =>
  routes[index]?.key === key;

/** The second tap of a double tap, whose first one has led back to this page, opens no tab. */
function ignoreSecondTap({ preventDefault }: { preventDefault: () => void }): void {
  let isMeant = false;
  unlessQuick(() => {
    isMeant = true;
  })();
  if (!isMeant) preventDefault();
}

/** The bar at the bottom of the app; the first row is the tab that opens. */
export function Tabs({ tabs }: { tabs: Readonly<Record<string, TabRow>> }) {
  const t = useT();
  const rows = Object.entries(tabs);
  /** On iPhones the package's own text, "tab, 1 of 4", is English in every language. */
  const describeTab = (name: string, index: number, badge = 0) =>
    platformKind === 'ios'
      ? t('tab_place', { name: badge ? `${name}, ${badge}` : name, place: index + 1, count: rows.length })
      : undefined;
  return (
    <Tab.Navigator
      screenOptions={({ route, navigation }) => ({
        ...screenOptions,
        sceneStyle: isChosen(route, navigation.getState()) ? undefined : OUT_OF_VIEW,
      })}
      screenListeners={{ tabPress: ignoreSecondTap }}
      screenLayout={({ children }) => <ScreenBoundary>{children}</ScreenBoundary>}
    >
      {rows.map(([name, { screen, label, icon, iconInView, badge }], index) => (
        <Tab.Screen
          key={name}
          name={name}
          component={screen}
          options={{
            title: writeAsName(t(label)),
            tabBarAccessibilityLabel: describeTab(writeAsName(t(label)), index, badge),
            tabBarBadge: badge && badge > 99 ? '99+' : badge,
            tabBarIcon: ({ focused }) => <PictureView picture={focused ? iconInView : icon} />,
          }}
        />
      ))}
    </Tab.Navigator>
  );
}

const styles = StyleSheet.create({
  badge: {
    maxWidth: 36,
    fontFamily: Fonts.type.bold,
    fontSize: 11,
    lineHeight: 18,
    backgroundColor: Colors.error,
  },
  bar: { borderTopWidth: 1, borderTopColor: Colors.dividerDark, backgroundColor: Colors.snow },
  label: {
    fontFamily: Fonts.type.bold,
    fontSize: Fonts.size.small,
    lineHeight: 12,
    textTransform: 'uppercase',
  },
});

const screenOptions = {
  headerShown: false,
  tabBarActiveTintColor: Colors.primary,
  tabBarInactiveTintColor: Colors.darkGreyLight,
  tabBarStyle: styles.bar,
  tabBarLabelStyle: styles.label,
  tabBarBadgeStyle: styles.badge,
} as const;
