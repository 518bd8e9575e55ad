/**
 * Holds the fixed payment texts, found by the way of paying, then by a bank or wallet code, and
 * each lookup ends in a list to show in order. Banks have two entries, for the mobile app and then
 * the website; cards have one under `all`, and each wallet has one. `as const satisfies` checks
 * every entry against this shape and still keeps the exact keys in the type. The lists are built
 * once, when the module loads, so a lookup gives the same array each time, and
 * `PaymentInstructionsModal` relies on that to remember what has been scrolled.
 */
export interface PaymentInstruction {
  /**
   * Shown as the heading and used as the React key, so two entries of one list can't share a
   * title. The first title of a list also names the window for screen readers. It is the finished
   * text, not a translation key.
   */
  title: string;
  /** Numbered steps, one a line. */
  content: string;
}

/**
 * The closing step that most lists share. It carries no number, as its place differs: it is step 8
 * for `BNI`, 9 for `OTHERS`, 7 for `OVO` and 6 for `DANA`. The lists for `BCA` and for cards end
 * without it. It has to stand above `PAYMENT_INSTRUCTIONS`, whose templates read it while the
 * module loads. The button's name is typed out here, so it doesn't follow a change in the
 * translations. Line breaks and leading spaces in those templates are part of the text, which is
 * why their steps start at the margin.
 */
const CHECK_STATUS = 'Kembali ke aplikasi KORVI, lalu ketuk "CEK STATUS PEMBAYARAN".';

