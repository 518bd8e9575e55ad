/*
 * Opens an address in the device's maps, and does nothing when the address or its coordinates are
 * missing.
 */
import { mapAddress } from 'App/platform/address';
import type { Address } from 'App/services/records';
import { openOutside } from './contact';

/** Shows an address in the phone's maps. */
export function openMap({ deliveryAddress }: { deliveryAddress?: Pick<Address, 'geo'> }): void {
  if (!deliveryAddress?.geo) return;
  // The pair is stored with the longitude first, so it is named here before it is passed on.
  const [longitude, latitude] = deliveryAddress.geo.coordinates;
  openOutside(mapAddress({ latitude, longitude }));
}
