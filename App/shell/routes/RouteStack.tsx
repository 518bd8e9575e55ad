import { followBrowserButtons } from 'App/navigation/browserButtons';
import type { RouteTable } from 'App/navigation/lazyScreen';
import { setRoutes } from 'App/navigation/loadScreensAhead';
import type { RouteName } from 'App/navigation/openRoute';
import { navigationRef } from 'App/navigation/openRoute';
import { ScreenBoundary } from 'App/navigation/ScreenBoundary';
import { endDoubleTap } from 'App/platform/taps';
import { Colors } from 'App/ui/theme/Colors';
import { endMessageOfLastScreen } from 'App/ui/windows/flashMessage';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useLayoutEffect } from 'react';

const Stack = createNativeStackNavigator();

/** iOS has this slide by itself. */
const screenOptions = { animation: 'ios_from_right', headerTintColor: Colors.darkGreyDark } as const;

/** Lets nothing that was meant for one screen reach the next. */
function partScreens(): () => void {
  const inView = () => navigationRef.getCurrentRoute()?.key;
  let last = inView();
  return navigationRef.addListener('state', () => {
    if (inView() === last) return;
    last = inView();
    endDoubleTap();
    endMessageOfLastScreen();
  });
}

interface RouteStackProps {
  routes: RouteTable;
  initialRoute: RouteName;
}

export function RouteStack({ routes, initialRoute }: RouteStackProps) {
  // Before the effects of any screen, which may ask for others ahead.
  useLayoutEffect(() => setRoutes(routes), [routes]);
  useEffect(followBrowserButtons, []);
  useEffect(partScreens, []);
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
