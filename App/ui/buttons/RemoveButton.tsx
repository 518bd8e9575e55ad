import { useT } from 'App/base/translations/Translator';
import { showAlert } from 'App/platform/alert';
import { FormButton } from '../forms/FormButton';
import { Button } from './Button';

interface RemoveButtonProps {
  onRemove: () => void;
  /** For a button on a light page. Without it, the button is made to lie over a photo. */
  isOnPage?: boolean;
}

/** Removes a photo or document. Asks first, as people can't always take the same photo again. */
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
