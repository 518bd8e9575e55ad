/*
 * Mounts BackButton as the whole content of three screens in a real native stack, presses it, and
 * reads the resulting route from the navigation ref.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { BackButton } from './BackButton';

const Stack = createNativeStackNavigator<Record<'First' | 'Car' | 'Photos', undefined>>();
const navigation = createNavigationContainerRef<Record<'First' | 'Car' | 'Photos', undefined>>();

/**
 * The stack starts with this one screen, so Car can be open with nothing below it.
 */
const open = (initialRouteName: 'First' | 'Car') =>
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator initialRouteName={initialRouteName} screenOptions={{ headerShown: false }}>
        <Stack.Screen name="First" component={BackButton} />
        <Stack.Screen name="Car" component={BackButton} />
        <Stack.Screen name="Photos" component={BackButton} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
const current = () => navigation.getCurrentRoute()?.name;

test('goes back one screen, and to the first one from a screen opened on its own', () => {
  open('Car');
  act(() => navigation.navigate('Photos'));
  // Car can stay mounted below Photos with a button of its own, so the last button found is the
  // one on top.
  fireEvent.click(screen.getAllByRole('button').at(-1) as HTMLElement);
  expect(current()).toBe('Car');
  // Nothing lies below Car, yet its button leads on to First.
  fireEvent.click(screen.getByRole('button'));
  expect(current()).toBe('First');
  expect(screen.queryByRole('button')).toBeNull();
});
