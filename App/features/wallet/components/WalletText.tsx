import { TransText, type TransTextProps } from 'App/base/translations/TransText';
import { useWallet } from '../config';
import { type Preset, presets } from '../theme';

type Family = 'regular' | 'semiBold' | 'bold';

const FAMILIES = { '400': 'regular', '600': 'semiBold', '700': 'bold' } as const;

interface WalletTextProps<Key extends string> extends TransTextProps<Key> {
  preset: Preset;
  /** By default the family that fits the preset's weight. */
  family?: Family;
  color: string;
}

/** A text of the wallet, in a font of its configuration. */
export function WalletText<Key extends string>({
  preset,
  family,
  color,
  style,
  ...text
}: WalletTextProps<Key>) {
  const { fontFamily } = useWallet();
  const look = presets[preset];
  return (
    <TransText
      {...text}
      // In browsers. The first heading of a page becomes its title, of the first level: see `announcePage`.
      aria-level={text.accessibilityRole === 'header' ? 2 : undefined}
      allowFontScaling={false}
      style={[look, { color, fontFamily: fontFamily[family ?? FAMILIES[look.fontWeight]] }, style]}
    />
  );
}
