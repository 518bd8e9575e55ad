import { useT } from 'App/base/translations/Translator';
import { showAlert } from 'App/platform/alert';
import { FormButton } from '../forms/FormButton';
import { Button } from './Button';

interface RemoveButtonProps {
  onRemove: () => void;
  /** It stands on a light page, not over the photo. */
  isOnPage?: boolean;
}

/** For a photo or document in view. It asks first: what a photo shows may be gone. */
export function RemoveButton({ onRemove, isOnPage }: RemoveButtonProps) {
  const t = useT();
  const ask = () =>
    showAlert(t('remove_question'), undefined, [
      { text: t('Cancel'), style: 'cancel' },
      { text: t('Remove'), style: 'destructive', onPress: onRemove },
    ]);
  if (isOnPage) return <Button small outline title="REMOVE" onPress={ask} />;
  return <FormButton type="inset" title="REMOVE" onPress={ask} />;
}
