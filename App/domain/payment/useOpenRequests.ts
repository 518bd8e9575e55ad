import { useEffect } from 'react';
import { OpenRequest } from './openRequests';

async function followOpenRequest(): Promise<void> {
  const request = await OpenRequest.get();
  if (!request) return;
  if (request.isPaidLater) {
    const { findOpenPayment } = await import('./lookForBooking');
    return findOpenPayment(request);
  }
  const { resumeBooking } = await import('./bookingRun');
  await resumeBooking(request);
}

/** When the app was closed before a booking was answered or paid, finds out at the next start what became of it. */
export function useOpenRequest(): void {
  useEffect(() => {
    followOpenRequest().catch((error) => console.error('The open request could not be followed:', error));
  }, []);
}
