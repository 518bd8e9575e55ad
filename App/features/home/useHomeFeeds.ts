import { useCountry } from 'App/context/country';
import { useKeepFresh } from 'App/requests/useKeepFresh';
import { useLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import { useAppSelector } from 'App/state';
import { useEffect, useState } from 'react';
import { keepFeeds, type LastFeeds, readLastFeeds } from './lastFeeds';
import { usePositionSoon } from './usePositionSoon';

/** Both feeds of home, loaded anew at each visit; until then, and where that fails, the last ones stay. */
export function useHomeFeeds() {
  const { code } = useCountry();
  // Requests name a country before the search for it has ended. What they bring belongs to that one.
  const country = code ?? api.countryCode();
  const member = useAppSelector(({ user }) => user.info?.uuid);
  const [last, setLast] = useState<LastFeeds | null>(null);
  const positionSoon = usePositionSoon(() => home.load());
  const home = useLoaded(async () => api.home(await positionSoon()), country);
  const pending = useLoaded(() => api.pendingActions(), country);

  const reload = () => {
    home.load();
    pending.load();
  };
  useKeepFresh(() => Promise.all([home.refresh(), pending.refresh()]), { evenCovered: true });

  useEffect(() => {
    readLastFeeds().then(setLast);
  }, []);
  useEffect(() => {
    if (!member || !home.data) return;
    keepFeeds({ member, country, home: home.data, pending: pending.data ?? undefined });
  }, [member, home.data, pending.data]);

  const known = last?.member === member && last?.country === country ? last : null;
  return {
    country,
    feed: home.data ?? known?.home ?? null,
    pending: pending.data ?? known?.pending ?? null,
    isFailed: home.isFailed,
    reload,
  };
}
