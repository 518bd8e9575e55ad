/*
 * Gives a read-only summary of the documents: a row for each with an icon for its status, followed
 * by general notes. The rows are fixed, and each names the entry in the loaded data and the photo
 * on the device that belong to it. What the server says and what still waits on the device are
 * shown side by side, so a rejected document can also show that a new photo is being sent.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import type { Photo } from 'App/services/photos';
import type { CountryCode } from 'App/services/records';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { type ImageKey, Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import type { KycData, KycDocumentEntry, KycDocumentType, KycStatus } from './types';

/**
 * Ties together the two names of a document: type is the key among the unsent photos, entry the
 * key in the loaded data.
 */
interface Row {
  type: KycDocumentType;
  entry: keyof KycData;
  /**
   * The wording differs by country, so a new CountryCode needs a label in each row before this
   * compiles.
   */
  labels: Record<CountryCode, TextKey>;
}

const ROWS: readonly Row[] = [
  {
    type: 'selfie-ic-passport',
    entry: 'selfieData',
    labels: { MY: 'kyc_selfie_with_ic_passport', ID: 'kyc_selfie_with_ktp' },
  },
  {
    type: 'ic-passport',
    entry: 'identityData',
    labels: { MY: 'kyc_ic_passport', ID: 'kyc_ktp_passport' },
  },
  {
    type: 'driver-license',
    entry: 'licenseData',
    labels: { MY: 'kyc_license_permit', ID: 'kyc_sim_driving_permit' },
  },
];

interface DocumentListProps {
  kycData: KycData;
  /** New photos that have not arrived yet. */
  unsent: Partial<Record<KycDocumentType, Photo>>;
  country: CountryCode;
}

/** The documents that are asked for, the state of each, and notes on how to photograph them. */
export function DocumentList({ kycData, unsent, country }: DocumentListProps) {
  return (
    <>
      {ROWS.map(({ type, entry, labels }) => (
        <Document key={type} label={labels[country]} entry={kycData[entry]} unsent={unsent[type]} />
      ))}
      <View style={styles.notes}>
        <Note text="kyc_photos_scanned_doc" />
        <Note text="kyc_all_documents_are_for_korvi_app" />
      </View>
    </>
  );
}

/**
 * An entry without text gives its icon no label. That holds for incomplete, which shares its icon
 * with pending.
 */
const STATES: Record<KycStatus, { icon: ImageKey; text?: TextKey }> = {
  approved: { icon: 'tickCircle', text: 'kyc_status_approved' },
  rejected: { icon: 'crossCircle', text: 'kyc_status_rejected' },
  pending: { icon: 'hintGray', text: 'kyc_status_pending' },
  incomplete: { icon: 'hintGray' },
};

interface DocumentProps {
  label: TextKey;
  /**
   * Null when nothing is stored for this document, which is then shown as incomplete.
   */
  entry: KycDocumentEntry | null;
  unsent?: Photo;
}

/**
 * Status and unsent photo are independent lines. For example, a rejected entry with a comment and
 * a photo being sent shows the cross, the reason and kyc_sending_photo; once sending is false the
 * last line becomes kyc_photo_waits.
 */
function Document({ label, entry, unsent }: DocumentProps) {
  const status = entry?.status ?? 'incomplete';
  // The second fallback is for a status outside the table at run time: it gets the grey hint icon,
  // where destructuring undefined would throw.
  const { icon, text } = STATES[status] ?? STATES.incomplete;
  const t = useT();
  return (
    <View style={styles.document}>
      <PictureView picture={Images[icon]} label={text && t(text)} />
      <View style={styles.texts}>
        <AppText tKey={label} dark />
        {/* In text, as the icon is the same as for a missing document. */}
        {status === 'pending' && <AppText tKey="kyc_status_pending" caption />}
        {status === 'rejected' && entry?.comment ? (
          <AppText tKey="kyc_reason_rejected" value={{ value: entry.comment }} error />
        ) : null}
        {unsent && (
          <AppText tKey={unsent.sending ? 'kyc_sending_photo' : 'kyc_photo_waits'} caption primaryColor />
        )}
      </View>
    </View>
  );
}

function Note({ text }: { text: TextKey }) {
  return (
    <View style={styles.note}>
      <AppText caption>{'•'}</AppText>
      <AppText tKey={text} caption shrink />
    </View>
  );
}

const styles = StyleSheet.create({
  document: { flexDirection: 'row', gap: Metrics.halfSection },
  texts: { flex: 1, gap: Metrics.quarterSection },
  notes: {
    gap: Metrics.quarterSection,
    padding: Metrics.section,
    borderRadius: Metrics.borderRadius,
    backgroundColor: Colors.lightGreyLight,
  },
  note: { flexDirection: 'row', gap: Metrics.halfSection },
});
