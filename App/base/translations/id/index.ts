import type { en } from 'App/base/translations/en';
import type { Indonesian } from 'App/base/translations/wording';
import { account } from './account';
import { carDetails } from './carDetails';
import { carParts } from './carParts';
import { chauffeur } from './chauffeur';
import { checkout } from './checkout';
import { common } from './common';
import { controls } from './controls';
import { guest } from './guest';
import { home } from './home';
import { hostCars } from './hostCars';
import { hostRequests } from './hostRequests';
import { inspection } from './inspection';
import { insurance } from './insurance';
import { kyc } from './kyc';
import { listing } from './listing';
import { login } from './login';
import { payments } from './payments';
import { protection } from './protection';
import { reasons } from './reasons';
import { rent } from './rent';
import { search } from './search';
import { signup } from './signup';
import { statusTags } from './statusTags';

export const id = {
  ...account,
  ...carDetails,
  ...carParts,
  ...chauffeur,
  ...checkout,
  ...common,
  ...controls,
  ...guest,
  ...home,
  ...hostCars,
  ...hostRequests,
  ...inspection,
  ...insurance,
  ...kyc,
  ...listing,
  ...login,
  ...payments,
  ...protection,
  ...reasons,
  ...rent,
  ...search,
  ...signup,
  ...statusTags,
} satisfies Indonesian<typeof en>;
