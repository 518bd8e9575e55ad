import { settings } from 'App/base/settings';
import { t } from 'App/base/translations/Translator';
import { openAddress } from 'App/platform/address';
import { showFlashMessage } from 'App/ui/windows/flashMessage';

export const supportAddress = (country: string | undefined) =>
  country === 'ID' ? settings.SUPPORT_ID_EMAIL : settings.SUPPORT_MY_EMAIL;

/** Opens a new mail to the support of that country. */
export async function writeToSupport(country: string | undefined): Promise<void> {
  const address = supportAddress(country);
  try {
    await openAddress(`mailto:${address}`);
  } catch {
    showFlashMessage(t('no_mail_app', { value: address }), 'warning');
  }
}
