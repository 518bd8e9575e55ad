/*
 * Gets a quote in two calls that must run in this order: the first yields a searchId, and the
 * second uses it to add the chosen add-ons and further details. Whichever step ends the attempt,
 * the caller receives an Outcome.
 */
import { t } from 'App/base/translations/Translator';
import { logEvent } from 'App/services/analytics';
import { api } from 'App/services/api';
import type { InsuranceQuote } from 'App/services/records/insurance';
import { type Outcome, outcomeOf } from 'App/services/refusal';
import type { AdditionalInfoParams } from './params';
import { additionalDetails, quoteRequest, type WholeInfo } from './quoteRequest';
import { withoutIdentity } from './vehicleLookup';

const refused = (message: string): Outcome<never> => ({ kind: 'refused', refusal: { message } });
/** The member can try again with all that they have typed. */
const failed = (message?: string): Outcome<never> => ({
  kind: 'failed',
  message: message ?? t('insurance_try_later'),
});

/** Asks the insurer for a quote, and then adds the chosen add-ons to it. */
export async function askForQuote(
  draft: AdditionalInfoParams,
  info: WholeInfo,
): Promise<Outcome<InsuranceQuote>> {
  const { selectedAddons, selectedCoverage } = draft;
  const asked = await api.requestQuoteAllianz(quoteRequest(draft, info));
  if (!asked.ok) return outcomeOf<never>(asked);
  const { searchId } = asked.data.quote ?? {};
  // A request that went through can still lack a searchId, and then there is nothing to update.
  if (!searchId) return failed(asked.data.message);

  const CoverageType = selectedCoverage.type === 'api' ? 'CP' : 'TPFT';
  logEvent({ key: 'ZG_submit', data: { searchId, selectedAddons, CoverageType } }, ['firebase']);
  const changed = await api.updateQuote({
    searchId,
    additionalCover: selectedAddons,
    additionalDetails: additionalDetails(info),
  });
  // This 500 stands in the body, so it is tested before, and apart from, the success of the call
  // itself. The member is told to try later.
  if (changed.data?.statusCode === 500) return failed();
  if (!changed.ok) {
    // Only the first reason is used. The log gets it by way of withoutIdentity, while the member
    // sees it as it came. Without a reason, outcomeOf decides.
    const [reason] = changed.data?.error ?? [];
    const message = withoutIdentity(reason, draft.personalInfo.identityNumber);
    logEvent({ key: 'ZG_error_update_quotation', data: { message, status: 'failed' } }, ['firebase']);
    return reason ? refused(reason) : outcomeOf<never>(changed);
  }
  const quote = changed.data.quote ?? changed.data.car;
  return quote ? { kind: 'done', data: quote } : failed();
}
