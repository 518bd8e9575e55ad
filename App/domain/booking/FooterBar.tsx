import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { RentDetailsStyles } from './RentDetailsStyles';

interface FooterBarProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The bar with the buttons below the page of a booking: it stays while the page scrolls. */
export function FooterBar({ style, children }: FooterBarProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[RentDetailsStyles.bookButtonContainer, style, { marginBottom: bottom }]}>{children}</View>
  );
}
