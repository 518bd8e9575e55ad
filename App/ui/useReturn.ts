import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';

/** Answers once the person is back on this page: at once, if they have never left it. */
export function useReturn(): () => Promise<void> {
  const navigation = useContext(NavigationContext);
  return () =>
    new Promise((resolve) => {
      if (!navigation || navigation.isFocused()) return resolve();
      const stop = navigation.addListener('focus', () => {
        stop();
        resolve();
      });
    });
}
