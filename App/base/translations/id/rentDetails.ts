import type { rentDetails as english } from 'App/base/translations/en/rentDetails';
import type { Indonesian } from 'App/base/translations/wording';

export const rentDetails = {
  fee_hours: '%{rate} (maksimal %{hours} jam)',
  fee_hours_note: 'Berdasarkan tarif sewa %{hours} jam',
  fee_rate_note: 'Tarif per hari mengikuti harga mingguan/bulanan Korvi',
  fee_additional_services: 'Layanan tambahan',
  deposit_held: 'Depositmu akan dikembalikan dalam *7 hari setelah pesanan selesai / dibatalkan*',
  deposit_on_hold: 'Ditahan',
  deposit_returned: 'Depositmu sudah dikembalikan pada *%{value}*',
  deposit_refunded: 'Dikembalikan',
} satisfies Indonesian<typeof english>;
