import type { statusTags as english } from 'App/base/translations/en/statusTags';
import type { Malay } from 'App/base/translations/wording';

export const statusTags = {
  incomplete_status_tag: 'Belum lengkap',
  draft_status_tag: 'Belum lengkap',
  processing_status_tag: 'Sedang diproses',
  rejected_status_tag: 'Ditolak',
  set_availability_status_tag: 'Tetapkan ketersediaan',
  requested_status_tag: 'Dimohon',
  availability_request_status_tag: 'Permintaan ketersediaan',
  accepted_status_tag: 'Diterima',
  pending_status_tag: 'Menunggu bayaran',
  payment_failed_status_tag: 'Bayaran gagal',
  inspection_confirming_status_tag: 'Menunggu pengesahan pemeriksaan',
  active_status_tag: 'Aktif',
  completed_status_tag: 'Selesai',
  withdrawn_status_tag: 'Tidak jadi',
  cancelled_status_tag: 'Dibatalkan',
  claimed_status_tag: 'Dituntut',
  booking_promo_tag: 'Promo tempahan',
  insurance_promo_tag: 'Promo insurans',
  wheelie_promo_tag: 'Promo Wheelie',
} satisfies Malay<typeof english>;
