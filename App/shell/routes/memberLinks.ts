/*
 * Leads members from pushes, links and campaigns to the page these name. The data of each source
 * is first reduced to a flat record of texts, which routeToPage then acts on; foreign addresses go
 * to routePathLink instead. A push that arrives while the app is in view is offered in an alert
 * first and takes the same path once accepted.
 */
import { t } from 'App/base/translations/Translator';
import { newResult, RESULT_PUSH, verificationResult } from 'App/features/search/banners/verificationResult';
import { showAlert } from 'App/platform/alert';
import { onAttributionLink } from 'App/platform/attribution';
import { onLink } from 'App/platform/links';
import type { LinkEvent } from 'App/platform/links/types';
import { onPushInForeground, onPushOpened } from 'App/platform/push';
import type { PushNotification } from 'App/platform/push/types';
import { tellNextScreen } from 'App/ui/windows/flashMessage';
import { campaignLink, linkData } from './linkData';
import { routePathLink, routeToPage } from './routeToPage';

function openPush(notification: PushNotification): void {
  if (!notification.additionalData) return;
  const link = linkData(notification.additionalData);
  const isResult = link.type === RESULT_PUSH;
  // Set before the routing, so that the search can find the result as soon as it opens.
  if (isResult) newResult.set(verificationResult(notification));
  // The push with a result names no page: the search shows the result.
  routeToPage(isResult ? { page: 'home', ...link } : link);
}

function offerPush(notification: PushNotification): void {
  showAlert(notification.title ?? '', notification.body, [
    { text: t('Cancel'), style: 'cancel' },
    { text: 'OK', onPress: () => openPush(notification) },
  ]);
}

function followLink({ error, params }: LinkEvent): void {
  if (error !== undefined) {
    console.log('A link could not be read:', error);
    return;
  }
  const link = linkData(params);
  const foreignLink = link['+non_branch_link'];
  // A foreign address settles the matter: the link's own page is then ignored, even if the address
  // leads nowhere.
  if (foreignLink !== undefined) {
    if (foreignLink.includes('page')) routePathLink(foreignLink);
    return;
  }
  // Left before the routing, because the message belongs to the screen that opens next.
  if (link.dodiPayment === 'failed') tellNextScreen(t('payment_failed'), 'danger');
  if (link.page) routeToPage(link);
}

function followCampaign(data: Record<string, unknown>): void {
  const link = campaignLink(data);
  if (link.page) routeToPage(link);
}

/** Opens the pages that pushes and links name, until the answered function is called. */
export function followMemberLinks(): () => void {
  const removers = [
    onPushOpened(openPush),
    onPushInForeground(offerPush),
    onLink(followLink),
    onAttributionLink(followCampaign),
  ];
  return () => {
    for (const remove of removers) remove();
  };
}
