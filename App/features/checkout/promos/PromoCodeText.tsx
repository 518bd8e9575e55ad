/*
 * Shows a promo code on one line, with the size of its letters worked out by codeSize once the
 * layout has reported the width.
 */
import { AppText } from 'App/ui/text/AppText';
import { useState } from 'react';
import { View } from 'react-native';
import { codeSize } from './promoRules';

export function PromoCodeText({ code }: { code: string }) {
  const [size, setSize] = useState<number>();
  return (
    <View onLayout={({ nativeEvent }) => setSize(codeSize(nativeEvent.layout.width, code))}>
      <AppText fs={size} fw400 dark numberOfLines={1}>
        {code}
      </AppText>
    </View>
  );
}
