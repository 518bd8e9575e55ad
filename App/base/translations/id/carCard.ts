import type { carCard as english } from 'App/base/translations/en/carCard';
import type { Indonesian } from 'App/base/translations/wording';

export const carCard = {
  recommended_tag: 'Direkomendasikan',
  new_tag: 'Baru',
  car_card_for_hours: 'untuk %{value} jam',
  car_card_per_day: 'per hari',
  long_term_tag: 'Jangka panjang',
  fire_deal_tag: 'Promo spesial',
  reviewed_tag: 'Sudah diulas',
  twelve_hour_tag: 'Sewa 12 jam',
  instant_tag: 'Instan',
  delivery_tag: 'Antar mobil',
  driver_tag: 'Dengan sopir',
  driver_tag_only: 'Hanya dengan sopir',
  korvi_shield_tag: 'KORVI Shield',
} satisfies Indonesian<typeof english>;
