import { fetchCatalogueEarly } from 'App/features/guest/useGuestCatalogue';
import { initAppsFlyer } from 'App/services/analytics';
import { useAppDispatch } from 'App/state';
import registration from 'App/state/registration';
import { useEffect } from 'react';
import { followGuestLinks } from './guestLinks';
import { guestRoutes } from './guestRoutes';
import { RouteStack } from './RouteStack';

// Modules run when they are first used: from the tab's own file it would be sent after the first page is drawn.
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
