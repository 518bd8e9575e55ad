import type { protection as english } from 'App/base/translations/en/protection';
import type { Malay } from 'App/base/translations/wording';

export const protection = {
  'basic-protection_title': 'Tanpa Insurans',
  'basic-protection_details':
    '• Kos: 0% daripada harga perjalanan\n• Liabiliti kepada pihak lain: tidak dilindungi\n• Kerosakan kecil dan besar: tidak dilindungi\n• Kerosakan mekanikal: tidak dilindungi',
  'gold-plan_title': 'Pelan Gold',
  'gold-plan_details':
    '• Kos: 100% daripada harga perjalanan\n• Liabiliti kepada pihak lain: dilindungi sehingga had polisi\n• Kerosakan kecil dan besar: dilindungi, kecuali bahagian yang ditanggung sendiri oleh hos\n• Kerosakan mekanikal: tidak dilindungi\n• Kenderaan melebihi nilai pasaran yang dinyatakan dalam polisi: tidak dilindungi',
  'silver-plan_title': 'Pelan Silver',
  'silver-plan_details':
    '• Kos: 40% daripada harga perjalanan\n• Liabiliti kepada pihak lain: dilindungi sehingga had polisi\n• Kerosakan kecil dan besar: dilindungi, kecuali bahagian yang ditanggung sendiri oleh hos\n• Kerosakan mekanikal: tidak dilindungi\n• Kenderaan melebihi nilai pasaran yang dinyatakan dalam polisi: tidak dilindungi',
  'purple-plan_title': 'Pelan Purple',
  'purple-plan_details':
    '• Kos: 20% daripada harga perjalanan\n• Liabiliti kepada pihak lain: dilindungi sehingga had polisi\n• Kerosakan kecil dan besar: dilindungi, kecuali bahagian yang ditanggung sendiri oleh hos\n• Kerosakan mekanikal: tidak dilindungi\n• Kenderaan melebihi nilai pasaran yang dinyatakan dalam polisi: tidak dilindungi',
} satisfies Malay<typeof english>;
