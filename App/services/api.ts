/*
 * Gathers the operations of all service areas into one flat object that the app calls. The groups
 * share one set of clients, so a header that is set here goes out with later requests of every
 * group that uses that client. The sign-in token comes from the session: the one in use is set
 * first, and a listener passes on later changes. The shared object is built as soon as this module
 * is loaded.
 */
import {
  createClients,
  setAttributionId,
  setBearer,
  setCountry,
  setLanguage,
  sharedHeaders,
} from './clients';
import { lastCountry } from './lastCountry';
import { accountOperations } from './operations/account';
import { carDetailsOperations } from './operations/carDetails';
import { chauffeurOperations } from './operations/chauffeur';
import { checkoutOperations } from './operations/checkout';
import { guestOperations } from './operations/guest';
import { homeOperations } from './operations/home';
import { hostOperations } from './operations/host';
import { inspectionOperations } from './operations/inspection';
import { insuranceOperations } from './operations/insurance';
import { listingCreationOperations } from './operations/listingCreation';
import { paymentsOperations } from './operations/payments';
import { placeOperations } from './operations/place';
import { rentalsOperations } from './operations/rentals';
import { searchOperations } from './operations/search';
import { signupOperations } from './operations/signup';
import { uploadsOperations } from './operations/uploads';
import { verificationOperations } from './operations/verification';
import { walletOperations } from './operations/wallet';
import type { CountryCode } from './records';
import { onToken, tokenInUse } from './session';
import { TokenService } from './token';

/**
 * Each call makes separate clients with headers of their own and registers one more token
 * listener.
 */
export function create() {
  const clients = createClients();
  setBearer(clients, tokenInUse());
  onToken((token) => setBearer(clients, token));
  // Comes after the listener is registered, so that a token change set off by this call still
  // reaches the clients. The result is not used here.
  TokenService.currentToken();

  let country: CountryCode | undefined;
  const setCountryCode = (code: CountryCode) => {
    country = code;
    setCountry(clients, code);
  };
  lastCountry().then((last) => {
    // A country set while the storage was being read wins: after setCountryCode('MY'), a stored
    // "ID" that arrives late is dropped.
    if (last && !country) setCountryCode(last);
  });

  return {
    // Sets only the Authorization header. Pass the bare token, since "Bearer " is put in front of
    // it.
    setHeader: (token: string) => setBearer(clients, token),
    setCountryCode,
    /** The country that requests are sent for now. */
    countryCode: () => country ?? sharedHeaders['X-Country-Code'],
    setLanguage: (locale: string) => setLanguage(clients, locale),
    setAppsflyerID: (id: string) => setAttributionId(clients, id),
    ...accountOperations(clients),
    ...carDetailsOperations(clients),
    ...chauffeurOperations(clients),
    ...checkoutOperations(clients),
    ...guestOperations(clients),
    ...homeOperations(clients),
    ...hostOperations(clients),
    ...inspectionOperations(clients),
    ...insuranceOperations(clients),
    ...listingCreationOperations(clients),
    ...paymentsOperations(clients),
    ...placeOperations(clients),
    ...rentalsOperations(clients),
    ...searchOperations(clients),
    ...signupOperations(clients),
    ...uploadsOperations(clients),
    ...verificationOperations(clients),
    ...walletOperations(clients),
  };
}

export type Api = ReturnType<typeof create>;

export const api: Api = create();
