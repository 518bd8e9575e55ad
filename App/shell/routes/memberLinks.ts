import { t } from 'App/base/translations/Translator';
import { showAlert } from 'App/platform/alert';
import { onAttributionLink } from 'App/platform/attribution';
import { onLink } from 'App/platform/links';
import type { LinkEvent } from 'App/platform/links/types';
import { onPushInForeground, onPushOpened } from 'App/platform/push';
import type { PushNotification } from 'App/platform/push/types';
import { tellNextScreen } from 'App/ui/windows/flashMessage';
import { campaignLink, linkData } from './linkData';
import { routePathLink, routeToPage } from './routeToPage';

/** The push that tells the result of a verification. It names no page: the search shows the result. */
const RESULT_PUSH = 'ml-type-b';

function openPush({ additionalData }: PushNotification): void {
  if (!additionalData) return;
  const link = linkData(additionalData);
  routeToPage(link.type === RESULT_PUSH ? { page: 'home', ...link } : link);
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
  if (foreignLink !== undefined) {
    if (foreignLink.includes('page')) routePathLink(foreignLink);
    return;
  }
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
