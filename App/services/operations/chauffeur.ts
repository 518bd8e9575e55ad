/*
 * Serves driver bookings, the member's cars for them, zones and driver positions. Unlike
 * operations that need only the core client, these are split over four clients, each with its own
 * base address, so the same short path may mean different things on two of them. None of the four
 * is told the member's country.
 */
import { list, mainList, record } from 'App/base/shape';
import { unread } from '../answer';
import { type Clients, path } from '../clients';
import { type Id, inData } from '../records';
import {
  type NewServiceCar,
  RequestedWheelMate,
  ServiceCar,
  WheelMateBooking,
  type WheelMateBookingRequest,
  type WheelMateHours,
  WheelMatePrice,
  Zone,
} from '../records/chauffeur';

export const chauffeurOperations = ({ vosk, car, geofence, locationStream }: Clients) => ({
  getWMPricing: (hours: WheelMateHours) => vosk.post(WheelMatePrice, 'booking/getPrice', hours),
  postWMBooking: (request: WheelMateBookingRequest) => vosk.post(RequestedWheelMate, 'booking', request),
  // Page, limit and status go out as the query; the bookings come back under `rows`.
  getWMBooking: (page: number, limit: number, status: string) =>
    vosk.get(record({ rows: mainList(WheelMateBooking) }), 'booking', { page, limit, status }),
  cancelWMBooking: (id: Id, reason: string) => vosk.post(unread, path`booking/${id}/cancel`, { reason }),
  postWMCar: (newCar: NewServiceCar) => car.post(unread, 'car', newCar),
  getWMCar: () => car.get(record({ rows: mainList(ServiceCar) }), 'car'),
  deleteWMCar: (id: Id) => car.delete(unread, path`car/${id}`),
  // The category is fixed here, so callers pass only the position.
  getGeofence: (lat: number, lng: number) =>
    geofence.get(inData(mainList(Zone)), 'geofence/search', { lat, lng, category: 'vosk' }),
  /** Any position says that the driver has set out. What stands in it is not read. */
  getLocationStreamHistory: (jobId: Id) => locationStream.get(inData(list(unread)), 'location', { jobId }),
});
