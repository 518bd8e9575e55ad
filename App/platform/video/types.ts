import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoProps {
  /** What `require('….mp4')` gives. */
  source: number | { uri: string };
  playing: boolean;
  loop?: boolean;
  /** The player's own controls, which only iOS shows. */
  controls?: boolean;
  fit?: 'cover' | 'contain';
  /** Read out by screen readers. */
  label: string;
  onEnd?: () => void;
  style?: StyleProp<ViewStyle>;
}

export interface VideoPort {
  Video: ComponentType<VideoProps>;
}
