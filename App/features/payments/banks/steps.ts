/*
 * Turns the steps of a bank transfer into sentences that the guest can read. A step is a key with
 * an optional value, such as the name of the bank's app. `useStepTexts` looks up the key in the
 * wording for the current locale, then works the value into the sentence. Texts come back in the
 * order of the steps.
 */
import { useTransModule } from 'App/base/translations/TransModule';

/** The steps of a transfer. They stand here and not among the app's texts so that they load only with the banks. */
const WORDING = {
  signIn: { en: 'Sign in to %{value}', id: 'Masuk ke %{value}', ms: 'Log masuk ke %{value}' },
  menu: { en: 'Choose %{value}', id: 'Pilih %{value}', ms: 'Pilih %{value}' },
  biller: {
    en: 'Pick KORVI from the list of billers',
    id: 'Pilih KORVI dari daftar penyedia jasa',
    ms: 'Pilih KORVI daripada senarai pengebil',
  },
  source: {
    en: 'Choose the account to pay from',
    id: 'Pilih rekening sumber dana',
    ms: 'Pilih akaun untuk membayar',
  },
  number: {
    en: 'Enter the virtual account number',
    id: 'Masukkan nomor virtual account',
    ms: 'Masukkan nombor akaun maya',
  },
  amount: {
    en: 'Enter the exact amount to pay',
    id: 'Masukkan jumlah pembayaran yang tepat',
    ms: 'Masukkan jumlah bayaran yang tepat',
  },
  confirm: {
    en: 'Check the details and confirm',
    id: 'Periksa detailnya, lalu konfirmasi',
    ms: 'Semak butirannya, kemudian sahkan',
  },
  follow: {
    en: 'Follow the further instructions of the bank to complete the payment',
    id: 'Ikuti petunjuk selanjutnya dari bank untuk menyelesaikan pembayaran',
    ms: 'Ikut arahan seterusnya daripada bank untuk melengkapkan bayaran',
  },
} as const;

/** What the guest does, and with what: ['menu', 'TRANSFER > KORVI']. */
export type Step = readonly [what: keyof typeof WORDING, value?: string];

/**
 * Tests only the `signIn` entry for all of them, so every entry of `WORDING` needs the same
 * languages. A longer code such as 'en-US' doesn't match and falls back to English.
 */
const isLanguage = (locale: string): locale is 'en' | 'id' | 'ms' => locale in WORDING.signIn;

export function useStepTexts(steps: readonly Step[] = []): string[] {
  const { locale } = useTransModule().localeState;
  const language = isLanguage(locale) ? locale : 'en';
  return steps.map(([what, value]) => {
    const text = WORDING[what][language];
    // A step whose wording holds the placeholder must bring a value, or the guest sees the
    // placeholder itself.
    if (!value) return text;
    // ['signIn', 'BCA mobile'] gives 'Sign in to BCA mobile', while ['number', '8214 xxxx'], whose
    // wording has no placeholder, gives 'Enter the virtual account number (8214 xxxx)'.
    return text.includes('%{value}') ? text.replace('%{value}', value) : `${text} (${value})`;
  });
}
