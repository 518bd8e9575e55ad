import { t } from 'App/base/translations/Translator';
import { showAlert } from 'App/platform/alert';
import { onAttributionLink } from 'App/platform/attribution';
import { onLink } from 'App/platform/links';
import type { LinkEvent } from 'App/platform/links/types';
import { onPushInForeground, onPushOpened } from 'App/platform/push';
import type { PushNotification } from 'App/platform/push/types';
import { linkData } from 'App/shell/linkData';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { campaignLink } from './campaignLink';
import { routePathLink, routeToPage } from './routeToPage';

/** Of a verification's result, which the search shows: it must not be left for that. */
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
  if (link.dodiPayment === 'failed') showFlashMessage(t('payment_failed'), 'danger');
  if (link.page) routeToPage(link);
}

function followCampaign(data: Record<string, unknown>): void {
  const link = campaignLink(data);
  if (link.page) routeToPage(link);
}

/** Opens what pushes and links name, until the answered function is called. */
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
