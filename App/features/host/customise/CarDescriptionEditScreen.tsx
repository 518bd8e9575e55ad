import { useT } from 'App/base/translations/Translator';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { onAppPhase } from 'App/platform/appState';
import { draftNames, forgetSentDraft, useDraft } from 'App/requests/drafts';
import { FormTextInput } from 'App/ui/forms/FormTextInput';
import { scale } from 'App/ui/theme/scale';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { OwnListingParams } from '../params';
import { useChangeListing, useOwnListing } from '../useOwnListing';
import { EditPage } from './EditPage';

/**
 * The host's own words about the car, saved on every way out of the page and of the app. Until they are, they stay on the
 * device: whoever comes back after a failure finds them again.
 */
function useDescription(uuid: string) {
  const navigation = useNavigation();
  const saved = useOwnListing(uuid)?.description ?? '';
  const changeListing = useChangeListing(uuid, 'updated_successfully');
  const { name, draft, write } = useDraft(draftNames.description(uuid));
  const isChanged = draft.choice === CHANGED;
  const save = async () => {
    if (!isChanged) return;
    const outcome = await changeListing({ description: draft.words });
    // The host may have come back and typed on meanwhile.
    if (outcome.kind === 'done') await forgetSentDraft(name, draft);
  };
  const latestSave = useRef(save);
  latestSave.current = save;
  useEffect(() => navigation.addListener('beforeRemove', () => void latestSave.current()), [navigation]);
  // From the background the system may close the app without another word.
  useEffect(() => onAppPhase((phase) => void (phase === 'background' && latestSave.current())), []);
  return {
    text: isChanged ? draft.words : saved,
    write: (words: string) => write({ words, choice: CHANGED }),
  };
}

/** Marks the draft, as an empty text is a change, too. */
const CHANGED = 'changed';

export default function CarDescriptionEditScreen({ route: { params } }: ScreenProps<OwnListingParams>) {
  const t = useT();
  const { text, write } = useDescription(params.uuid);
  return (
    <EditPage title="description_title" subtitle="help_guest_know_car">
      <FormTextInput
        placeholder={t('car_description_placeholder')}
        value={text}
        onChangeText={write}
        autoCapitalize="sentences"
        textAlignVertical="top"
        multiline
        maxLength={3000}
        inputStyles={styles.text}
      />
    </EditPage>
  );
}

const styles = StyleSheet.create({ text: { height: scale(200) } });
