import type { handOver as english } from 'App/base/translations/en/handOver';
import type { Malay } from 'App/base/translations/wording';

export const handOver = {
  inspection_not_found: 'Pemeriksaan kereta tidak dijumpai',
  inspection_highlight: 'Perkara penting',
  inspection_code_label: 'Kod QR pemeriksaan ini',
  inspection_skip_failed: 'Ralat pelayan, sila hubungi pusat bantuan',
  show_qrcode_btn: 'Tunjukkan kod QR',
  no_issue_described: 'Tiada masalah dinyatakan',
  damaged_part_label: '%{value}, rosak',
  inspection_reject_title: 'Mengapa anda menolak?',
  inspection_reject_subtitle: 'Bantu penyewa memahami sebab pemeriksaannya ditolak',
  inspection_reject_missing: 'Sila nyatakan sebab pemeriksaannya ditolak',
} satisfies Malay<typeof english>;
