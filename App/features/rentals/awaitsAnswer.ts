import { awaitsHost } from 'App/domain/inspection/inspections';
import type { Booking } from 'App/services/records';

/** The guest waits for the host's word: on their request, or on the photos that they took of the car. */
export const awaitsAnswer = (booking: Booking) => booking.status === 'requested' || awaitsHost(booking);
