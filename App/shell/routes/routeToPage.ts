import { t } from 'App/base/translations/Translator';
import { openRoute } from 'App/navigation/openRoute';
import { tellNextScreen } from 'App/ui/windows/flashMessage';
import type { LinkData } from './linkData';

type Open = (route: LinkData) => void;

/** Only visitors can set a new password: the link may belong to another account than the one that is signed in. */
function askToSignOut(): void {
  openRoute('AccountScreen');
  tellNextScreen(t('reset_link_sign_out'), 'warning');
}

const pages = new Map<string | undefined, Open>([
  // A search that is open keeps what the member has chosen.
  ['home', () => openRoute('ExploreScreen')],
  ['insurance', (route) => openRoute('InsuranceHomeScreen', { route })],
  ['kyc', (route) => openRoute('KycScreen', { route })],
  ['profile', (route) => openRoute('AccountScreen', { route })],
  ['rent', (route) => openRoute('RentScreen', { route })],
  ['cars', (route) => openRoute('OverviewScreen', { route })],
  ['listing', (route) => openRoute('CarDetailsScreen', { route, origin: 'deeplink' })],
  ['referral', (route) => openRoute('ReferScreen', { route })],
  ['collection', (route) => openRoute('CollectionScreen', { route })],
  ['payments', (route) => openRoute('PaymentScreen', { route })],
  ['bookmarks', (route) => openRoute('BookmarkScreen', { route })],
  ['password_reset', askToSignOut],
  ['promo', (route) => openRoute('PromoTabScreen', { route, type: 'deeplink' })],
  ['banner', (route) => openRoute('BannerDetailsScreen', { route, type: 'deeplink' })],
  ['help', (route) => openRoute('HelpScreen', { route })],
  ['wheel_mate', (route) => openRoute('WheelMateHomeScreen', { route })],
]);

/** Opens the member's page that a push or a link names. */
export function routeToPage(link: LinkData): void {
  const open = pages.get(link.page);
  if (open) open(link);
  else openRoute('HomeScreen', { route: link });
}

/** For links from outside the link service: "https://host/page/id/type". */
export function routePathLink(address: string): void {
  const [path = ''] = address.split(/[?#]/);
  const [page, id, type] = path.split('/').slice(3);
  routeToPage({ ...(page && { page }), ...(id && { id }), ...(type && { type }) });
}
