import type { chauffeur as english } from 'App/base/translations/en/chauffeur';
import type { Indonesian } from 'App/base/translations/wording';

export const chauffeur = {
  wheel_mate_home_menu_title: 'Wheelmate',
} satisfies Indonesian<typeof english>;
