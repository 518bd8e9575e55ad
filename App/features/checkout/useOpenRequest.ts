import { OpenRequest } from 'App/domain/payment/openRequest';
import { useEffect } from 'react';

async function followOpenRequest(): Promise<void> {
  const request = await OpenRequest.get();
  if (!request) return;
  if (request.isPaidLater) {
    const { findOpenPayment } = await import('App/domain/payment/lookForBooking');
    return findOpenPayment(request);
  }
  const { resumeBooking } = await import('./stepTwo/bookingRun');
  await resumeBooking(request);
}

/** When the app was closed before a booking was answered or paid, finds out at the next start what became of it. */
export function useOpenRequest(): void {
  useEffect(() => {
    followOpenRequest().catch((error) => console.error('The open request could not be followed:', error));
  }, []);
}
