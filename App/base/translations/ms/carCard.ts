import type { carCard as english } from 'App/base/translations/en/carCard';
import type { Malay } from 'App/base/translations/wording';

export const carCard = {
  recommended_tag: 'Disyorkan',
  new_tag: 'Baharu',
  car_card_for_hours: 'untuk %{value} jam',
  car_card_per_day: 'sehari',
  long_term_tag: 'Jangka panjang',
  fire_deal_tag: 'Tawaran hangat',
  reviewed_tag: 'Telah diulas',
  twelve_hour_tag: 'Tempahan 12 jam',
  instant_tag: 'Segera',
  delivery_tag: 'Penghantaran',
  driver_tag: 'Dengan pemandu',
  driver_tag_only: 'Dengan pemandu sahaja',
  korvi_shield_tag: 'KORVI Shield',
} satisfies Malay<typeof english>;
