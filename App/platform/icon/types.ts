import type { ImageSource, ImageStyle } from 'expo-image';
import type { ComponentType } from 'react';
import type { StyleProp } from 'react-native';

export interface TintedIconProps {
  /** A drawing of one colour, shipped with the app. */
  source: ImageSource | number;
  tint: string;
  /** Without it, screen readers pass over the icon. */
  label?: string;
  /** With width and height. The tint also fills a background. */
  style: StyleProp<ImageStyle>;
}

export interface IconPort {
  TintedIcon: ComponentType<TintedIconProps>;
}
