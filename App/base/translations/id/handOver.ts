import type { handOver as english } from 'App/base/translations/en/handOver';
import type { Indonesian } from 'App/base/translations/wording';

export const handOver = {
  inspection_not_found: 'Inspeksi mobil tidak ditemukan',
  inspection_highlight: 'Catatan khusus',
  inspection_code_label: 'Kode QR inspeksi ini',
  inspection_skip_failed: 'Server bermasalah, silakan hubungi pusat bantuan',
  show_qrcode_btn: 'Tampilkan kode QR',
  no_issue_described: 'Tidak ada masalah yang dicatat',
  damaged_part_label: '%{value}, rusak',
  inspection_reject_title: 'Kenapa kamu menolak?',
  inspection_reject_subtitle: 'Bantu penyewa memahami kenapa inspeksinya ditolak',
  inspection_reject_missing: 'Tulis alasan kenapa inspeksinya ditolak',
} satisfies Indonesian<typeof english>;
