import { BackButton } from 'App/ui/BackButton';
import { HeaderStyles } from 'App/ui/HeaderStyles';
import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useLayoutEffect } from 'react';

const back = () => <BackButton />;

/** The flat header of the sign-in screens: a way back and no title. */
export function useBackHeader(headerLeft: () => ReactNode = back): void {
  const navigation = useNavigation();
  useLayoutEffect(
    () =>
      navigation.setOptions({
        headerLeft,
        headerStyle: HeaderStyles.headerStyle,
        headerShadowVisible: false,
      }),
    [navigation, headerLeft],
  );
}
