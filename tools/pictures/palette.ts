/*
 * Holds the shared colours, partly from the theme, and mixes new ones from them channel by
 * channel.
 */
import { Colors } from 'App/ui/theme/Colors';

/**
 * Reads red, green and blue at fixed places, so short forms such as #FFF don't work.
 */
const channels = (colour: string) => [1, 3, 5].map((at) => Number.parseInt(colour.slice(at, at + 2), 16));

/** `colour` with a share of `other` in it; both as #RRGGBB. */
export function mix(colour: string, other: string, share: number) {
  const added = channels(other);
  // Share 0 keeps `colour` and 1 gives `other`. Half of white in black is 127.5, rounded to 128,
  // written 80.
  const mixed = channels(colour).map((value, index) =>
    Math.round(value + ((added[index] ?? value) - value) * share),
  );
  return `#${mixed.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}

/**
 * Shades lean towards a deep violet, not black.
 */
export const darker = (colour: string, share: number) => mix(colour, '#1E1440', share);
export const lighter = (colour: string, share: number) => mix(colour, '#FFFFFF', share);

export const ink = {
  purple: Colors.primary,
  deep: Colors.primaryDark,
  night: '#3B3270',
  lilac: '#CDB8FB',
  mist: '#E6DAFE',
  pale: Colors.highlightPrimary,
  white: '#FFFFFF',
  yellow: '#FFE14D',
  teal: Colors.statusPositive,
  mint: '#BFE8E6',
  amber: Colors.statusWarning,
  red: Colors.error,
  leaf: '#4DB6A0',
  tyre: '#2E2A45',
  glass: '#D5E6F5',
  line: Colors.lightGrey,
  grey: Colors.grey,
  slate: Colors.text,
} as const;
