/*
 * Draws one required document as a card. Without a document it shows an example with instructions
 * and a button to add a photo; with one it shows a small picture, the status and an edit button. A
 * photo that waits on the device adds a notice in both cases. The card keeps no state and reports
 * each press to the caller with the type of its document.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import type { Photo } from 'App/services/photos';
import { Tappable } from 'App/ui/buttons/Tappable';
import { FormButton } from 'App/ui/forms/FormButton';
import { ShadowCard } from 'App/ui/lists/ShadowCard';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import type { Picture } from 'App/ui/theme/images/picture';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { WaitingPhoto } from './DocumentNotices';
import type { KycDocumentEntry, KycDocumentType, KycStatus } from './types';

interface KycRequirementCardProps {
  data?: KycDocumentEntry;
  /**
   * Handed back in the callbacks, which is how one set of handlers can serve all the cards.
   */
  unique: KycDocumentType;
  illustration: Picture;
  title: TextKey;
  instructions: readonly TextKey[];
  /**
   * Reached only from an empty card. A document that was handed in goes through showActionSheet
   * instead.
   */
  openImagePicker: (type: KycDocumentType) => void;
  showActionSheet: (type: KycDocumentType) => void;
  /** A new photo that has not arrived yet. */
  unsent?: Photo;
  sendAgain: (type: KycDocumentType) => void;
}

export function KycRequirementCard(props: KycRequirementCardProps) {
  const { data, unique, unsent, sendAgain } = props;
  // An entry with status incomplete counts as no document, even if it holds a picture. When this
  // is false data is surely set, and passing it again after the spread gives HandedIn the type
  // without undefined.
  const isEmpty = !data || data.status === 'incomplete';
  return (
    <ShadowCard style={styles.margin}>
      <View style={styles.card}>
        {isEmpty ? <Instructions {...props} /> : <HandedIn {...props} data={data} />}
        {unsent && <WaitingPhoto photo={unsent.uri} onSend={() => sendAgain(unique)} />}
        {isEmpty && (
          <FormButton
            type="secondary"
            title="ADD A PHOTO"
            onPress={() => props.openImagePicker(unique)}
            style={styles.button}
          />
        )}
      </View>
    </ShadowCard>
  );
}

/**
 * The instruction itself is the key of its line, so a text must not occur twice in one list.
 */
function Instructions({ illustration, title, instructions }: KycRequirementCardProps) {
  return (
    <View style={styles.row}>
      <PictureView picture={illustration} width={100} height={70} />
      <View style={styles.texts}>
        <AppText tKey={title} bold dark />
        {instructions.map((instruction) => (
          <View key={instruction} style={styles.instruction}>
            <AppText caption>{'•'}</AppText>
            <AppText tKey={instruction} caption shrink />
          </View>
        ))}
      </View>
    </View>
  );
}

const RED = '#FF0000';

/**
 * Incomplete has no entry because such a card never gets as far as HandedIn. A status that is not
 * listed shows just the title, without a status line.
 */
const STATES: Partial<Record<KycStatus, { text: TextKey; color: string }>> = {
  approved: { text: 'kyc_status_approved', color: Colors.green },
  pending: { text: 'kyc_status_pending', color: RED },
  rejected: { text: 'kyc_status_rejected', color: RED },
};

/**
 * The thumbnail is left out when the entry has no picture address, and the illustration is given
 * as its fallback. The reason of a rejection is shown as it came, not through a translation key,
 * and only when it is not empty.
 */
function HandedIn(props: KycRequirementCardProps & { data: KycDocumentEntry }) {
  const { data, unique, illustration, title, showActionSheet } = props;
  const t = useT();
  const state = STATES[data.status];
  return (
    <View style={styles.row}>
      {data.data ? (
        <PictureView
          picture={data.data}
          size={34}
          fit="cover"
          fallback={illustration}
          style={styles.thumbnail}
        />
      ) : null}
      <View style={styles.texts}>
        <AppText tKey={title} bold dark />
        {state && <AppText tKey={state.text} color={state.color} />}
        {data.status === 'rejected' && data.comment ? <AppText color={RED}>{data.comment}</AppText> : null}
      </View>
      <Tappable
        reach={30}
        accessibilityLabel={`${t('edit_label')}: ${t(title)}`}
        onPress={() => showActionSheet(unique)}
      >
        <PictureView picture={Images.edit} />
      </Tappable>
    </View>
  );
}

const styles = StyleSheet.create({
  margin: { marginBottom: Metrics.section },
  card: { gap: Metrics.section, padding: Metrics.section },
  row: { flexDirection: 'row', alignItems: 'center', gap: Metrics.section },
  texts: { flex: 1, gap: Metrics.quarterSection },
  instruction: { flexDirection: 'row', gap: Metrics.halfSection },
  thumbnail: { borderRadius: Metrics.quarterSection },
  button: { height: 44 },
});
