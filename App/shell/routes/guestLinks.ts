import { onInstallConversion } from 'App/platform/attribution';
import { onLink } from 'App/platform/links';
import type { LinkEvent } from 'App/platform/links/types';
import { linkData } from 'App/shell/linkData';
import type { RegistrationData } from 'App/state/registration';
import { campaignLink } from './campaignLink';
import { routeGuestPage } from './routeGuestPage';

type FillSignUp = (form: RegistrationData) => void;

function followLink({ error, params }: LinkEvent, fillSignUp: FillSignUp): void {
  if (error !== undefined) {
    console.log('A link could not be read:', error);
    return;
  }
  const link = linkData(params);
  const { page, referralCode, dealUUID, utm, utm_business } = link;
  if (page) routeGuestPage(link);
  if (referralCode) fillSignUp({ referralCode });
  if (dealUUID) fillSignUp({ dealUUID });
  if (utm_business || utm) fillSignUp({ utm: utm_business || utm });
}

/** A campaign's page opens once: at the first start after the install that it led to. */
function followCampaign(data: Record<string, unknown>): void {
  const isFirstLaunch = String(data.is_first_launch) === 'true';
  if (isFirstLaunch && data.af_status === 'Non-organic') routeGuestPage(campaignLink(data));
}

/** Opens what links name, and hands their codes to the sign-up form, until the answered function is called. */
export function followGuestLinks(fillSignUp: FillSignUp): () => void {
  const removers = [onInstallConversion(followCampaign), onLink((event) => followLink(event, fillSignUp))];
  return () => {
    for (const remove of removers) remove();
  };
}
