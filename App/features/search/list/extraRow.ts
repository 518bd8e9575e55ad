import type { Collection } from 'App/services/records';
import type { UserSliceState } from 'App/state/user';

export interface ExtraRowsOf {
  /** The list shows a collection's cars: nothing stands between them. */
  collection?: boolean;
  collectionData?: readonly Collection[] | null;
  /** How many filters are at work. */
  filterCount?: number;
  startDate?: string | null;
  user?: Pick<UserSliceState, 'info'>;
}

/** What stands above the car at this place, counted from 0. */
export function extraRow(place: number, list: ExtraRowsOf): 'collections' | 'shareCar' | null {
  if (list.collection) return null;
  const isOpenSearch = list.filterCount === 0 && !list.startDate;
  if (place === 3 && isOpenSearch && list.collectionData?.length) return 'collections';
  if (place === 6 && list.user?.info?.kycStatus === 'approved') return 'shareCar';
  return null;
}
