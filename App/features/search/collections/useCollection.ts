import { useLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import { useAppSelector } from 'App/state';
import type { CollectionParams } from '../params';

/** The cars of a collection in the chosen city, else those near the member. */
export function useCollection({ id: chosen, city, route }: NonNullable<CollectionParams>) {
  const position = useAppSelector(({ location }) => location.location);
  const id = String((route ? route.id : chosen) ?? '');
  const place = city ? { city } : position && { lat: position.lat, lng: position.lng };
  const wish = id && `${id} ${city ?? ''}`;
  return { id, ...useLoaded(() => api.getCollectionDetails(id, place ?? undefined), wish || null) };
}
