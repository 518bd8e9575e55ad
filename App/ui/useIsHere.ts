import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';

/** Tells at any later moment whether the person is still on this screen. */
export function useIsHere(): () => boolean {
  const navigation = useContext(NavigationContext);
  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return () => isMounted.current && (navigation?.isFocused() ?? true);
}
