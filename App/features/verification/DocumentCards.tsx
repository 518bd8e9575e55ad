/*
 * Lists the required documents as cards and runs what the member does with them: reading tips,
 * taking a photo, viewing and removing. The documents and the actions on them come from the caller
 * as the result of useDocuments, while this component holds only which tips and which picture are
 * open. A card without a document opens the tips, whose camera button leads on to openCamera. A
 * card with one opens the action sheet, from which the stored picture can be opened.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { chooseAction } from 'App/platform/alert';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { type ImageKey, Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OutdatedNotice, SendingText } from './DocumentNotices';
import { DocumentPicture } from './DocumentPicture';
import { IcPassportTipsModal, LicenseTipsModal, SelfieTipsModal } from './DocumentTips';
import { KycRequirementCard } from './KycRequirementCard';
import type { KycDocumentType } from './types';
import type { useDocuments } from './useDocuments';

/**
 * The order matters: showActionSheet drops the first entry by position and takes the last one as
 * cancel and the one before it as destructive.
 */
const CHOICES = ['View', 'Remove', 'Cancel'] as const;

export function DocumentCards(documents: ReturnType<typeof useDocuments>) {
  const { attachements, unsent, sendPhoto } = documents;
  const t = useT();
  const [tips, showTips] = useState<KycDocumentType | null>(null);
  const [imageView, setImageView] = useState<string | null>(null);

  // Photographs, stores and then sends one document. The tips close only once there is a photo, so
  // a failed camera leaves them open for another try. Sending waits for keepDocument and is
  // skipped when that gives a falsy result.
  const openCamera = async (type: KycDocumentType) => {
    const photo = await documents
      .photograph(type, { front: type === 'selfie-ic-passport' })
      .catch(() => showFlashMessage(t('kyc_no_camera'), 'danger'));
    if (!photo) return;
    showTips(null);
    if (await documents.keepDocument(type, photo)) await sendPhoto(type);
  };

  const showActionSheet = async (type: KycDocumentType) => {
    const uri = attachements[type]?.data;
    // View is offered only with a stored picture. With one the sheet has View, Remove, Cancel, so
    // cancelIndex is 2 and destructiveIndex 1. Without one it has Remove, Cancel, with 1 and 0.
    const choices = uri ? CHOICES : CHOICES.slice(1);
    const cancelIndex = choices.length - 1;
    const options = { cancelIndex, destructiveIndex: cancelIndex - 1 };
    // The sheet shows translated texts but answers with an index, so the choice is looked up in
    // the untranslated list and the comparisons below work in any language.
    const chosen =
      choices[
        await chooseAction(
          choices.map((choice) => t(choice)),
          options,
        )
      ];
    if (chosen === 'View' && uri) setImageView(uri);
    if (chosen === 'Remove') documents.remove(type);
  };

  // Since tips holds a single type, at most one of the tips windows is visible at a time.
  const tipsOf = (type: KycDocumentType) => ({
    modalVisible: tips === type,
    toggleModal: () => showTips(null),
    openCamera: () => void openCamera(type),
  });
  return (
    <View style={styles.area}>
      {documents.isSending || documents.isLoading ? (
        <View style={styles.wait}>
          <LoadingIndicator type="small" style={styles.spinner} />
          {documents.isSending && <SendingText />}
        </View>
      ) : (
        <>
          {documents.isOutdated && (
            <View style={styles.notice}>
              <OutdatedNotice onRetry={documents.reload} />
            </View>
          )}
          {REQUIREMENTS.map(({ type, icon, ...texts }) => (
            <KycRequirementCard
              key={type}
              {...texts}
              data={attachements[type]}
              unique={type}
              illustration={Images[icon]}
              openImagePicker={showTips}
              showActionSheet={showActionSheet}
              unsent={unsent[type]}
              sendAgain={sendPhoto}
            />
          ))}
        </>
      )}
      <SelfieTipsModal {...tipsOf('selfie-ic-passport')} />
      <IcPassportTipsModal {...tipsOf('ic-passport')} />
      <LicenseTipsModal {...tipsOf('driver-license')} />
      <DocumentPicture uri={imageView} onClose={() => setImageView(null)} />
    </View>
  );
}

/**
 * The list below passes what is left after type and icon straight to the card, so title and
 * instructions must keep the names of the card's props.
 */
interface KycRequirement {
  type: KycDocumentType;
  icon: ImageKey;
  title: TextKey;
  instructions: readonly TextKey[];
}

const CLEAR_AND_COMPLETE = [
  'Ensure the document is clearly visible & complete.',
  'Ensure the document is valid.',
] as const;

/** What the documents' page asks for, in this order. */
const REQUIREMENTS: readonly KycRequirement[] = [
  {
    type: 'selfie-ic-passport',
    icon: 'selfie',
    title: 'Selfie Time with IC/Passport',
    instructions: ['Ensure your face and the document is clearly visible.', 'Ensure the document is valid.'],
  },
  { type: 'ic-passport', icon: 'icMykad', title: 'IC/Passport', instructions: CLEAR_AND_COMPLETE },
  {
    type: 'driver-license',
    icon: 'diversLicense',
    title: 'Driver License',
    instructions: CLEAR_AND_COMPLETE,
  },
];

const styles = StyleSheet.create({
  area: { flexGrow: 1 },
  wait: { flexGrow: 1, justifyContent: 'center', gap: Metrics.halfSection },
  spinner: { flex: 0 },
  notice: { marginBottom: Metrics.section },
});
