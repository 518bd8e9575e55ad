import type { ImageSource, ImageStyle } from 'expo-image';
import type { ComponentType } from 'react';
import type { StyleProp } from 'react-native';

export interface ImageProps {
  source: ImageSource | number | null;
  /** Recolours a drawing of one colour. It also fills a background. */
  tint?: string;
  fit: 'contain' | 'cover';
  /** Without it, screen readers pass over the image. */
  label?: string;
  onError?: () => void;
  /** With width and height. */
  style: StyleProp<ImageStyle>;
}

export interface ImagePort {
  Image: ComponentType<ImageProps>;
}
