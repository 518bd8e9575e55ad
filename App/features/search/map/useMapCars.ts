import { useT } from 'App/base/translations/Translator';
import { goBack } from 'App/navigation/openRoute';
import { useLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import type { ActiveSearch } from 'App/services/records';
import { tellNextScreen } from 'App/ui/windows/flashMessage';
import { useEffect } from 'react';
import { mapQuery } from './resultsMap';

/** Loads all cars of the search. If that fails, says so and goes back to the list. */
export function useMapCars(search: ActiveSearch) {
  const t = useT();
  const { data, isFailed, refusal } = useLoaded(() => api.getMapListing(mapQuery(search)));
  const isMissing = isFailed || refusal !== null;
  useEffect(() => {
    if (!isMissing) return;
    tellNextScreen(t('map_cars_failure'), 'danger');
    goBack();
  }, [isMissing]);
  return data?.data;
}
