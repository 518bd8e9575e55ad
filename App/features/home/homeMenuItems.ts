/*
 * Decides which tiles the home menu has for a country, and fills the list up where its last row
 * would have a gap.
 */
import type { TextKey } from 'App/base/translations/en';
import type { ImageKey } from 'App/ui/theme/images';

export interface HomeMenuItem {
  key: 'book' | 'host' | 'insurance' | 'wheel_mate' | 'promos' | 'coming_soon';
  /**
   * Most titles are translation keys, but two are fixed names shown in the same way in each
   * language. A tile may also have a subtitle alone.
   */
  title?: TextKey | 'Korvi Guard' | 'Wheelmate';
  subtitle?: TextKey;
  image: ImageKey;
}

const MALAYSIAN: HomeMenuItem[] = [
  { key: 'book', title: 'Guest', subtitle: 'guest_home_menu_subtitle', image: 'guestHomeMenu' },
  { key: 'host', title: 'Host', subtitle: 'host_home_menu_subtitle', image: 'hostHomeMenu' },
  {
    key: 'insurance',
    title: 'Korvi Guard',
    subtitle: 'insurance_home_menu_subtitle',
    image: 'insuranceHomeMenu',
  },
  {
    key: 'wheel_mate',
    title: 'Wheelmate',
    subtitle: 'wheel_mate_home_menu_subtitle',
    image: 'wheelMateHomeMenu',
  },
];

const OTHER: HomeMenuItem[] = [
  { key: 'book', subtitle: 'guest_home_menu_subtitle', image: 'guestHomeMenu' },
  { key: 'host', subtitle: 'host_home_menu_subtitle', image: 'hostHomeMenu' },
  { key: 'promos', subtitle: 'setting_promotions', image: 'homeMenuPromos' },
];

/** Adds a "coming soon" tile where the last row would have a gap. */
export function fillLastRow(items: readonly HomeMenuItem[]): readonly HomeMenuItem[] {
  // Two items become three and five become six, while one, three, four and six stay as they are.
  // The tile goes into a new array, so the shared lists above never grow.
  const hasGap = items.length === 2 || (items.length > 4 && items.length % 2 === 1);
  return hasGap
    ? [...items, { key: 'coming_soon', title: 'comming_soon', image: 'comingSoonHomeMenu' }]
    : items;
}

/**
 * Any value other than MY, also an unknown country, gets the second list.
 */
export const homeMenu = (country: string | undefined) => fillLastRow(country === 'MY' ? MALAYSIAN : OTHER);
