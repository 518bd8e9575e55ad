/*
 * Offers the cars and deals under the guest paths, each read through `core` with its own shape.
 */
import { list, text } from 'App/base/shape';
import { type Clients, path } from '../clients';
import { Deal, inData, Listing } from '../records';

/**
 * Goes out as the query of both car calls; the two calls for deals do not need it.
 */
interface Device {
  deviceId: string;
}

export const guestOperations = ({ core }: Clients) => ({
  /** `data` is an enciphered list of cars. */
  guestExplore: (device: Device) => core.get(inData(text), 'guest/explore', device),
  guestCarItem: (uuid: string, device: Device) => core.get(Listing, path`guest/listings/${uuid}`, device),
  guestDeals: () => core.get(list(Deal), 'guest/deals'),
  guestDealDetail: (uuid: string) => core.get(Deal, path`guest/deals/${uuid}`),
});
