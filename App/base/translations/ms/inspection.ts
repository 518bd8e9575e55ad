import type { inspection as english } from 'App/base/translations/en/inspection';
import type { Malay } from 'App/base/translations/wording';

export const inspection = {
  car_inspection_header: 'Pemeriksaan kereta',
  pre_inspection_title: 'Pemeriksaan awal',
  post_inspection_title: 'Pemeriksaan akhir',
  inspection_was_accepted: 'Pemeriksaan ini telah diterima atau dilangkau.',
  inspection_was_rejected: 'Anda sudah menolak pemeriksaan ini.',
  inspection_answer_not_sent:
    'Jawapan anda kepada pemeriksaan itu tidak dapat dihantar. Penyewa masih menunggunya.',
  inspection_reason_for_report:
    'Pemeriksaan ini telah diterima atau dilangkau sementara itu. Anda masih boleh memberitahu kami apa yang tidak kena melalui LAPOR MASALAH di halaman tempahan.',
  inspection_changed: 'Penyewa telah mengubah pemeriksaan ini. Sila semak semula.',
  inspection_description: 'Lihat foto dan catatan pemeriksaan ini',
  inspection_notes: 'Pemeriksaan ini dibuat apabila tempahan bermula',
  inspection_notes_return: 'Pemeriksaan ini dibuat semasa kereta dipulangkan',
  inspection_popup_car_conditional: 'Periksa keadaan kereta',
  inspection_upload_all_sides: 'Muat naik gambar keempat-empat sisi kereta',
  inspection_popup_mileage: 'Periksa perbatuan',
  inspection_popup_take_odometer_picture: 'Ambil gambar odometer dan taip perbatuannya',
  inspection_popup_fill_petrol: 'Isi petrol',
  inspection_popup_fill_petrol_description:
    'Pastikan petrol diisi ke paras yang sama seperti semasa anda menerima kereta.',
  inspection_popup_agree_label: 'Saya faham sepenuhnya dan bersetuju untuk mematuhinya',
  start_inspection_btn: 'MULAKAN PEMERIKSAAN',
  car_inspection_photo_mandatory:
    'Wajib: Muat naik sekurang-kurangnya 4 gambar keempat-empat sisi kereta untuk teruskan.',
  car_inspection_highlight_damage_notes: 'Adakah terdapat kerosakan pada kereta yang ingin anda maklumkan?',
  car_inspection_return_highlight: 'Adakah ada perkara lain tentang kereta yang ingin anda maklumkan?',
  car_inspection_damages: 'Kerosakan pada bahagian',
  car_inspection_front_label: 'Hadapan',
  car_inspection_side_left: 'Sisi (kiri)',
  car_inspection_side_right: 'Sisi (kanan)',
  car_inspection_back: 'Belakang',
  car_inspection_odometer_label: 'Odometer',
  take_picture_odometer: 'Ambil gambar odometer dan taip perbatuan semasa.',
  odometer_add_photo_btn: 'TAMBAH GAMBAR',
  odometer_change_photo_btn: 'TUKAR GAMBAR',
  form_label_car_condition: 'Keadaan kereta (pilihan)',
  form_label_ending_mileage: 'Perbatuan akhir (km)*',
  mileage_is_required: 'Perbatuan diperlukan',
  describe_issue: 'Terangkan masalahnya',
  inspection_submission_popup_title: 'Anda pasti mahu menghantar?',
  inspection_confirm_popup:
    'Pastikan keadaan kereta diperiksa dan dipersetujui bersama hos sebelum dan selepas perjalanan untuk mengelakkan kesulitan.',
  inspection_submission_success: 'Terima kasih, pemeriksaan anda telah dihantar',
  inspection_host_confirm_popup:
    'Sila pastikan keadaan kereta diperiksa dan dipersetujui bersama penyewa sebelum perjalanan untuk mengelakkan kesulitan.',
  inspection_host_reject_popup:
    'Sila pastikan maklumat adalah betul kerana penyewa perlu membuat pemeriksaan semula selepas penolakan ini.',
  no_btn: 'TIDAK',
  fuel_indicator: 'Penunjuk petrol',
  'partial losses': 'Kehilangan separa',
  partial_losses: 'Kehilangan separa',
  car_damage: 'Kerosakan kereta',
  image_not_clear: 'Gambar tidak jelas',
  guest_qrcode_title: 'Terima kasih! Sila tunggu kelulusan hos',
  guest_qrcode_subtitle: 'Sila tunjukkan kod QR ini kepada hos untuk meluluskan pemeriksaan anda.',
  inspection_how_was_experience: 'Bagaimana pengalaman anda?',
  inspection_tell_us: 'Beritahu kami cara untuk menjadikan KORVI lebih baik untuk anda.',
  write_experience_placeholder: 'Tulis tentang pengalaman anda',
  review_is_required: 'Ulasan diperlukan',
  we_would_love_your_feedback: 'Kami ingin mendengar maklum balas anda!',
  give_us_rating_store:
    'Beri kami penilaian di %{value}. Ini sangat membantu dan memberi motivasi kepada kami.',
  no_thanks: 'Tidak, terima kasih',
  sure_btn: 'Boleh',
} satisfies Malay<typeof english>;
