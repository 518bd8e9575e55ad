import type { chauffeur as english } from 'App/base/translations/en/chauffeur';
import type { Malay } from 'App/base/translations/wording';

export const chauffeur = {
  wheel_mate_home_menu_title: 'Wheelmate',
} satisfies Malay<typeof english>;
