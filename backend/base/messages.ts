/** What the back end says to people: in English, then in Malay and in Indonesian. */
const wordings = {
  // Any area
  'Something is missing': ['Ada maklumat yang belum diisi', 'Ada yang belum diisi'],
  'This text is too long': ['Teks ini terlalu panjang', 'Teks ini terlalu panjang'],
  'Unknown answer': ['Jawapan tidak dikenali', 'Jawaban tidak dikenal'],
  'The reason is missing': ['Sila nyatakan sebab', 'Alasannya belum diisi'],
  'The payment was not completed': ['Pembayaran tidak selesai', 'Pembayaran tidak selesai'],
  'Unknown client': ['Aplikasi tidak dikenali', 'Aplikasi tidak dikenal'],
  'Sign in first': ['Sila log masuk dahulu', 'Silakan masuk dulu'],
  'Access denied': ['Akses ditolak', 'Akses ditolak'],
  'Not for other sites': ['Bukan untuk laman lain', 'Bukan untuk situs lain'],
  'The body is not JSON': ['Permintaan tidak dapat dibaca', 'Permintaan tidak bisa dibaca'],

  // account
  'Your current password is incorrect': [
    'Kata laluan semasa anda tidak betul',
    'Kata sandimu yang sekarang salah',
  ],
  'This account has a password already': [
    'Akaun ini sudah mempunyai kata laluan',
    'Akun ini sudah punya kata sandi',
  ],
  'Somebody else uses this already': ['Sudah digunakan oleh orang lain', 'Sudah dipakai orang lain'],
  'A phone number has digits only': ['Nombor telefon hanya mengandungi digit', 'Nomor HP hanya berisi angka'],
  Selfie: ['Swafoto', 'Selfie'],
  'IC / Passport': ['IC / Pasport', 'Kartu identitas / paspor'],
  'Driving license': ['Lesen memandu', 'SIM'],
  'Phone number': ['Nombor telefon', 'Nomor HP'],
  'Nothing was agreed to': ['Tiada apa-apa yang dipersetujui', 'Belum ada yang disetujui'],
  'The report cannot be opened': ['Laporan tidak dapat dibuka', 'Laporan tidak bisa dibuka'],

  // booking
  'You already have a booking on these dates': [
    'Anda sudah ada tempahan pada tarikh ini',
    'Kamu sudah punya pesanan di tanggal ini',
  ],
  'This address is too far from the car': [
    'Alamat ini terlalu jauh dari kereta',
    'Alamat ini terlalu jauh dari mobil',
  ],
  'This car is not available on these dates': [
    'Kereta ini tidak tersedia pada tarikh ini',
    'Mobil ini tidak tersedia di tanggal ini',
  ],
  'This booking cannot be cancelled any more': [
    'Tempahan ini tidak boleh dibatalkan lagi',
    'Pesanan ini sudah tidak bisa dibatalkan',
  ],
  'A booking cannot be cancelled in the last 3 hours before it starts': [
    'Tempahan tidak boleh dibatalkan dalam 3 jam terakhir sebelum ia bermula',
    'Pesanan tidak bisa dibatalkan dalam 3 jam terakhir sebelum dimulai',
  ],
  'This trip has not ended yet': ['Perjalanan ini belum tamat', 'Perjalanan ini belum selesai'],
  'Rental fee': ['Bayaran sewa', 'Biaya sewa'],
  'Special price': ['Harga istimewa', 'Harga spesial'],
  '12-hour': ['12 jam', '12 jam'],
  Weekly: ['Mingguan', 'Mingguan'],
  Monthly: ['Bulanan', 'Bulanan'],
  'Basic protection': ['Perlindungan asas', 'Perlindungan dasar'],
  'Extra protection': ['Perlindungan tambahan', 'Perlindungan ekstra'],

  // chauffeur
  'Our drivers do not serve this trip': [
    'Pemandu kami tidak melayani perjalanan ini',
    'Sopir kami tidak melayani perjalanan ini',
  ],
  'You have a driver for this car at that time already': [
    'Anda sudah ada pemandu untuk kereta ini pada masa itu',
    'Kamu sudah punya sopir untuk mobil ini pada waktu itu',
  ],

  // checkout
  'You cannot book your own car': [
    'Anda tidak boleh menempah kereta sendiri',
    'Kamu tidak bisa memesan mobilmu sendiri',
  ],
  'This pick-up time has passed. Please choose new dates.': [
    'Masa ambil kereta ini sudah berlalu. Sila pilih tarikh baharu.',
    'Waktu ambil mobil ini sudah lewat. Silakan pilih tanggal baru.',
  ],
  'This car does not come with this service': [
    'Kereta ini tidak menawarkan perkhidmatan ini',
    'Mobil ini tidak menyediakan layanan ini',
  ],
  'This promo cannot be used for this trip': [
    'Promo ini tidak boleh digunakan untuk perjalanan ini',
    'Promo ini tidak bisa dipakai untuk perjalanan ini',
  ],
  'There is no such promo code': ['Kod promo ini tidak wujud', 'Kode promo ini tidak ada'],
  'You have redeemed this promo code already': [
    'Anda sudah menebus kod promo ini',
    'Kode promo ini sudah kamu tukarkan',
  ],
  'This promo is for a first booking': [
    'Promo ini untuk tempahan pertama',
    'Promo ini untuk pesanan pertama',
  ],
  'This protection does not exist': ['Perlindungan ini tidak wujud', 'Perlindungan ini tidak ada'],
  Driver: ['Pemandu', 'Sopir'],
  'Car delivery': ['Penghantaran kereta', 'Antar mobil'],
  'Car pick-up': ['Pengambilan kereta', 'Jemput mobil'],
  'For the whole trip': ['Untuk keseluruhan perjalanan', 'Untuk seluruh perjalanan'],

  // host
  'This request no longer stands': ['Permintaan ini sudah tidak aktif', 'Permintaan ini sudah tidak berlaku'],
  'This request was answered already': [
    'Permintaan ini sudah dijawab',
    'Permintaan ini sudah dijawab sebelumnya',
  ],
  'This car has a tracker already': ['Kereta ini sudah mempunyai penjejak', 'Mobil ini sudah punya pelacak'],
  'Another guest has the car on these dates': [
    'Penyewa lain menggunakan kereta ini pada tarikh tersebut',
    'Penyewa lain memakai mobil ini di tanggal tersebut',
  ],
  'Another guest is paying for these dates. Please try again later': [
    'Penyewa lain sedang membuat pembayaran untuk tarikh ini. Sila cuba lagi nanti',
    'Penyewa lain sedang membayar untuk tanggal ini. Silakan coba lagi nanti',
  ],
  'This car has bookings': ['Kereta ini mempunyai tempahan', 'Mobil ini masih punya pesanan'],
  'There are bookings on these dates': [
    'Terdapat tempahan pada tarikh ini',
    'Ada pesanan di tanggal-tanggal ini',
  ],
  'This number plate is listed already': [
    'Nombor plat ini sudah disenaraikan',
    'Nomor polisi ini sudah terdaftar',
  ],
  'An account number has digits only': [
    'Nombor akaun hanya mengandungi digit',
    'Nomor rekening hanya berisi angka',
  ],

  // inspection
  'This inspection is not due': ['Pemeriksaan ini belum boleh dibuat', 'Inspeksi ini belum bisa dilakukan'],
  'The mileage must be between 0 and 999,999 km': [
    'Perbatuan mesti antara 0 hingga 999,999 km',
    'Jarak tempuh harus antara 0 dan 999.999 km',
  ],
  'This is too much for one inspection': [
    'Ini terlalu banyak untuk satu pemeriksaan',
    'Ini terlalu banyak untuk satu inspeksi',
  ],
  'This inspection was answered already': [
    'Pemeriksaan ini sudah dijawab',
    'Inspeksi ini sudah dijawab sebelumnya',
  ],

  // insurance
  'This policy is not active yet': ['Polisi ini belum aktif', 'Polis ini belum aktif'],
  'This policy has ended': ['Polisi ini telah tamat', 'Polis ini sudah berakhir'],
  'This benefit can not be claimed in the app': [
    'Manfaat ini tidak boleh dituntut dalam aplikasi',
    'Manfaat ini tidak bisa diklaim di aplikasi',
  ],
  'There is not so much left of this benefit': [
    'Baki manfaat ini tidak mencukupi',
    'Sisa manfaat ini tidak cukup',
  ],

  // payment, wallet
  'This way to pay does not exist': ['Kaedah bayaran ini tidak wujud', 'Cara pembayaran ini tidak ada'],
  'Card declined': ['Kad ditolak', 'Kartu ditolak'],
  'The payment was not made in time': ['Masa pembayaran sudah tamat', 'Waktu pembayaran sudah habis'],
  'The primary payment method stays': [
    'Kaedah bayaran utama tidak boleh dibuang',
    'Metode pembayaran utama tidak bisa dihapus',
  ],
  'This amount cannot be topped up': [
    'Jumlah ini tidak boleh ditambah ke dompet',
    'Jumlah ini tidak bisa ditambahkan ke dompet',
  ],
  'Your wallet balance is too low': ['Baki dompet anda tidak mencukupi', 'Saldo dompetmu tidak cukup'],

  // insurance
  'This identity number is not valid': ['Nombor pengenalan ini tidak sah', 'Nomor identitas ini tidak valid'],
  'This car is insured for the coming year already': [
    'Kereta ini sudah diinsuranskan untuk tahun hadapan',
    'Mobil ini sudah diasuransikan untuk tahun depan',
  ],
  'This quotation was paid already': ['Sebut harga ini sudah dibayar', 'Penawaran ini sudah dibayar'],
  'This quotation has expired': ['Sebut harga ini sudah tamat tempoh', 'Penawaran ini sudah kedaluwarsa'],
  'The insurer has not priced this quotation yet': [
    'Syarikat insurans belum menetapkan harga untuk sebut harga ini',
    'Perusahaan asuransi belum menentukan harga penawaran ini',
  ],

  // place
  'Thank you! We will tell you as soon as there are cars near you.': [
    'Terima kasih! Kami akan memberitahu anda sebaik sahaja ada kereta berhampiran anda.',
    'Terima kasih! Kami kabari begitu ada mobil di dekatmu.',
  ],

  // signup
  'Sign in again': ['Sila log masuk semula', 'Silakan masuk lagi'],
  'The sign-in is not valid any more': ['Log masuk ini tidak sah lagi', 'Sesi masuk ini sudah tidak berlaku'],
  'The email address or password is incorrect': [
    'Alamat e-mel atau kata laluan tidak betul',
    'Alamat email atau kata sandi salah',
  ],
  'The passwords differ': ['Kata laluan tidak sepadan', 'Kata sandi tidak sama'],
  'This link has expired or was already used': [
    'Pautan ini telah tamat tempoh atau sudah digunakan',
    'Tautan ini sudah kedaluwarsa atau pernah dipakai',
  ],
  'No account yet': ['Belum ada akaun', 'Belum ada akun'],
  'This email is already registered': ['E-mel ini sudah berdaftar', 'Email ini sudah terdaftar'],
  'This phone number is already registered': [
    'Nombor telefon ini sudah berdaftar',
    'Nomor HP ini sudah terdaftar',
  ],
  'There is no such referral code. Please check it on the first page.': [
    'Kod rujukan ini tidak wujud. Sila semak kod itu di halaman pertama.',
    'Kode referal ini tidak ada. Silakan periksa kodenya di halaman pertama.',
  ],
  'The code is incorrect': ['Kod tidak betul', 'Kode salah'],
  'The code has expired': ['Kod telah tamat tempoh', 'Kode sudah kedaluwarsa'],
  'The code belongs to another phone number': [
    'Kod ini untuk nombor telefon lain',
    'Kode ini untuk nomor HP lain',
  ],

  // uploads, verification
  'The photo is missing': ['Gambar tidak disertakan', 'Fotonya belum ada'],
  'The file is empty': ['Fail ini kosong', 'File ini kosong'],
  'This file is not a picture': ['Fail ini bukan gambar', 'File ini bukan gambar'],
  'No file came': ['Tiada fail diterima', 'Tidak ada file yang diterima'],
  'The file has no name or type': ['Fail tiada nama atau jenis', 'File tanpa nama atau jenis'],
  'A photo was not found: please take it again': [
    'Ada gambar yang tidak dijumpai: sila ambil semula',
    'Ada foto yang tidak ditemukan: silakan ambil lagi',
  ],
  'Unknown document': ['Dokumen tidak dikenali', 'Dokumen tidak dikenal'],

  // What `found` says, by kind of record
  'Address not found': ['Alamat tidak dijumpai', 'Alamat tidak ditemukan'],
  'Area not found': ['Kawasan ini belum dilayani', 'Daerah ini belum dilayani'],
  'Benefit not found': ['Manfaat tidak dijumpai', 'Manfaat tidak ditemukan'],
  'Booking not found': ['Tempahan tidak dijumpai', 'Pesanan tidak ditemukan'],
  'Brand not found': ['Jenama tidak dijumpai', 'Merek tidak ditemukan'],
  'Campaign not found': ['Kempen tidak dijumpai', 'Promo tidak ditemukan'],
  'Car not found': ['Kereta tidak dijumpai', 'Mobil tidak ditemukan'],
  'Collection not found': ['Koleksi tidak dijumpai', 'Koleksi tidak ditemukan'],
  'Deal not found': ['Tawaran tidak dijumpai', 'Penawaran tidak ditemukan'],
  'File not found': ['Fail tidak dijumpai', 'File tidak ditemukan'],
  'Inspection not found': ['Pemeriksaan tidak dijumpai', 'Inspeksi tidak ditemukan'],
  'Member not found': ['Ahli tidak dijumpai', 'Anggota tidak ditemukan'],
  'Notification not found': ['Pemberitahuan tidak dijumpai', 'Notifikasi tidak ditemukan'],
  'Page not found': ['Halaman tidak dijumpai', 'Halaman tidak ditemukan'],
  'Payment method not found': ['Kaedah bayaran tidak dijumpai', 'Metode pembayaran tidak ditemukan'],
  'Payment not found': ['Pembayaran tidak dijumpai', 'Pembayaran tidak ditemukan'],
  'Picture not found': ['Gambar tidak dijumpai', 'Gambar tidak ditemukan'],
  'Place not found': ['Tempat tidak dijumpai', 'Tempat tidak ditemukan'],
  'Policy not found': ['Polisi tidak dijumpai', 'Polis tidak ditemukan'],
  'Price not found': ['Harga tidak dijumpai', 'Harga tidak ditemukan'],
  'Quotation not found': ['Sebut harga tidak dijumpai', 'Penawaran tidak ditemukan'],
  'Range not found': ['Tempoh ini tidak dijumpai', 'Rentang ini tidak ditemukan'],
  'Setting not found': ['Tetapan tidak dijumpai', 'Pengaturan tidak ditemukan'],
  'Transaction not found': ['Transaksi tidak dijumpai', 'Transaksi tidak ditemukan'],
  'Survey not found': ['Tinjauan tidak dijumpai', 'Survei tidak ditemukan'],
  'User not found': ['Pengguna tidak dijumpai', 'Pengguna tidak ditemukan'],
} satisfies Record<string, readonly [ms: string, id: string]>;

export type Message = keyof typeof wordings;

/** "Car" is one, because there is a message "Car not found". */
export type Kind = Message extends infer Text
  ? Text extends `${infer Name} not found`
    ? Name
    : never
  : never;

/** `languages` is the request's "accept-language": "ms", or "id-ID,id;q=0.9". Only the first one counts. */
export function say(message: Message, languages = ''): string {
  const [malay, indonesian] = wordings[message];
  const texts: Record<string, string> = { ms: malay, id: indonesian };
  return texts[languages.slice(0, 2)] ?? message;
}
