/*
 * Indonesian texts for the chauffeur entry of the home menu, type-checked against the English
 * ones.
 */
import type { chauffeur as english } from '../en/chauffeur';
import type { Indonesian } from '../wording';

export const chauffeur = {
  wheel_mate_home_menu_title: 'Wheelmate',
  wheel_mate_home_menu_subtitle: 'Pesan sopir',
} satisfies Indonesian<typeof english>;
