import { t } from 'App/base/translations/Translator';
import type { ContactActions } from 'App/domain/person/ContactWays';
import { openAddress, whatsappAddress } from 'App/platform/address';
import type { User } from 'App/services/records';
import { showFlashMessage } from 'App/ui/windows/flashMessage';

/** Calls, messages and maps are other programs' business; a device may lack the one it takes. */
export const openOutside = (address: string) =>
  void openAddress(address).catch(() => showFlashMessage(t('no_app_for_this'), 'danger'));

/** Of what a person has typed as their number, nothing else may get into an address. */
const plainNumber = (typed: string) => typed.replace(/(?!^\+)\D/g, '');

/** Ways to the other party of a booking; none without a number. */
export function contactOf(
  person?: Pick<User, 'phoneCountryCode' | 'phoneNumber'>,
): ContactActions | undefined {
  if (!person?.phoneNumber) return undefined;
  const number = plainNumber(`${person.phoneCountryCode ?? ''}${person.phoneNumber}`);
  return {
    onCall: () => openOutside(`tel:${number}`),
    onSms: () => openOutside(`sms:${number}`),
    onWhatsapp: () => openOutside(whatsappAddress(number)),
  };
}
