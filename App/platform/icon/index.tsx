import { View, type ViewStyle } from 'react-native';
import type { IconPort, TintedIconProps } from './types';

const addressOf = (source: TintedIconProps['source']) =>
  typeof source === 'object' ? source.uri : String(source);

/** One element an icon: lists draw hundreds, and a filter over a picture takes eight elements and a paint each. */
const port: IconPort = {
  TintedIcon: ({ source, tint, label, style }) => (
    <View
      role={label === undefined ? undefined : 'img'}
      aria-label={label}
      aria-hidden={label === undefined}
      style={[
        style as ViewStyle,
        {
          backgroundColor: tint,
          mask: `url("${addressOf(source)}") center / contain no-repeat`,
        } as ViewStyle,
      ]}
    />
  ),
};

export const { TintedIcon } = port;
