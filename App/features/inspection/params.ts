import type { Booking, Id } from 'App/services/records';

export interface InspectionParams {
  item: Booking;
}

export interface InspectionDetailParams {
  booking: Booking;
  bookingInspectionId?: Id;
  title?: string;
}

export interface InspectionCodeParams {
  inspectionId?: Id;
  /** Opened right after the photos were handed in. */
  fromInspectionStep?: boolean;
  /** The way on: the guest doesn't wait for the host (true), or the host has agreed (false). Whether they can go it. */
  onSkip?: (isPending: boolean) => Promise<boolean>;
}
