import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';

/** Answers once the person is back on this page, at once if they have never left it, or when they are not expected. */
export function useReturn(): () => Promise<'back' | 'gone'> {
  const navigation = useContext(NavigationContext);
  const isGone = useRef(false);
  const waiting = useRef<() => void>(undefined);
  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
      waiting.current?.();
    };
  }, []);
  return () =>
    new Promise((resolve) => {
      if (isGone.current) return resolve('gone');
      if (!navigation || navigation.isFocused()) return resolve('back');
      // A tab may stay out of view for long.
      if (navigation.getState()?.type === 'tab') return resolve('gone');
      const stop = navigation.addListener('focus', () => {
        stop();
        resolve('back');
      });
      waiting.current = () => {
        stop();
        resolve('gone');
      };
    });
}
