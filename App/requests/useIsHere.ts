import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';

/** Answers with a function that tells whether the person is still on this screen. `onLeave` runs when they leave it. */
export function useIsHere(onLeave?: () => void): () => boolean {
  const navigation = useContext(NavigationContext);
  const isMounted = useRef(true);
  const leave = useRef(onLeave);
  leave.current = onLeave;

  useEffect(() => {
    isMounted.current = true;
    const stopListening = navigation?.addListener('blur', () => leave.current?.());
    return () => {
      stopListening?.();
      isMounted.current = false;
      leave.current?.();
    };
  }, [navigation]);

  return () => isMounted.current && (navigation?.isFocused() ?? true);
}
