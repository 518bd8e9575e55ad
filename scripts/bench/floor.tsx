/*
 * Starts a small React Native app in the page's root element as soon as the script runs. The title
 * comes from a Redux store, the cars from a request that a tab makes when it mounts. Until the
 * answer is there, the heading stands alone, so heading and first photo can be timed apart.
 */
import { decipher } from 'App/platform/cipher';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { AppRegistry, Image, ScrollView, Text } from 'react-native';
import { Provider, useSelector } from 'react-redux';
import { createStore } from 'redux';

/**
 * The least that an app of this kind can be: the same packages, a stack, four tabs, the same list of cars, four of them
 * with their pictures, and no features. What Korvi takes beyond it is Korvi's own.
 */
interface Car {
  uuid: string;
  featuredMedia: string;
}

/**
 * The answer's data is enciphered text: it is deciphered with the key that the build wrote into
 * the script, and only then parsed as JSON.
 */
async function loadCars(): Promise<Car[]> {
  const answer = await fetch('/core/v1/guest/explore');
  const { data } = await answer.json();
  return JSON.parse(await decipher(data, process.env.EXPO_PUBLIC_HASH_KEY ?? ''));
}

/**
 * The reducer gives back the state it gets, so the title never changes.
 */
const store = createStore((state: { title: string } = { title: 'Cars near you' }) => state);
const Tab = createBottomTabNavigator();
const Stack = createNativeStackNavigator();

function Cars() {
  const title = useSelector((state: { title: string }) => state.title);
  const [cars, setCars] = useState<Car[]>([]);
  useEffect(() => {
    void loadCars().then(setCars);
  }, []);
  return (
    <ScrollView>
      <Text role="heading">{title}</Text>
      {cars.slice(0, 4).map(({ uuid, featuredMedia }) => (
        <Image key={uuid} source={{ uri: featuredMedia }} alt={uuid} style={{ width: 360, height: 200 }} />
      ))}
    </ScrollView>
  );
}

/**
 * The tabs share one component, but each mounted tab keeps its own list and makes its own request.
 */
const Tabs = () => (
  <Tab.Navigator screenOptions={{ headerShown: false }}>
    {['Explore', 'Bookings', 'Host', 'Account'].map((name) => (
      <Tab.Screen key={name} name={name} component={Cars} />
    ))}
  </Tab.Navigator>
);

const Root = () => (
  <Provider store={store}>
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Tabs" component={Tabs} options={{ headerShown: false }} />
      </Stack.Navigator>
    </NavigationContainer>
  </Provider>
);

// Both calls need the same name.
AppRegistry.registerComponent('Floor', () => Root);
AppRegistry.runApplication('Floor', { rootTag: document.getElementById('root') });
