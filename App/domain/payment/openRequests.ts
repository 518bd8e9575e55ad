import { type Of, record, text } from 'App/base/shape';
import { memberTable } from 'App/services/memberTable';
import { OPEN_REQUEST } from 'App/services/signInStore';

/** A car and a period: what tells one request for a booking from another. */
const Trip = record({ listingUUID: text, requestStartAt: text, requestEndAt: text });
export type Trip = Of<typeof Trip>;

const requests = memberTable(OPEN_REQUEST, Trip);

/** A request that can't be stored on the device is sent all the same. */
const readStored = () =>
  requests.stored().catch((error): Record<string, Trip> => {
    console.error('The open requests could not be read:', error);
    return {};
  });

export const tripName = ({ listingUUID, requestStartAt, requestEndAt }: Trip) =>
  [listingUUID, requestStartAt, requestEndAt].join(' ');

/**
 * The requests for bookings whose outcome the guest does not know yet: no answer has come, or the app was closed before.
 */
export const OpenRequests = {
  all: async (): Promise<Trip[]> => Object.values(await readStored()),
  has: async (trip: Trip): Promise<boolean> => Object.hasOwn(await readStored(), tripName(trip)),
  add: async (trip: Trip): Promise<void> => {
    const { listingUUID, requestStartAt, requestEndAt } = trip;
    await readStored();
    await requests.change((all) => ({
      ...all,
      [tripName(trip)]: { listingUUID, requestStartAt, requestEndAt },
    }));
  },
  remove: async (trip: Trip): Promise<void> => {
    await readStored();
    await requests.change((all) =>
      Object.fromEntries(Object.entries(all).filter(([name]) => name !== tripName(trip))),
    );
  },
};
