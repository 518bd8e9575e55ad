import { settings } from 'App/base/settings';
import { readAs } from 'App/base/shape';
import { t } from 'App/base/translations/Translator';
import { decipher } from 'App/platform/cipher';
import { logEvent } from 'App/services/analytics';
import { api } from 'App/services/api';
import { type VehicleLookupRequest, VehicleSearch } from 'App/services/records/insuranceVehicles';
import { type Outcome, outcomeOf } from 'App/services/refusal';

/** Rejects if the passphrase is wrong or the text holds no car. */
export async function decipherSearch(text: string, passphrase: string): Promise<VehicleSearch> {
  const search = readAs(VehicleSearch, JSON.parse(await decipher(text, passphrase)));
  if (!search.ok) throw new Error(`The lookup does not fit at ${search.where}`);
  return search.data;
}

export type LookupWish = Pick<
  VehicleLookupRequest,
  'vehicleLicenseId' | 'identityNumber' | 'postalCode' | 'isReconditioned'
>;

/** Refusals may quote the owner's identity number, which is nobody else's business. */
export const withoutIdentity = (message: string | undefined, identityNumber: string) =>
  message?.replaceAll(identityNumber, '');

/** People write "JQK 88" and "900101-14-5678"; the lookup knows neither spaces, dashes nor small letters. */
export const compact = (typed: string) => typed.replace(/[\s-]/g, '').toUpperCase();

export async function lookUpVehicle(wish: LookupWish): Promise<Outcome<VehicleSearch>> {
  const answer = await api.vehicleCheck({ ...wish, identityType: 'NRIC', utmSource: 'app' });
  if (!answer.ok) {
    const [first] = answer.data?.error ?? [];
    const message = withoutIdentity(first, wish.identityNumber);
    logEvent({ key: 'ZG_error_mismatched', data: { message, status: 'failled' } }, ['firebase']);
    return answer.status === 404 && first
      ? { kind: 'refused', refusal: { message: first } }
      : outcomeOf<never>(answer);
  }
  logEvent({ key: 'ZG_submit' }, ['leanplum', 'firebase', 'appsflyer']);
  const { data } = answer;
  if (!('data' in data && typeof data.data === 'string'))
    return { kind: 'done', data: data as VehicleSearch };
  try {
    return { kind: 'done', data: await decipherSearch(data.data, settings.HASH_KEY) };
  } catch {
    return { kind: 'failed', message: t('insurance_unreadable') };
  }
}