/** How to pay from Indonesia. In Indonesian for everybody, as the banks and wallets there name their menus. */
export const PAYMENT_INSTRUCTIONS = {
  /** The keys are `BankLogo`s. */
  internet_banking: {
    BNI: [
      {
        title: 'Mobile Banking BNI',
        content: `1. Buka aplikasi BNI Mobile Banking, lalu masuk dengan User ID dan MPIN.
2. Pilih menu "Transfer".
3. Pilih "Virtual Account Billing", lalu pilih rekening debet.
4. Pilih "Input Baru" dan masukkan nomor Virtual Account dari pesanan KORVI.
5. Ketuk "Lanjut". Nama dan jumlah tagihan KORVI akan muncul.
6. Pastikan semuanya sudah sesuai, lalu masukkan Password Transaksi.
7. Ketuk "Lanjut" dan simpan bukti pembayaran.
8. ${CHECK_STATUS}`,
      },
      {
        title: 'Internet Banking BNI',
        content: `1. Buka https://ibank.bni.co.id, lalu masuk dengan User ID dan Password.
2. Pilih menu "Transfer".
3. Pilih "Virtual Account Billing".
4. Masukkan nomor Virtual Account dari pesanan KORVI.
5. Pilih rekening debet, lalu klik "Lanjut".
6. Periksa nama dan jumlah tagihan KORVI di halaman konfirmasi.
7. Masukkan kode dari BNI e-Secure atau m-Secure, lalu klik "Proses".
8. ${CHECK_STATUS}`,
      },
    ],
    BCA: [
      {
        title: 'Mobile Banking BCA',
        content: `1. Buka aplikasi BCA mobile dan pilih "m-BCA".
2. Masukkan kode akses m-BCA.
3. Pilih "m-Transfer", lalu "BCA Virtual Account".
4. Masukkan nomor Virtual Account dari pesanan KORVI, lalu ketuk "OK".
5. Ketuk "Send" di kanan atas.
6. Pastikan nama dan jumlah tagihan KORVI sudah sesuai, lalu ketuk "OK".
7. Masukkan PIN m-BCA. Bukti pembayaran akan tersimpan di "Inbox".`,
      },
      {
        title: 'Internet Banking BCA',
        content: `1. Masuk ke KlikBCA Individual dengan User ID dan PIN Internet Banking.
2. Pilih menu "Transfer Dana".
3. Pilih "Transfer ke BCA Virtual Account".
4. Masukkan nomor Virtual Account dari pesanan KORVI, lalu klik "Lanjutkan".
5. Pastikan nama dan jumlah tagihan KORVI sudah sesuai, lalu klik "Lanjutkan".
6. Masukkan angka di layar ke KeyBCA, lalu ketik respons KeyBCA Appli 1.
7. Klik "Kirim" dan simpan bukti pembayaran.`,
      },
    ],
    OTHERS: [
      {
        title: 'Mobile Banking Bank Lain',
        content: `1. Buka aplikasi mobile banking dari bankmu, lalu masuk.
2. Pilih menu "Transfer", lalu "Transfer Antarbank" atau "Ke Bank Lain".
3. Pilih layanan "Online" atau "Real Time". Jangan memakai SKN, RTGS, atau BI-FAST.
4. Pilih "Bank Sahabat Sampoerna" (kode 523) sebagai bank tujuan.
5. Masukkan nomor rekening dari pesanan KORVI sebagai rekening tujuan.
6. Masukkan jumlah yang sama persis dengan total pembayaran.
7. Pastikan nama penerima dan jumlahnya sudah sesuai.
8. Masukkan PIN atau kata sandi transaksi, lalu simpan bukti transfer.
9. ${CHECK_STATUS}`,
      },
      {
        title: 'Internet Banking Bank Lain',
        content: `1. Buka situs internet banking dari bankmu, lalu masuk.
2. Pilih menu "Transfer", lalu "Transfer Antarbank" atau "Ke Bank Lain".
3. Pilih layanan "Online" atau "Real Time". Jangan memakai SKN, RTGS, atau BI-FAST.
4. Pilih "Bank Sahabat Sampoerna" (kode 523) sebagai bank tujuan.
5. Masukkan nomor rekening dari pesanan KORVI sebagai rekening tujuan.
6. Masukkan jumlah yang sama persis dengan total pembayaran, lalu lanjutkan.
7. Pastikan nama penerima dan jumlahnya sudah sesuai.
8. Masukkan kode dari token atau SMS bankmu, lalu kirim.
9. ${CHECK_STATUS}`,
      },
    ],
    MANDIRI: [
      {
        title: 'Mobile Banking Mandiri',
        content: `1. Buka aplikasi Livin' by Mandiri, lalu masuk.
2. Pilih menu "Bayar", lalu "Buat Pembayaran Baru".
3. Pilih "Multipayment".
4. Pilih "Xendit 88908" sebagai penyedia jasa.
5. Masukkan nomor Virtual Account dari pesanan KORVI, lalu ketuk "Lanjutkan".
6. Pastikan nama dan jumlah tagihan KORVI sudah sesuai, lalu pilih rekening sumber.
7. Ketuk "Lanjut Bayar" dan masukkan PIN.
8. Simpan bukti pembayaran.
9. ${CHECK_STATUS}`,
      },
      {
        title: 'Internet Banking Mandiri',
        content: `1. Buka https://ibank.bankmandiri.co.id, lalu masuk dengan User ID dan PIN.
2. Pilih menu "Pembayaran", lalu "Multipayment".
3. Pilih rekening sumber.
4. Pilih "Xendit 88908" sebagai penyedia jasa.
5. Masukkan nomor Virtual Account dari pesanan KORVI, lalu klik "Lanjutkan".
6. Centang tagihan KORVI dan pastikan jumlahnya sudah sesuai, lalu klik "Lanjutkan".
7. Masukkan kode dari Token Mandiri, lalu klik "Kirim".
8. ${CHECK_STATUS}`,
      },
    ],
    PERMATA: [
      {
        title: 'Mobile Banking Permata',
        content: `1. Buka aplikasi PermataMobile X, lalu masuk.
2. Pilih menu "Bayar Tagihan".
3. Pilih "Virtual Account".
4. Masukkan nomor Virtual Account dari pesanan KORVI.
5. Pilih rekening sumber, lalu ketuk "Lanjut".
6. Pastikan nama dan jumlah tagihan KORVI sudah sesuai.
7. Masukkan kode respons SMS atau Mobile PIN, lalu simpan bukti pembayaran.
8. ${CHECK_STATUS}`,
      },
      {
        title: 'Internet Banking Permata',
        content: `1. Buka https://www.permatanet.com, lalu masuk dengan User ID dan Password.
2. Pilih menu "Pembayaran", lalu "Pembayaran Tagihan".
3. Pilih "Virtual Account" dan rekening sumber.
4. Masukkan nomor Virtual Account dari pesanan KORVI, lalu klik "Lanjut".
5. Pastikan nama dan jumlah tagihan KORVI sudah sesuai.
6. Masukkan kode token yang dikirim lewat SMS, lalu klik "Lanjut".
7. Simpan bukti pembayaran.
8. ${CHECK_STATUS}`,
      },
    ],
    BRI: [
      {
        title: 'Mobile Banking BRI',
        content: `1. Buka aplikasi BRImo, lalu masuk dengan Username dan Password.
2. Pilih menu "BRIVA".
3. Ketuk "Pembayaran Baru".
4. Masukkan nomor Virtual Account (BRIVA) dari pesanan KORVI, lalu ketuk "Lanjutkan".
5. Pastikan nama dan jumlah tagihan KORVI sudah sesuai, lalu pilih sumber dana.
6. Ketuk "Bayar" dan masukkan PIN BRImo.
7. Simpan bukti pembayaran.
8. ${CHECK_STATUS}`,
      },
      {
        title: 'Internet Banking BRI',
        content: `1. Buka https://ib.bri.co.id, lalu masuk dengan User ID dan Password.
2. Pilih menu "Pembayaran", lalu "BRIVA".
3. Pilih rekening sumber.
4. Masukkan nomor Virtual Account (BRIVA) dari pesanan KORVI, lalu klik "Kirim".
5. Pastikan nama dan jumlah tagihan KORVI sudah sesuai.
6. Masukkan Password dan mToken yang dikirim lewat SMS, lalu klik "Kirim".
7. Simpan bukti pembayaran.
8. ${CHECK_STATUS}`,
      },
    ],
  },
  credit_card: {
    all: [
      {
        title: 'Kartu Kredit',
        content: `1. Pilih "Kartu kredit/debit" di layar pembayaran KORVI.
2. Ketuk "Tambah kartu kredit/debit", lalu masukkan nomor kartu, masa berlaku, dan kode CVV.
Kode CVV adalah 3 angka di belakang kartu. Di kartu American Express, 4 angka di bagian depan.
3. Masukkan kode OTP yang dikirim bank ke nomor HP-mu.
4. Jadikan kartu itu kartu utama, lalu kembali ke layar pembayaran.
5. Pastikan total pembayaran sudah sesuai, lalu ketuk "BAYAR".
6. Tetap di layar pembayaran sampai KORVI selesai mengecek status pembayaranmu.`,
      },
    ],
  },
  /** The keys are the payment provider's codes. */
  e_wallet: {
    DANA: [
      {
        title: 'DANA',
        content: `1. Pilih "DANA", lalu ketuk "BAYAR". Halaman pembayaran DANA akan terbuka.
2. Masukkan nomor HP yang terdaftar di DANA.
3. Masukkan PIN DANA, lalu kode OTP yang dikirim lewat SMS.
4. Pastikan saldo DANA cukup dan jumlah tagihan KORVI sudah sesuai.
5. Ketuk "Bayar" dan tunggu sampai pembayaran berhasil.
6. ${CHECK_STATUS}`,
      },
    ],
    LINKAJA: [
      {
        title: 'LinkAja',
        content: `1. Pilih "LinkAja", lalu ketuk "BAYAR".
2. Masukkan nomor HP yang terdaftar di LinkAja, lalu ketuk "BAYAR SEKARANG".
3. Di halaman pembayaran LinkAja, pastikan jumlah tagihan KORVI sudah sesuai.
4. Masukkan PIN LinkAja.
5. Masukkan kode OTP yang dikirim lewat SMS, lalu tunggu sampai pembayaran berhasil.
6. ${CHECK_STATUS}`,
      },
    ],
    OVO: [
      {
        title: 'OVO',
        content: `1. Pastikan aplikasi OVO sudah terpasang dan kamu sudah masuk.
2. Pilih "OVO", lalu ketuk "BAYAR".
3. Masukkan nomor HP yang terdaftar di OVO, lalu ketuk "BAYAR SEKARANG".
4. Buka aplikasi OVO dan ketuk notifikasi pembayaran KORVI.
5. Pilih "OVO Cash" dan pastikan jumlahnya sudah sesuai, lalu ketuk "Bayar".
6. Masukkan PIN OVO.
7. ${CHECK_STATUS}`,
      },
    ],
    SHOPEEPAY: [
      {
        title: 'ShopeePay',
        content: `1. Pastikan aplikasi Shopee sudah terpasang dan ShopeePay sudah aktif.
2. Pilih "Shopee", lalu ketuk "BAYAR". Aplikasi Shopee akan terbuka.
3. Pastikan saldo ShopeePay cukup dan jumlah tagihan KORVI sudah sesuai.
4. Ketuk "Bayar Sekarang".
5. Masukkan PIN ShopeePay dan tunggu sampai pembayaran berhasil.
6. ${CHECK_STATUS}`,
      },
    ],
    GOPAY: [
      {
        title: 'GoPay',
        content: `1. Pastikan aplikasi GOJEK sudah terpasang dan kamu sudah masuk.
2. Pilih "GoPay", lalu ketuk "BAYAR". Aplikasi GOJEK akan terbuka.
3. Pastikan saldo GoPay cukup dan jumlah tagihan KORVI sudah sesuai.
4. Ketuk "Bayar".
5. Masukkan PIN GoPay dan tunggu sampai pembayaran berhasil.
6. ${CHECK_STATUS}`,
      },
    ],
  },
} as const satisfies Record<string, Record<string, readonly PaymentInstruction[]>>;
