import type { rentDetails as english } from 'App/base/translations/en/rentDetails';
import type { Malay } from 'App/base/translations/wording';

export const rentDetails = {
  fee_hours: '%{rate} (%{hours} jam atau kurang)',
  fee_hours_note: 'Berdasarkan kadar tempahan %{hours} jam',
  fee_rate_note: 'Kadar sehari mengikut harga mingguan/bulanan Korvi',
  fee_additional_services: 'Perkhidmatan tambahan',
  deposit_held: 'Deposit anda akan dipulangkan dalam masa *7 hari selepas tempahan selesai / dibatalkan*',
  deposit_on_hold: 'Ditahan',
  deposit_returned: 'Deposit anda telah dipulangkan pada *%{value}*',
  deposit_refunded: 'Dipulangkan',
  withdraw_free: 'Anda boleh menarik balik tempahan secara percuma dalam masa 12 jam selepas menempah',
  cancel_question: 'Batalkan tempahan?',
  cancel_question_text: 'Anda tidak boleh mengubahnya semula selepas ini',
  cancel_question_back: 'KEMBALI',
  booking_paid_meanwhile: 'Bayaran anda telah diterima, jadi tempahan ini tidak dibatalkan.',
  booking_ended: 'Permintaan anda telah dihantar',
  payment_not_found: 'Bayaran ini tidak dapat diteruskan di sini. Sila hubungi Korvi.',
  profile_deadline_label: 'Profil belum lengkap',
  profile_deadline_text: 'Lengkapkan profil anda untuk mengesahkan tempahan sebelum %{value}',
  price_a_day: '%{value}/hari',
  delivery_to: 'Dihantar ke',
  request_refund_btn: 'Minta bayaran balik',
  report_sent: 'Laporan berjaya dihantar!',
  review_your_experience: 'Ulas pengalaman anda',
  review_thanks: 'Terima kasih atas ulasan anda!',
  request_was_declined: 'Hos telah menolak permintaan ini. Sila pilih ke mana wang anda dipulangkan.',
} satisfies Malay<typeof english>;
