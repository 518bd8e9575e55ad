import type { protection as english } from 'App/base/translations/en/protection';
import type { Indonesian } from 'App/base/translations/wording';

export const protection = {
  'basic-protection_title': 'Tanpa Asuransi',
  'basic-protection_details':
    '• Biaya: 0% dari harga perjalanan\n• Tanggung jawab kepada pihak lain: tidak ditanggung\n• Kerusakan ringan dan berat: tidak ditanggung\n• Kerusakan mekanis: tidak ditanggung',
  'gold-plan_title': 'Paket Gold',
  'gold-plan_details':
    '• Biaya: 100% dari harga perjalanan\n• Tanggung jawab kepada pihak lain: ditanggung sampai batas polis\n• Kerusakan ringan dan berat: ditanggung, kecuali bagian yang menjadi tanggungan host sendiri\n• Kerusakan mekanis: tidak ditanggung\n• Kendaraan di atas nilai pasar yang tertulis di polis: tidak ditanggung',
  'silver-plan_title': 'Paket Silver',
  'silver-plan_details':
    '• Biaya: 40% dari harga perjalanan\n• Tanggung jawab kepada pihak lain: ditanggung sampai batas polis\n• Kerusakan ringan dan berat: ditanggung, kecuali bagian yang menjadi tanggungan host sendiri\n• Kerusakan mekanis: tidak ditanggung\n• Kendaraan di atas nilai pasar yang tertulis di polis: tidak ditanggung',
  'purple-plan_title': 'Paket Purple',
  'purple-plan_details':
    '• Biaya: 20% dari harga perjalanan\n• Tanggung jawab kepada pihak lain: ditanggung sampai batas polis\n• Kerusakan ringan dan berat: ditanggung, kecuali bagian yang menjadi tanggungan host sendiri\n• Kerusakan mekanis: tidak ditanggung\n• Kendaraan di atas nilai pasar yang tertulis di polis: tidak ditanggung',
} satisfies Indonesian<typeof english>;
