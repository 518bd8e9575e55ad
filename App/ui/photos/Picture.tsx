import { Image } from 'App/platform/image';
import { onNetworkBack } from 'App/platform/network';
import type { ImageStyle } from 'expo-image';
import { useEffect, useState } from 'react';
import type { DimensionValue, StyleProp } from 'react-native';
import { Images } from '../theme/images/firstPage';
import type { Picture } from '../theme/images/picture';

interface PictureViewProps {
  /** One of `Images`, or the address of a remote picture. */
  picture: Picture | string | null | undefined;
  /** The side of a square picture. Ignored where `width` or `height` is given. */
  size?: number;
  width?: DimensionValue;
  height?: DimensionValue;
  fit?: 'contain' | 'cover';
  /** Takes the place of the picture's own tint. */
  tint?: string;
  /** What screen readers say. Without it, they pass over the picture. */
  label?: string;
  /** Shown where there is no picture or it can't be loaded. By default only the latter shows, by an icon. */
  fallback?: Picture;
  style?: StyleProp<ImageStyle>;
}

export function PictureView(props: PictureViewProps) {
  const { picture, size = 24, width, height, fit = 'contain', tint, label, fallback, style } = props;
  const [failed, setFailed] = useState<string>();
  useEffect(() => (failed === undefined ? undefined : onNetworkBack(() => setFailed(undefined))), [failed]);
  const hasFailed = picture === failed && failed !== undefined;
  const wanted =
    picture && !hasFailed ? picture : (fallback ?? (hasFailed ? Images.missingPhoto : undefined));
  const shown: Picture | undefined = typeof wanted === 'string' ? { source: { uri: wanted } } : wanted;
  const box = width === undefined && height === undefined ? { width: size, height: size } : { width, height };

  return (
    <Image
      source={shown?.source ?? null}
      tint={tint ?? shown?.tint}
      fit={hasFailed && !fallback ? 'scale-down' : fit}
      label={label}
      onError={typeof picture === 'string' ? () => setFailed(picture) : undefined}
      style={[box, style]}
    />
  );
}
