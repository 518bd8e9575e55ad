import { announcePages } from 'App/navigation/announcePages';
import { followBrowserButtons } from 'App/navigation/browserButtons';
import type { RouteTable } from 'App/navigation/lazyScreen';
import type { RouteName } from 'App/navigation/openRoute';
import { navigationRef, setRoutes } from 'App/navigation/openRoute';
import { ScreenBoundary } from 'App/navigation/ScreenBoundary';
import { ignoreQuickTap } from 'App/platform/taps';
import { Colors } from 'App/ui/theme/Colors';
import { endMessageOfLastScreen } from 'App/ui/windows/flashMessage';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useLayoutEffect } from 'react';

const Stack = createNativeStackNavigator();

const screenOptions = {
  /** Gives Android the slide that iPhones have. */
  animation: 'ios_from_right',
  /** From iOS 26 on, a swipe anywhere would go back: whoever pulls a slider to the right would leave the page. */
  fullScreenGestureEnabled: false,
  headerTintColor: Colors.darkGreyDark,
} as const;

/** On each change of screen: ignores the second tap of a double tap, and hides the last screen's message. */
function cleanUpBetweenScreens(): () => void {
  const screenInView = () => navigationRef.getCurrentRoute()?.key;
  let last = screenInView();
  return navigationRef.addListener('state', () => {
    if (screenInView() === last) return;
    last = screenInView();
    ignoreQuickTap();
    endMessageOfLastScreen();
  });
}

interface RouteStackProps {
  routes: RouteTable;
  initialRoute: RouteName;
}

export function RouteStack({ routes, initialRoute }: RouteStackProps) {
  // A layout effect runs before the effects of all screens, which may load other screens ahead by this table.
  useLayoutEffect(() => setRoutes(routes), [routes]);
  useEffect(followBrowserButtons, []);
  useEffect(announcePages, []);
  useEffect(cleanUpBetweenScreens, []);
  return (
    <Stack.Navigator
      initialRouteName={initialRoute}
      screenOptions={screenOptions}
      screenLayout={({ options, children }) => (
        <ScreenBoundary isBare={options.headerShown === false}>{children}</ScreenBoundary>
      )}
    >
      {Object.entries(routes).map(([name, { screen, options }]) => (
        <Stack.Screen key={name} name={name} component={screen} options={options} />
      ))}
    </Stack.Navigator>
  );
}
