import { Image as ExpoImage } from 'expo-image';
import type { ImagePort } from './types';

const port: ImagePort = {
  Image: ({ source, tint, fit, label, onError, style }) => (
    <ExpoImage
      source={source}
      tintColor={tint}
      contentFit={fit}
      accessible={label !== undefined}
      accessibilityLabel={label}
      onError={onError}
      style={style}
    />
  ),
};

export const { Image } = port;
