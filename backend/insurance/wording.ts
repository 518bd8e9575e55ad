/*
 * Translates answers on their way out, while the stored data stays in English. The English
 * sentence itself is the key in texts, so products, benefits and quotes need no language fields of
 * their own. inLanguage picks a column from the request's headers and swaps each matching value in
 * a copy of the answer. A text without an entry goes out in English, which is how brand names and
 * plates pass through unchanged.
 */
import type { Call } from 'backend/base/route';

/** What the insurers write about their covers: in English, then in Malay and in Indonesian. */
const texts: Record<string, readonly [ms: string, id: string]> = {
  // Benefits
  'Free Wheelmate': ['Wheelmate percuma', 'Wheelmate gratis'],
  'A driver for your own car, two hours at a time': [
    'Pemandu untuk kereta anda sendiri, dua jam setiap kali',
    'Sopir untuk mobilmu sendiri, dua jam setiap kali',
  ],
  'Replacement car': ['Kereta gantian', 'Mobil pengganti'],
  'Credit for another car while yours is in the workshop': [
    'Kredit untuk kereta lain semasa kereta anda di bengkel',
    'Kredit untuk mobil lain selama mobilmu di bengkel',
  ],
  'Cash rebate': ['Rebat tunai', 'Cashback'],
  '6.5% of your premium comes back to your bank account': [
    '6.5% daripada premium anda dikembalikan ke akaun bank anda',
    '6,5% premimu kembali ke rekening bankmu',
  ],
  'Custodian service': ['Perkhidmatan kustodian', 'Layanan kustodian'],
  'We look after your claim from the first call to the last repair': [
    'Kami menguruskan tuntutan anda dari panggilan pertama hingga pembaikan terakhir',
    'Kami mengurus klaimmu dari telepon pertama sampai perbaikan terakhir',
  ],

  // Add-ons
  Windscreen: ['Cermin kereta', 'Kaca mobil'],
  'Repairs or replaces the glass of your car without touching your no-claim discount.': [
    'Membaiki atau menggantikan cermin kereta anda tanpa menjejaskan diskaun tanpa tuntutan (NCD).',
    'Memperbaiki atau mengganti kaca mobilmu tanpa mengurangi diskon tanpa klaim (NCD).',
  ],
  'Insured amount (RM)': ['Jumlah diinsuranskan (RM)', 'Nilai pertanggungan (RM)'],
  'Special perils': ['Bencana khas', 'Bencana alam'],
  'Flood, storm, landslide and falling trees.': [
    'Banjir, ribut, tanah runtuh dan pokok tumbang.',
    'Banjir, badai, tanah longsor, dan pohon tumbang.',
  ],
  '24-hour roadside help': ['Bantuan tepi jalan 24 jam', 'Bantuan di jalan 24 jam'],
  'Towing, a jump start or a new tyre, day and night.': [
    'Kereta tunda, bantuan bateri atau tukar tayar, siang dan malam.',
    'Derek, jumper aki, atau ganti ban, siang dan malam.',
  ],
  'Compensation for repair time': ['Pampasan tempoh pembaikan', 'Kompensasi selama perbaikan'],
  'A daily amount while your car is in the workshop.': [
    'Bayaran harian semasa kereta anda di bengkel.',
    'Uang harian selama mobilmu di bengkel.',
  ],
  'For how many days?': ['Untuk berapa hari?', 'Untuk berapa hari?'],
  '7 days': ['7 hari', '7 hari'],
  '14 days': ['14 hari', '14 hari'],
  'How much a day? (optional)': ['Berapa sehari? (pilihan)', 'Berapa per hari? (opsional)'],
  'Liability to passengers': ['Liabiliti kepada penumpang', 'Tanggung jawab kepada penumpang'],
  'Covers claims of the people who ride with you.': [
    'Melindungi anda daripada tuntutan orang yang menaiki kereta anda.',
    'Menanggung klaim dari orang yang menumpang mobilmu.',
  ],

  // Products
  '**Agreed value**: you know what you get if the car is lost': [
    '**Nilai dipersetujui**: anda tahu jumlah yang diterima jika kereta hilang',
    '**Nilai yang disepakati**: kamu tahu berapa yang kamu terima jika mobil hilang',
  ],
  'Repairs at more than 300 panel workshops': [
    'Pembaikan di lebih 300 bengkel panel',
    'Perbaikan di lebih dari 300 bengkel rekanan',
  ],
  '24-hour claims line': ['Talian tuntutan 24 jam', 'Layanan klaim 24 jam'],
  'Cover for every driver whom you allow': [
    'Perlindungan untuk setiap pemandu yang anda benarkan',
    'Perlindungan untuk setiap pengemudi yang kamu izinkan',
  ],
  'Towing up to 200 km': ['Kereta tunda sehingga 200 km', 'Derek hingga 200 km'],
  'Repairs guaranteed for 12 months': ['Pembaikan dijamin selama 12 bulan', 'Perbaikan bergaransi 12 bulan'],

  // Covers
  Comprehensive: ['Komprehensif', 'Komprehensif'],
  'Damage to **your own car**, and to others': [
    'Kerosakan pada **kereta anda sendiri** dan harta orang lain',
    'Kerusakan **mobilmu sendiri** dan milik orang lain',
  ],
  'Fire and theft': ['Kebakaran dan kecurian', 'Kebakaran dan pencurian'],
  'Injuries of other people': ['Kecederaan orang lain', 'Cedera orang lain'],
  'Third party, fire and theft': [
    'Pihak ketiga, kebakaran dan kecurian',
    'Pihak ketiga, kebakaran, dan pencurian',
  ],
  'Damage to others': ['Kerosakan pada harta orang lain', 'Kerusakan milik orang lain'],
  'Priced by the insurer within a day': [
    'Harga ditetapkan oleh syarikat insurans dalam masa sehari',
    'Harga ditentukan perusahaan asuransi dalam sehari',
  ],
  'All-round cover': ['Perlindungan menyeluruh', 'Perlindungan menyeluruh'],
};

/** The answer, with what the insurers write in the caller's language. */
export function inLanguage<T>(answer: T, { headers }: Pick<Call, 'headers'>): T {
  // The position found here is also the index into each pair in texts, so both must keep the order
  // Malay, Indonesian. Only the first two characters of the header count: 'ms-MY,en' gives 0,
  // 'id-ID' gives 1, and 'en-GB,ms' gives -1. A missing header becomes an empty string and gives
  // -1 as well.
  const place = ['ms', 'id'].indexOf((headers['accept-language'] ?? '').slice(0, 2));
  // English callers get the very object that was passed in, which can be a stored policy or the
  // shared product list. Only the translated answer is a copy, so callers must not change what
  // they get back.
  if (place < 0) return answer;
  // The round trip through JSON makes the copy and visits every value at any depth, so the stored
  // texts stay usable as keys for the next caller. A value must equal a key as a whole: for Malay,
  // an add-on named 'Windscreen' becomes 'Cermin kereta', but a longer sentence with that word in
  // it stays. Field names are never translated, and numbers, objects and null find no entry and
  // are kept. As in any JSON, fields that are undefined drop out, such as the cover note's address
  // before the policy is active.
  return JSON.parse(JSON.stringify(answer), (_, value) => texts[value]?.[place] ?? value);
}
