import { account } from './account';
import { chauffeur } from './chauffeur';
import { checkout } from './checkout';
import { handOver } from './handOver';
import { hostCars } from './hostCars';
import { hostRequests } from './hostRequests';
import { inspection } from './inspection';
import { inspectionSteps } from './inspectionSteps';
import { insurance } from './insurance';
import { kyc } from './kyc';
import { listing } from './listing';
import { payments } from './payments';
import { protection } from './protection';
import { reasons } from './reasons';
import { rent } from './rent';
import { rentDetails } from './rentDetails';
import { signup } from './signup';
import { wallet } from './wallet';

/** Comes when the first page is drawn, and before any other screen. */
export const more = {
  ...account,
  ...chauffeur,
  ...checkout,
  ...handOver,
  ...hostCars,
  ...hostRequests,
  ...inspection,
  ...inspectionSteps,
  ...insurance,
  ...kyc,
  ...listing,
  ...payments,
  ...protection,
  ...reasons,
  ...rent,
  ...rentDetails,
  ...signup,
  ...wallet,
};
