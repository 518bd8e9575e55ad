import { account } from './account';
import { carDetails } from './carDetails';
import { carParts } from './carParts';
import { chauffeur } from './chauffeur';
import { checkout } from './checkout';
import { home } from './home';
import { host } from './host';
import { inspection } from './inspection';
import { insurance } from './insurance';
import { insuranceSurvey } from './insuranceSurvey';
import { listingCreation } from './listingCreation';
import { login } from './login';
import { payments } from './payments';
import { policy } from './policy';
import { protection } from './protection';
import { reasons } from './reasons';
import { rentals } from './rentals';
import { search } from './search';
import { signup } from './signup';
import { statusTags } from './statusTags';
import { verification } from './verification';
import { wallet } from './wallet';

/** Comes when the visitors' first page is drawn, and before any other screen. */
export const more = {
  ...account,
  ...carDetails,
  ...carParts,
  ...chauffeur,
  ...checkout,
  ...home,
  ...host,
  ...inspection,
  ...insurance,
  ...insuranceSurvey,
  ...listingCreation,
  ...login,
  ...payments,
  ...policy,
  ...protection,
  ...reasons,
  ...rentals,
  ...search,
  ...signup,
  ...statusTags,
  ...verification,
  ...wallet,
};
