import type { Listing } from './cars';

export interface UserPromo {
  id: string;
  code: string;
  name?: string;
  description?: string;
  expires?: string | null;
  applicable?: boolean;
  appName?: string;
}

export interface Collection {
  id: string | number;
  title: string;
  coverImage?: string | null;
  thumbnailImage?: string | null;
}

export interface Banner {
  id: string | number;
  url?: string;
  content?: string;
}

export interface HomeFeed {
  marketingBanners: Banner[];
  collections: Collection[];
  popularCars: Listing[];
  bookmarkCars: Listing[];
}

export interface PendingAction {
  userType: 'guest' | 'host';
  type: string;
  data?: unknown;
}

export interface PendingActions {
  latestAppVersion?: string;
  pendingActions: PendingAction[];
}

export interface Deal {
  uuid: string;
  name: string;
  description?: string;
  thumbnailImage?: string | null;
}

export interface PublicPromo {
  id: string | number;
  name: string;
  code: string;
  description?: string;
  expires?: string | null;
  appName?: string;
}
