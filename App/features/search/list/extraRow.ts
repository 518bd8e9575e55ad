import type { Collection } from 'App/services/records';
import type { UserSliceState } from 'App/state/user';

export interface ExtraRowsOf {
  /** True for the cars of a collection, which has no extra rows. */
  collection?: boolean;
  collectionData?: readonly Collection[] | null;
  /** How many filters the search uses. */
  filterCount?: number;
  startDate?: string | null;
  user?: Pick<UserSliceState, 'info'>;
}

/** The extra row above a car. `place` counts the cars from 0. */
export function extraRow(place: number, list: ExtraRowsOf): 'collections' | 'shareCar' | null {
  if (list.collection) return null;
  const isOpenSearch = list.filterCount === 0 && !list.startDate;
  if (place === 3 && isOpenSearch && list.collectionData?.length) return 'collections';
  if (place === 6 && list.user?.info?.kycStatus === 'approved') return 'shareCar';
  return null;
}
