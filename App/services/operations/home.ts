/*
 * Reads what the app shows at its start, through `core`: settings, home feed, pending actions and
 * single banners.
 */
import { type Clients, path } from '../clients';
import { AppSettings, BannerPage, HomeFeed, type Id, PendingActions, type Position } from '../records';

export const homeOperations = ({ core }: Clients) => ({
  getSettings: () => core.get(AppSettings, 'app-settings'),
  // Null is turned into undefined, so no query is passed.
  home: (position?: Position | null) => core.get(HomeFeed, 'home', position ?? undefined),
  pendingActions: () => core.get(PendingActions, 'pending-actions'),
  getBanner: (id: Id) => core.get(BannerPage, path`banners/${id}`),
});
