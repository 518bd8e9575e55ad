import type { Region } from 'App/platform/map/types';
import type { ActiveSearch, CountryCode, Listing, Position } from 'App/services/records';

/** How many degrees the map shows when it opens. */
export const FIRST_VIEW = 0.5;
/** How many degrees it shows around members who press the button for their own position. */
export const CLOSE_VIEW = 0.005;

export const regionAt = ({ lat, lng }: Position, delta: number): Region => ({
  latitude: lat,
  longitude: lng,
  latitudeDelta: delta,
  longitudeDelta: delta,
});

const JAKARTA = { lat: -6.2, lng: 106.821916 };
const KUALA_LUMPUR = { lat: 3.139, lng: 101.6869 };

export const firstRegion = (country: CountryCode | undefined, searched?: Position): Region =>
  regionAt(searched ?? (country === 'ID' ? JAKARTA : KUALA_LUMPUR), FIRST_VIEW);

/** Without a page number the service answers with all cars at once. */
export const mapQuery = ({ page, ...search }: ActiveSearch): ActiveSearch => search;

/** The price of a day, for a car's marker. */
export const markerAmount = ({ pricing: { slashedPrice, basePrice } }: Listing) =>
  String(slashedPrice || (basePrice ?? ''));

/** How many of the cars before each one stand at the very same point: its marker is drawn above theirs. */
export function countBelow(cars: readonly Listing[]): number[] {
  const counts = new Map<string, number>();
  return cars.map(({ location: { latitude, longitude } }) => {
    const point = `${latitude} ${longitude}`;
    const below = counts.get(point) ?? 0;
    counts.set(point, below + 1);
    return below;
  });
}

/** Whether a car's marker looks selected: also for the other cars at the same point. */
export const isActive = ({ location: pin }: Listing, active: Listing | null) =>
  active !== null && pin.latitude === active.location.latitude && pin.longitude === active.location.longitude;
