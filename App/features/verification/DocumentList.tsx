import { useT } from 'App/base/translations/Translator';
import type { CountryCode } from 'App/services/records';
import { AppText } from 'App/ui/AppText';
import { PictureView } from 'App/ui/Picture';
import { Colors } from 'App/ui/theme/Colors';
import { type ImageKey, Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import type { KycData, KycDocumentEntry, KycStatus } from './types';

const LABELS: Record<CountryCode, Record<keyof KycData, string>> = {
  MY: {
    selfieData: 'kyc_selfie_with_ic_passport',
    identityData: 'kyc_ic_passport',
    licenseData: 'kyc_license_permit',
  },
  ID: {
    selfieData: 'kyc_selfie_with_ktp',
    identityData: 'kyc_ktp_passport',
    licenseData: 'kyc_sim_driving_permit',
  },
};

/** The wanted documents, what became of those handed in, and what to know before. */
export function DocumentList({ kycData, country }: { kycData: KycData; country: CountryCode }) {
  const { selfieData, identityData, licenseData } = LABELS[country];
  return (
    <>
      <Document label={selfieData} entry={kycData.selfieData} />
      <Document label={identityData} entry={kycData.identityData} />
      <Document label={licenseData} entry={kycData.licenseData} />
      <View style={styles.notes}>
        <Note text="kyc_photos_scanned_doc" />
        <Note text="kyc_all_documents_are_for_korvi_app" />
      </View>
    </>
  );
}

const STATES: Record<KycStatus, { icon: ImageKey; text?: string }> = {
  approved: { icon: 'tickCircle', text: 'kyc_status_approved' },
  rejected: { icon: 'crossCircle', text: 'kyc_status_rejected' },
  pending: { icon: 'hintGray', text: 'kyc_status_pending' },
  incomplete: { icon: 'hintGray' },
};

function Document({ label, entry }: { label: string; entry: KycDocumentEntry | null }) {
  const { icon, text } = STATES[entry?.status ?? 'incomplete'] ?? STATES.incomplete;
  const t = useT();
  return (
    <View style={styles.document}>
      <PictureView picture={Images[icon]} label={text && t(text)} />
      <View style={styles.texts}>
        <AppText tKey={label} dark />
        {entry?.status === 'rejected' && entry.comment ? (
          <AppText tKey="kyc_reason_rejected" value={{ value: entry.comment }} error />
        ) : null}
      </View>
    </View>
  );
}

function Note({ text }: { text: string }) {
  return (
    <View style={styles.note}>
      <AppText caption>{'•'}</AppText>
      <AppText tKey={text} caption shrink />
    </View>
  );
}

const styles = StyleSheet.create({
  document: { flexDirection: 'row', alignItems: 'center', gap: Metrics.halfSection },
  texts: { flex: 1, gap: Metrics.quarterSection },
  notes: {
    gap: Metrics.quarterSection,
    padding: Metrics.section,
    borderRadius: Metrics.borderRadius,
    backgroundColor: Colors.lightGreyLight,
  },
  note: { flexDirection: 'row', gap: Metrics.halfSection },
});
