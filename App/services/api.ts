import {
  createClients,
  setAttributionId,
  setBearer,
  setCountry,
  setLanguage,
  sharedHeaders,
} from './clients';
import { lastCountry } from './lastCountry';
import { bookingOperations } from './operations/bookings';
import { chauffeurOperations } from './operations/chauffeur';
import { exploreOperations } from './operations/explore';
import { hostListingOperations } from './operations/hostListings';
import { inspectionOperations } from './operations/inspections';
import { insuranceOperations } from './operations/insurance';
import { kycOperations } from './operations/kyc';
import { memberOperations } from './operations/member';
import { paymentOperations } from './operations/payments';
import { placeOperations } from './operations/places';
import { reservationOperations } from './operations/reservations';
import { signInOperations } from './operations/signIn';
import { uploadOperations } from './operations/uploads';
import type { CountryCode } from './records';
import { onToken, tokenInUse } from './session';
import { TokenService } from './token';

export function create() {
  const clients = createClients();
  setBearer(clients, tokenInUse());
  onToken((token) => setBearer(clients, token));
  TokenService.currentToken();

  let country: CountryCode | undefined;
  const setCountryCode = (code: CountryCode) => {
    country = code;
    setCountry(clients, code);
  };
  lastCountry().then((last) => {
    if (last && !country) setCountryCode(last);
  });

  return {
    setHeader: (token: string) => setBearer(clients, token),
    setCountryCode,
    /** The country that requests are sent for now. */
    countryCode: () => country ?? sharedHeaders['X-Country-Code'],
    setLanguage: (locale: string) => setLanguage(clients, locale),
    setAppsflyerID: (id: string) => setAttributionId(clients, id),
    ...signInOperations(clients),
    ...memberOperations(clients),
    ...kycOperations(clients),
    ...placeOperations(clients),
    ...exploreOperations(clients),
    ...hostListingOperations(clients),
    ...bookingOperations(clients),
    ...inspectionOperations(clients),
    ...reservationOperations(clients),
    ...paymentOperations(clients),
    ...insuranceOperations(clients),
    ...chauffeurOperations(clients),
    ...uploadOperations(clients),
  };
}

export type Api = ReturnType<typeof create>;

export const api: Api = create();
