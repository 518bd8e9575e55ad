import { onInstallConversion } from 'App/platform/attribution';
import { onLink } from 'App/platform/links';
import type { LinkEvent } from 'App/platform/links/types';
import type { RegistrationData } from 'App/state/registration';
import { campaignLink, linkData } from './linkData';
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

/** Opens the page of the advertisement that led to the install, at the first start only. */
function followCampaign(data: Record<string, unknown>): void {
  const isFirstLaunch = String(data.is_first_launch) === 'true';
  if (isFirstLaunch && data.af_status === 'Non-organic') routeGuestPage(campaignLink(data));
}

/** Opens the pages that links name, and puts their codes into the sign-up form, until the answered function is called. */
export function followGuestLinks(fillSignUp: FillSignUp): () => void {
  const removers = [onInstallConversion(followCampaign), onLink((event) => followLink(event, fillSignUp))];
  return () => {
    for (const remove of removers) remove();
  };
}
