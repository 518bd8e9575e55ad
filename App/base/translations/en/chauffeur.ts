export const chauffeur = {
  wheel_mate_home_menu_title: 'Wheelmate',
  wheel_mate_home_menu_subtitle: 'Book a driver',
} as const;
