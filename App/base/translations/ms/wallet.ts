import type { wallet as english } from 'App/base/translations/en/wallet';
import type { Malay } from 'App/base/translations/wording';

export const wallet = {
  total_balance: 'Jumlah baki',
  top_up: 'Tambah nilai',
  select_topup_method: 'Pilih kaedah tambah nilai',
  enter_preferred_amt: 'Masukkan jumlah pilihan',
  amt: 'Jumlah',
  recent_trans: 'Transaksi terkini',
  show_all: 'Tunjuk semua',
  filters: 'Tapisan',
  show: 'Tunjuk',
  reset: 'Set semula',
} satisfies Malay<typeof english>;
