export const chauffeur = {
  wheel_mate_home_menu_title: 'Wheelmate',
} as const;
