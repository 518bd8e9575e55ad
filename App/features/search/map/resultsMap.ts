import type { Region } from 'App/platform/map/types';
import type { ActiveSearch, CountryCode, Listing, Position } from 'App/services/records';

/** How many degrees the map shows at first, and around a member who asks for the own position. */
export const FIRST_VIEW = 0.5;
export const CLOSE_VIEW = 0.005;

export const regionAt = ({ lat, lng }: Position, delta: number): Region => ({
  ...{ latitude: lat, longitude: lng, latitudeDelta: delta, longitudeDelta: delta },
});

const JAKARTA = { lat: -6.2, lng: 106.821916 };
const KUALA_LUMPUR = { lat: 3.139, lng: 101.6869 };

export const firstRegion = (country: CountryCode | undefined, searched?: Position): Region =>
  regionAt(searched ?? (country === 'ID' ? JAKARTA : KUALA_LUMPUR), FIRST_VIEW);

/** The map shows all cars at once. */
export const mapQuery = ({ page, ...search }: ActiveSearch): ActiveSearch => search;

/** What a day costs, as the bubbles say it. */
export const markerAmount = ({ pricing: { slashedPrice, basePrice } }: Listing) =>
  String(slashedPrice || (basePrice ?? ''));

/** Cars that stand on the very same point are marked together: one bubble covers the other. */
export const isActive = ({ location: pin }: Listing, active: Listing | null) =>
  active !== null && pin.latitude === active.location.latitude && pin.longitude === active.location.longitude;
