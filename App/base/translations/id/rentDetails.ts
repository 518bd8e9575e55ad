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
  withdraw_free: 'Kamu bisa membatalkan pengajuan tanpa biaya dalam 12 jam sejak memesan',
  cancel_question: 'Batalkan pesanan?',
  cancel_question_text: 'Setelah ini, pembatalan tidak bisa ditarik kembali',
  cancel_question_back: 'KEMBALI',
  booking_paid_meanwhile: 'Pembayaranmu sudah kami terima, jadi pesanan ini tidak dibatalkan.',
  booking_ended: 'Permintaanmu sudah dikirim',
  payment_not_found: 'Pembayaran ini tidak bisa dilanjutkan di sini. Silakan hubungi Korvi.',
  profile_deadline_label: 'Profil belum lengkap',
  profile_deadline_text: 'Lengkapi profilmu agar pesananmu aman sebelum %{value}',
  price_a_day: '%{value}/hari',
  delivery_to: 'Diantar ke',
  request_refund_btn: 'Minta dana kembali',
  report_sent: 'Laporan terkirim!',
  review_your_experience: 'Ulas pengalamanmu',
  review_thanks: 'Terima kasih atas ulasanmu!',
  request_was_declined: 'Host menolak permintaan ini. Tolong pilih ke mana uangmu dikembalikan.',
} satisfies Indonesian<typeof english>;
