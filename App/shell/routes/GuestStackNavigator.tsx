import { fetchCatalogueEarly } from 'App/features/guest/useGuestCatalogue';
import { initAppsFlyer } from 'App/services/analytics';
import { useAppDispatch } from 'App/state';
import registration from 'App/state/registration';
import { useEffect } from 'react';
import { followGuestLinks } from './guestLinks';
import { guestRoutes } from './guestRoutes';
import { RouteStack } from './RouteStack';

// Not in the first tab's own file: that one runs only when the tab is drawn, and the cars would come later.
fetchCatalogueEarly();

/** All that is open to visitors. */
export function GuestStackNavigator() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const stop = followGuestLinks((form) => dispatch(registration.registrationSet(form)));
    // After the line above: the service tells of an install only once, right after its start.
    void initAppsFlyer();
    return stop;
  }, [dispatch]);
  return <RouteStack routes={guestRoutes} initialRoute="GuestTab" />;
}

export default GuestStackNavigator;
