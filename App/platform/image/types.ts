import type { ImageSource, ImageStyle } from 'expo-image';
import type { ComponentType } from 'react';
import type { StyleProp } from 'react-native';

export interface ImageProps {
  source: ImageSource | number | null;
  /** Recolours a drawing of one colour. If the drawing has a background, that gets the colour, too. */
  tint?: string;
  /** "scale-down" never enlarges a small drawing. */
  fit: 'contain' | 'cover' | 'scale-down';
  /** Without it, screen readers pass over the image. */
  label?: string;
  onError?: () => void;
  /** With width and height. */
  style: StyleProp<ImageStyle>;
}

export interface ImagePort {
  /** Loads pictures before they are needed. For those that are shown when there is no connection. */
  loadAhead(sources: readonly ImageProps['source'][]): void;
  Image: ComponentType<ImageProps>;
}
