import { account } from './account';
import { carParts } from './carParts';
import { chauffeur } from './chauffeur';
import { checkout } from './checkout';
import { host } from './host';
import { inspection } from './inspection';
import { insurance } from './insurance';
import { listingCreation } from './listingCreation';
import { payments } from './payments';
import { reasons } from './reasons';
import { rentals } from './rentals';
import { signup } from './signup';
import { verification } from './verification';
import { wallet } from './wallet';

/** Comes when the first page is drawn, and before any other screen. */
export const more = {
  ...account,
  ...carParts,
  ...chauffeur,
  ...checkout,
  ...host,
  ...inspection,
  ...insurance,
  ...listingCreation,
  ...payments,
  ...reasons,
  ...rentals,
  ...signup,
  ...verification,
  ...wallet,
};
