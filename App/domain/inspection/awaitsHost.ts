import type { Booking } from 'App/services/records';

/** The guest stands beside the car with their photos of it, and waits for the host's word. */
export const awaitsHost = ({ status }: Pick<Booking, 'status'>) =>
  status === 'waiting_for_inspection' || status === 'return_car';

/** The host has said no, and the booking with their reason could not be read yet. */
export const REASON_TO_COME = '…';
