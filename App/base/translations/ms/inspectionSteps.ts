import type { inspectionSteps as english } from 'App/base/translations/en/inspectionSteps';
import type { Malay } from 'App/base/translations/wording';

export const inspectionSteps = {
  additional_remarks_header: 'Catatan tambahan (pilihan)',
  additional_remarks_placeholder: 'Catatan lain yang ingin anda maklumkan',
  odometer_wanted: 'Odometer *',
  mileage_is_no_number: 'Taip perbatuan dengan nombor sahaja',
  mileage_is_too_high: 'Perbatuan maksimum ialah 999999',
  mileage_below_pick_up: 'Semasa kereta diambil, perbatuannya %{value} km. Sila semak semula.',
  damage_photo_wanted: 'Sila muat naik sekurang-kurangnya satu gambar kerosakan',
  damage_photo_only: 'Muat naik gambar bahagian yang rosak sahaja',
  damage_photos_missing: 'Pastikan anda telah memuat naik gambar bahagian yang rosak ',
  damage_front: '*Hadapan',
  damage_left: '*Sisi(kiri)',
  damage_right: 'Sisi(kanan)',
  damage_back: '*Belakang',
  shot_arrived: 'sudah dihantar',
  shot_sending: 'sedang dihantar',
  shot_waiting: 'belum dihantar',
  shots_wait: 'Belum semua gambar dihantar. Gambar disimpan pada peranti ini.',
  shots_left: 'Menghantar gambar: %{value} lagi',
  shots_not_sent:
    'Sebahagian gambar gagal dihantar. Gambar masih disimpan: cuba lagi di tempat dengan liputan lebih baik.',
  photo_without_reason: 'tiada sebab diberikan',
  photo_too_large: 'fail terlalu besar',
  shot_refused: 'Ada foto yang tidak diterima: %{value}. Sila padam atau ambil semula foto itu.',
  inspection_kept: 'Gambar dan catatan anda disimpan pada peranti ini sehingga anda menghantarnya.',
  inspection_locating: 'Mencari kedudukan anda…',
  inspection_arrived_before:
    'Pemeriksaan anda telah diterima sebelum ini. Jika anda mengubah apa-apa selepas itu, perubahan itu tidak termasuk: sila laporkan dalam butiran tempahan anda.',
  inspection_needs_position:
    'Lokasi anda tidak ditemui, dan pemeriksaan memerlukannya. Pastikan lokasi anda dihidupkan.',
  inspection_server_error: 'Ralat pelayan, sila hubungi pusat bantuan',
  inspection_return_error: 'Ada masalah, sila hubungi pusat bantuan kami',
  go_to_settings_btn: 'Pergi ke tetapan',
} satisfies Malay<typeof english>;
