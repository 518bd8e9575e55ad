import { type Clients, path } from '../clients';
import type { Position } from '../records';
import type {
  DriverPosition,
  WheelMateBooking,
  WheelMateBookingRequest,
  WheelMateCar,
  WheelMatePrice,
  Zone,
} from '../records/chauffeur';

type Id = string | number;

interface Hours {
  bookingStartAt: string;
  bookingEndAt: string;
  carId?: Id;
  paymentMethodId?: Id;
  userPromoId?: Id;
}

export const chauffeurOperations = ({ vosk, car, geofence, locationStream }: Clients) => ({
  getWMPricing: (hours: Hours) => vosk.post<WheelMatePrice>('booking/getPrice', hours),
  postWMBooking: (request: WheelMateBookingRequest) => vosk.post<WheelMateBooking>('booking', request),
  getWMBooking: (page: number, limit: number, status: string) =>
    vosk.get<{ rows: WheelMateBooking[] }>('booking', { page, limit, status }),
  cancelWMBooking: (id: Id, reason: string) => vosk.post(path`booking/${id}/cancel`, { reason }),
  postWMCar: (newCar: Omit<WheelMateCar, 'id'>) => car.post<WheelMateCar>('car', newCar),
  getWMCar: () => car.get<{ rows: WheelMateCar[] }>('car'),
  deleteWMCar: (id: Id) => car.delete(path`car/${id}`),
  getGeofence: (lat: number, lng: number) =>
    geofence.get<{ data: Zone[] }>('geofence/search', { lat, lng, category: 'vosk' }),
  getGeofenceById: (position: Position) =>
    geofence.post<Zone>('geofence/search/location-without-geo', position),
  getLocationStreamHistory: (jobId: Id) =>
    locationStream.get<{ data: DriverPosition[] }>('location', { jobId }),
});
