import { Image as ExpoImage } from 'expo-image';
import type { ImagePort } from './types';

const port: ImagePort = {
  /** On phones the pictures are part of the installed app. */
  loadAhead: () => {},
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

export const { Image, loadAhead } = port;
