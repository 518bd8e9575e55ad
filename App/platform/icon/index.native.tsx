/*
 * Draws a one-colour picture with expo-image and recolours it by `tintColor`; without a label,
 * screen readers pass over it.
 */
import { Image } from 'expo-image';
import type { IconPort } from './types';

const port: IconPort = {
  TintedIcon: ({ source, tint, label, style }) => (
    <Image
      source={source}
      tintColor={tint}
      contentFit="contain"
      accessible={label !== undefined}
      accessibilityLabel={label}
      style={style}
    />
  ),
};

export const { TintedIcon } = port;
