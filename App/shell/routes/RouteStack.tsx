import { endDoubleTap } from 'App/platform/taps';
import { followBrowserButtons } from 'App/shell/navigation/browserButtons';
import type { RouteTable } from 'App/shell/navigation/lazyScreen';
import type { RouteName } from 'App/shell/navigation/openRoute';
import { navigationRef } from 'App/shell/navigation/openRoute';
import { ScreenBoundary } from 'App/shell/navigation/ScreenBoundary';
import { endMessageOfLastScreen } from 'App/ui/flashMessage';
import { Colors } from 'App/ui/theme/Colors';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';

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
