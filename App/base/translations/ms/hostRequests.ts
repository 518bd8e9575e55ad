import type { hostRequests as english } from 'App/base/translations/en/hostRequests';
import type { Malay } from 'App/base/translations/wording';

export const hostRequests = {
  no_new_booking_request: 'Tiada permintaan tempahan baharu',
  remember_to_set_availability: 'Jangan lupa tetapkan ketersediaan anda supaya kereta anda ditemui',
  unattented_request_will_be_rejected:
    'Permintaan yang tidak dijawab akan ditolak secara automatik selepas 24 jam.',
  has_requested_to_book: 'memohon untuk menempah kereta anda pada',
  requires_delivery: 'Perlu penghantaran',
  out_of_availability_alert:
    'Tempahan dimohon untuk tarikh di luar ketersediaan anda. Sila terima jika anda dapat memenuhinya',
  accept_btn: 'TERIMA',
  decline_btn: 'TOLAK',
  confirm_accept_booking: 'Sila sahkan jika anda mahu menerima tempahan ini',
  no_upcoming_bookings: 'Tiada tempahan akan datang',
  always_check_for_availability:
    'Sentiasa semak permintaan ketersediaan dan permintaan tempahan untuk mendapat lebih banyak tempahan',
  no_completed_bookings: 'Belum ada tempahan yang selesai',
  cars_that_has_completed: 'Kereta yang pernah ditempah berpeluang untuk ditempah lagi',
  booking_cancelled_by_guest: 'Tempahan ini telah dibatalkan oleh penyewa',
  cancellation_reason: 'Sebab yang diberi: %{value}',
  inspection_rejected_by_host:
    'Anda menolak pemeriksaan itu: "%{value}". Penyewa akan menghantar yang baharu.',
  list_is_old: 'Senarai ini mungkin bukan yang terkini: ia tidak dapat dikemas kini.',
  reservation_unknown: 'Ralat pelayan',
  delivery_help:
    'Tidak dapat menghantar? Hubungi Korvi melalui Live Chat dan kami akan bantu penghantarannya.',
  delivery_requested: 'Penyewa ini meminta kereta dihantar',
  delivery_unable: 'Tidak dapat menghantar? *Hubungi Korvi*',
  request_accepted: 'Anda *menerima* permintaan tempahan ini',
  request_over: 'Permintaan ini tidak berlaku lagi',
  answer_sent: 'Jawapan anda telah sampai kepada penyewa.',
  answer_not_sent: 'Jawapan anda kepada permintaan itu tidak berjaya dihantar.',
  request_declined: 'Anda *menolak* permintaan tempahan ini',
  confirm_inspection_btn: 'Sahkan pemeriksaan',
  'Guest is late to return the car': 'Penyewa lewat memulangkan kereta',
  'Car not returned in good condition': 'Kereta tidak dipulangkan dalam keadaan baik',
  ' Guest hasn’t arrived to pick the car yet': 'Penyewa belum tiba untuk mengambil kereta',
  your_earnings_will_depend: 'Pendapatan anda berbeza bergantung pada',
  korvi_earning_policy: 'dasar pendapatan KORVI',
  customer_service_support:
    'Wakil khidmat pelanggan kami sedia membantu jika anda menghadapi masalah dengan tempahan anda',
  update_your_availability: 'Kemas kini kalendar ketersediaan anda selalu supaya tidak terlepas tempahan',
  reject_title: 'Tolak',
  reject_fee: 'Pembatalan dalam masa 24 jam sebelum tempahan bermula dikenakan bayaran sewa satu hari',
  reject_policy_link: 'Dasar pembatalan',
  reject_btn: 'tolak',
  qr_scanner_title: 'Pengimbas Kod QR',
  rescan_btn: 'Imbas semula',
} satisfies Malay<typeof english>;
