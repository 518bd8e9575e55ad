import type { ImageSource, ImageStyle } from 'expo-image';
import type { ComponentType } from 'react';
import type { StyleProp } from 'react-native';

export interface ImageProps {
  source: ImageSource | number | null;
  /** Recolours a drawing of one colour. It also fills a background. */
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
  /** Has them there before they are needed: what is shown without a connection can't be loaded then. */
  loadAhead(sources: readonly ImageProps['source'][]): void;
  Image: ComponentType<ImageProps>;
}
