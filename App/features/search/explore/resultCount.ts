import type { Values } from 'App/base/translations/catalogue';
import type { TextKey } from 'App/base/translations/en';

interface CountText {
  tKey: TextKey;
  value?: Values;
}

/** How many cars were found, above the first of them: for whoever looks around in a city, or for a search. */
export function resultCount(total: number | undefined, isInCity: boolean): CountText | null {
  if (!total) return null;
  if (total > 100 && total < 200) return { tKey: 'explore_all_car', value: { listingCount: '100+' } };
  if (isInCity) return { tKey: 'explore_car_in' };
  const count = total < 100 ? total : Math.floor(total / 100) * 100;
  return {
    tKey: count > 1 ? 'search_results_plural' : 'search_results',
    value: { resultCount: count > 100 ? `${count}+` : count },
  };
}
