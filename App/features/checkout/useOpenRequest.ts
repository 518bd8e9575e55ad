import { OpenRequest } from 'App/domain/payment/openRequest';
import { useEffect } from 'react';

async function followOpenRequest(): Promise<void> {
  const wish = await OpenRequest.get();
  if (!wish) return;
  if (wish.isPaidLater) {
    const { findOpenPayment } = await import('App/domain/payment/findOpenPayment');
    return findOpenPayment(wish);
  }
  const { resume } = await import('./stepTwo/bookingRun');
  await resume(wish);
}

/** The app was closed, or the page loaded anew, before a booking was settled: its guest hears of it now. */
export function useOpenRequest(): void {
  useEffect(() => {
    followOpenRequest().catch((error) => console.error('The open request could not be followed:', error));
  }, []);
}
