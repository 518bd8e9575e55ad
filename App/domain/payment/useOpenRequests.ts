import { useKeepFresh } from 'App/requests/useKeepFresh';
import { OpenRequests } from './openRequests';

async function followStored(): Promise<void> {
  if ((await OpenRequests.all()).length === 0) return;
  const { followOpenRequests } = await import('./bookingRun');
  await followOpenRequests();
}

/**
 * Finds out what became of bookings that were requested and not answered: at the start of the app, and whenever it comes to
 * the front or the connection is back.
 */
export function useOpenRequests(): void {
  useKeepFresh(followStored, { onVisit: followStored, evenCovered: true });
}
