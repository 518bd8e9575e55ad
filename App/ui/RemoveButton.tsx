import { useT } from 'App/base/translations/Translator';
import { showAlert } from 'App/platform/alert';
import { FormButton } from './FormButton';

/** For a photo or document in view. It asks first: what a photo shows may be gone. */
export function RemoveButton({ onRemove }: { onRemove: () => void }) {
  const t = useT();
  const ask = () =>
    showAlert(t('remove_question'), undefined, [
      { text: t('Cancel'), style: 'cancel' },
      { text: t('Remove'), style: 'destructive', onPress: onRemove },
    ]);
  return <FormButton type="inset" title="REMOVE" onPress={ask} />;
}
