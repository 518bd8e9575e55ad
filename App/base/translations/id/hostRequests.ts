import type { hostRequests as english } from 'App/base/translations/en/hostRequests';
import type { Indonesian } from 'App/base/translations/wording';

export const hostRequests = {
  no_new_booking_request: 'Belum ada permintaan pesanan baru',
  remember_to_set_availability: 'Jangan lupa atur ketersediaanmu agar mobilmu ditemukan',
  unattented_request_will_be_rejected:
    'Permintaan yang tidak ditanggapi akan otomatis ditolak setelah 24 jam.',
  has_requested_to_book: 'ingin memesan mobilmu pada',
  requires_delivery: 'Perlu diantar',
  out_of_availability_alert:
    'Pesanan diajukan untuk tanggal di luar ketersediaanmu. Terima kalau kamu bisa memenuhinya',
  accept_btn: 'TERIMA',
  decline_btn: 'TOLAK',
  confirm_accept_booking: 'Silakan konfirmasi kalau kamu ingin menerima pesanan ini',
  no_upcoming_bookings: 'Belum ada pesanan mendatang',
  always_check_for_availability:
    'Selalu cek permintaan ketersediaan dan permintaan pesanan agar mendapat lebih banyak pesanan',
  no_completed_bookings: 'Belum ada pesanan yang selesai',
  cars_that_has_completed: 'Mobil yang pernah disewa berpeluang dipesan lagi',
  booking_cancelled_by_guest: 'Pesanan ini dibatalkan oleh penyewa',
  cancellation_reason: 'Alasannya: %{value}',
  inspection_rejected_by_host: 'Kamu menolak inspeksinya: "%{value}". Penyewa akan mengirim yang baru.',
  list_is_old: 'Daftar ini mungkin belum terbaru: pembaruan gagal.',
  reservation_unknown: 'Terjadi kesalahan server',
  delivery_help: 'Tidak bisa mengantar? Hubungi Korvi lewat Live Chat dan kami bantu pengantarannya.',
  delivery_requested: 'Penyewa ini meminta mobilnya diantar',
  delivery_unable: 'Tidak bisa mengantar? *Hubungi Korvi*',
  request_accepted: 'Kamu *menerima* permintaan pesanan ini',
  request_over: 'Permintaan ini sudah tidak berlaku',
  answer_sent: 'Jawabanmu sudah sampai ke penyewa.',
  answer_not_sent: 'Jawabanmu untuk permintaan itu tidak berhasil dikirim.',
  request_declined: 'Kamu *menolak* permintaan pesanan ini',
  confirm_inspection_btn: 'Konfirmasi inspeksi',
  'Guest is late to return the car': 'Penyewa terlambat mengembalikan mobil',
  'Car not returned in good condition': 'Mobil kembali dalam kondisi tidak baik',
  ' Guest hasn’t arrived to pick the car yet': 'Penyewa belum datang mengambil mobil',
  your_earnings_will_depend: 'Pendapatanmu bisa berbeda tergantung',
  korvi_earning_policy: 'kebijakan pendapatan KORVI',
  customer_service_support: 'Layanan pelanggan kami siap membantu kalau ada masalah dengan pesananmu',
  update_your_availability:
    'Perbarui kalender ketersediaanmu secara rutin agar tidak melewatkan calon pesanan',
  reject_title: 'Tolak',
  reject_fee: 'Pembatalan dalam 24 jam sebelum pesanan dimulai dikenai biaya sebesar satu hari sewa',
  reject_policy_link: 'Kebijakan pembatalan',
  reject_btn: 'tolak',
  qr_scanner_title: 'Pemindai Kode QR',
  rescan_btn: 'Pindai ulang',
} satisfies Indonesian<typeof english>;
