/*
 * Drives openRoute against real navigators and reads the result from the state of the shared
 * navigationRef. Calls with parameters push a screen or set a tab, and calls without them go back
 * to what is open. The last test is checked by the compiler alone.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import { navigationRef, openRoute } from './openRoute';

const Stack = createNativeStackNavigator();
const Tab = createBottomTabNavigator();
const Screen = () => null;

/**
 * Navigating updates React state; "act" has it rendered before the next line looks at it.
 */
const open = (...call: Parameters<typeof openRoute>) => act(() => openRoute(...call));

test('with parameters a new screen opens above, without them an open one comes back as it was', () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        {['HomeScreen', 'CarDetailsScreen', 'CollectionScreen'].map((name) => (
          <Stack.Screen key={name} name={name} component={Screen} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // Shows each screen by its parameters, or by its name if it has none, so two screens of one
  // route can be told apart.
  const screens = () => navigationRef.getRootState()?.routes.map(({ name, params }) => params ?? name);
  open('CarDetailsScreen', { id: 'myvi' });
  open('CollectionScreen', { id: 'small' });
  open('CarDetailsScreen', { id: 'city' });
  open('CollectionScreen', { id: 'quiet' });
  expect(screens()).toEqual(['HomeScreen', { id: 'myvi' }, { id: 'small' }, { id: 'city' }, { id: 'quiet' }]);

  // Goes back to the nearest screen of that name: "quiet" is popped and "city" comes into view,
  // still with its own parameters. The "myvi" screen further down is not touched.
  open('CarDetailsScreen');
  expect(screens()).toEqual(['HomeScreen', { id: 'myvi' }, { id: 'small' }, { id: 'city' }]);

  const warn = jest.spyOn(console, 'warn').mockImplementation();
  // The root stack has no such route, so nothing is dispatched: there is one warning and the four
  // screens stay.
  open('GuestMapScreen');
  expect(warn.mock.calls).toEqual([[expect.stringContaining('GuestMapScreen')]]);
  expect(screens()).toHaveLength(4);
});

test('a tab that opens without parameters comes back as it was, too', () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="AppTab">
          {() => (
            <Tab.Navigator>
              <Tab.Screen name="HomeScreen" component={Screen} />
              <Tab.Screen name="RentScreen" component={Screen} />
            </Tab.Navigator>
          )}
        </Stack.Screen>
        <Stack.Screen name="CarDetailsScreen" component={Screen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const params = { tab: 'history' } as const;
  open('RentScreen', params);
  open('CarDetailsScreen', { id: 'myvi' });
  // The tab is reached through its holder, AppTab, so the car's screen above it is popped. No
  // parameters means merging, which leaves the tab the very object it was opened with.
  open('RentScreen');
  expect(navigationRef.getCurrentRoute()?.params).toBe(params);
});

test('the compiler refuses unknown routes and wrong parameters', () => {
  const calls = [
    // @ts-expect-error: no such route
    () => openRoute('CarDetailScreen'),
    // @ts-expect-error: a code is asked for with the kind of sign-up
    () => openRoute('OtpScreen'),
    // @ts-expect-error: not a parameter of this screen
    () => openRoute('BannerDetailsScreen', { banner: 7 }),
    // @ts-expect-error: no such tab among the bookings
    () => openRoute('RentScreen', { tab: 'upcomming' }),
  ];
  expect(calls).toHaveLength(4);
});
