import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import { navigationRef, openRoute } from './openRoute';

const Stack = createNativeStackNavigator();
const Screen = () => null;

const open = (...call: Parameters<typeof openRoute>) => act(() => openRoute(...call));

test('a screen that is open already comes back with its parameters, but each car opens a screen of its own', () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        {['HomeScreen', 'CarDetailsScreen', 'OnboardingKycScreen'].map((name) => (
          <Stack.Screen key={name} name={name} component={Screen} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  open('CarDetailsScreen', { id: 'myvi' });
  open('OnboardingKycScreen', { skipTo: 'CarDetailsScreen' });
  open('CarDetailsScreen');
  expect(navigationRef.getRootState()?.routes).toHaveLength(2);
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'CarDetailsScreen', params: { id: 'myvi' } });

  open('CarDetailsScreen', { id: 'city' });
  expect(navigationRef.getRootState()?.routes.map(({ params }) => params)).toEqual([
    undefined,
    { id: 'myvi' },
    { id: 'city' },
  ]);

  const warn = jest.spyOn(console, 'warn').mockImplementation();
  open('GuestMapScreen');
  expect(warn.mock.calls).toEqual([[expect.stringContaining('GuestMapScreen')]]);
  expect(navigationRef.getRootState()?.routes).toHaveLength(3);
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
