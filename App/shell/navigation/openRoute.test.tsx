/*
 * Runs openRoute against a real navigator with three empty screens and reads the outcome from
 * navigationRef. The calls build on each other: each starts from the stack that the one before has
 * left.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import { navigationRef, openRoute } from './openRoute';

const Stack = createNativeStackNavigator();
const Screen = () => null;

test('a screen that is open already is returned to, with what it was opened with', () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        {['HomeScreen', 'CarDetailsScreen', 'OnboardingKycScreen'].map((name) => (
          <Stack.Screen key={name} name={name} component={Screen} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const open = (...call: Parameters<typeof openRoute>) => act(() => openRoute(...call));
  open('CarDetailsScreen', { id: 'myvi' });
  open('OnboardingKycScreen', { skipTo: 'CarDetailsScreen' });
  // Home, car and onboarding are on the stack now. Without parameters this pops back to the car,
  // which leaves two routes, and id stays myvi.
  open('CarDetailsScreen');
  expect(navigationRef.getRootState()?.routes).toHaveLength(2);
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'CarDetailsScreen', params: { id: 'myvi' } });

  // New parameters replace the old ones as a whole.
  open('CarDetailsScreen', { id: 'city' });
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ id: 'city' });
});
