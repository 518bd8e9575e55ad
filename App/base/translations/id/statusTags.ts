import type { statusTags as english } from 'App/base/translations/en/statusTags';
import type { Indonesian } from 'App/base/translations/wording';

export const statusTags = {
  incomplete_status_tag: 'Belum lengkap',
  draft_status_tag: 'Belum lengkap',
  processing_status_tag: 'Diproses',
  rejected_status_tag: 'Ditolak',
  set_availability_status_tag: 'Atur ketersediaan',
  requested_status_tag: 'Diajukan',
  availability_request_status_tag: 'Permintaan ketersediaan',
  accepted_status_tag: 'Diterima',
  pending_status_tag: 'Menunggu pembayaran',
  payment_failed_status_tag: 'Pembayaran gagal',
  inspection_confirming_status_tag: 'Menunggu konfirmasi inspeksi',
  active_status_tag: 'Aktif',
  completed_status_tag: 'Selesai',
  withdrawn_status_tag: 'Tidak jadi',
  cancelled_status_tag: 'Dibatalkan',
  claimed_status_tag: 'Diklaim',
  booking_promo_tag: 'Promo pesanan',
  insurance_promo_tag: 'Promo asuransi',
  wheelie_promo_tag: 'Promo Wheelie',
} satisfies Indonesian<typeof english>;
