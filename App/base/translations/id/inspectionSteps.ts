import type { inspectionSteps as english } from 'App/base/translations/en/inspectionSteps';
import type { Indonesian } from 'App/base/translations/wording';

export const inspectionSteps = {
  additional_remarks_header: 'Catatan tambahan (opsional)',
  additional_remarks_placeholder: 'Catatan lain yang ingin kamu sampaikan',
  odometer_wanted: 'Odometer *',
  mileage_is_no_number: 'Ketik jarak tempuh dengan angka saja',
  mileage_is_too_high: 'Jarak tempuh maksimal 999999',
  mileage_below_pick_up: 'Saat mobil diambil, angkanya %{value} km. Silakan periksa lagi.',
  damage_photo_wanted: 'Unggah minimal satu foto\nkerusakannya',
  damage_photo_only: 'Unggah hanya foto bagian\nyang rusak',
  damage_photos_missing: 'Pastikan kamu sudah mengunggah foto bagian yang rusak ',
  damage_front: '*Depan',
  damage_left: '*Samping(kiri)',
  damage_right: 'Samping(kanan)',
  damage_back: '*Belakang',
  shot_arrived: 'terkirim',
  shot_sending: 'sedang dikirim',
  shot_waiting: 'belum terkirim',
  shots_wait: 'Belum semua foto terkirim. Fotonya tersimpan di perangkat ini.',
  shots_left: 'Mengirim foto: %{value} lagi',
  shots_not_sent:
    'Beberapa foto gagal dikirim. Fotonya tersimpan: coba lagi di tempat dengan sinyal lebih baik.',
  photo_without_reason: 'tanpa alasan',
  photo_too_large: 'ukuran file terlalu besar',
  shot_refused: 'Ada foto yang tidak diterima: %{value}. Tolong hapus atau ambil ulang foto itu.',
  inspection_kept: 'Foto dan catatanmu tersimpan di perangkat ini sampai kamu mengirimnya.',
  inspection_locating: 'Mencari posisimu…',
  inspection_arrived_before:
    'Inspeksimu sudah diterima sebelumnya. Jika ada yang kamu ubah setelah itu, perubahannya tidak termasuk: laporkan di detail pemesananmu.',
  inspection_needs_position:
    'Lokasimu tidak ditemukan, padahal diperlukan untuk inspeksi. Pastikan lokasi sudah diaktifkan.',
  inspection_server_error: 'Server bermasalah, silakan hubungi pusat bantuan',
  inspection_return_error: 'Terjadi kesalahan, silakan hubungi pusat bantuan kami',
  go_to_settings_btn: 'Buka pengaturan',
} satisfies Indonesian<typeof english>;
