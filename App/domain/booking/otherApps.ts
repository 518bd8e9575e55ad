import { t } from 'App/base/translations/Translator';
import type { ContactActions } from 'App/domain/person/ContactWays';
import { mapAddress, openAddress, whatsappAddress } from 'App/platform/address';
import type { Address, User } from 'App/services/records';
import { showFlashMessage } from 'App/ui/windows/flashMessage';

/** Opens an address in the app that it belongs to, or says that the device has none. */
const openOtherApp = (address: string) =>
  void openAddress(address).catch(() => showFlashMessage(t('no_app_for_this'), 'danger'));

/** Keeps only digits and a leading plus: people type their number, and the rest could change the address. */
const cleanNumber = (typed: string) => typed.replace(/(?!^\+)\D/g, '');

/** Ways to call or message the other party of a booking; undefined without a number. */
export function contactOf(
  person?: Pick<User, 'phoneCountryCode' | 'phoneNumber'>,
): ContactActions | undefined {
  if (!person?.phoneNumber) return undefined;
  const number = cleanNumber(`${person.phoneCountryCode ?? ''}${person.phoneNumber}`);
  return {
    onCall: () => openOtherApp(`tel:${number}`),
    onSms: () => openOtherApp(`sms:${number}`),
    onWhatsapp: () => openOtherApp(whatsappAddress(number)),
  };
}

/** Shows a place in the phone's maps app. */
export function openMap({ deliveryAddress }: { deliveryAddress?: Pick<Address, 'geo'> }): void {
  if (!deliveryAddress?.geo) return;
  const [longitude, latitude] = deliveryAddress.geo.coordinates;
  openOtherApp(mapAddress({ latitude, longitude }));
}
