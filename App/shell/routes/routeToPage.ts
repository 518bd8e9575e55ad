import type { LinkData } from 'App/platform/push/types';
import { openRoute } from 'App/shell/navigation/openRoute';

type Page = readonly [route: string, extra?: Readonly<Record<string, string>>];

const pages = new Map<string | undefined, Page>([
  ['home', ['ExploreScreen']],
  ['insurance', ['InsuranceHomeScreen']],
  ['kyc', ['KycScreen']],
  ['profile', ['AccountScreen']],
  ['rent', ['RentScreen']],
  ['cars', ['OverviewScreen']],
  ['listing', ['CarDetailsScreen', { origin: 'deeplink' }]],
  ['referral', ['ReferScreen']],
  ['collection', ['CollectionScreen']],
  ['payments', ['PaymentScreen']],
  ['bookmarks', ['BookmarkScreen']],
  ['promo', ['PromoTabScreen', { type: 'deeplink' }]],
  ['banner', ['BannerDetailsScreen', { type: 'deeplink' }]],
  ['help', ['HelpScreen']],
  ['wheel_mate', ['WheelMateHomeScreen']],
]);

const ELSEWHERE: Page = ['HomeScreen'];

/** Opens the member's page that a push or a link names. */
export function routeToPage(link: LinkData): void {
  const [route, extra] = pages.get(link.page) ?? ELSEWHERE;
  openRoute(route, { route: link, ...extra });
}

/** For links from outside the link service: "https://host/page/id/type". */
export function routePathLink(address: string): void {
  const [path = ''] = address.split(/[?#]/);
  const [page, id, type] = path.split('/').slice(3);
  routeToPage({ ...(page && { page }), ...(id && { id }), ...(type && { type }) });
}
