/*
 * Drives `useWizard` through a bare hook, without the page, to check what a position does that
 * arrives after the guest has begun.
 */
import { PageInView } from 'App/requests/testing/PageInView';
import type { Booking } from 'App/services/records';
import { act, renderHook } from '@testing-library/react';
import type { Inspection } from './useInspection';
import { useWizard } from './useWizard';

test('a position that is found late shows the guidelines again, but not to a guest who is handing in', () => {
  const inspection = { change: () => {} } as unknown as Inspection;
  const ignore = () => {};
  const { result } = renderHook(
    () =>
      useWizard({
        item: { id: 7 } as Booking,
        type: 'start',
        inspection,
        failure: 'inspection_server_error',
        onHandedIn: ignore,
        goOn: ignore,
      }),
    { wrapper: PageInView },
  );
  // Begins before it sets the position, so the result shows what the late position does to
  // guidelines already dismissed.
  const isGuidedAfterFix = () => {
    act(() => result.current.begin());
    act(() => result.current.setPosition({ lat: 3.139, lng: 101.6869 }));
    return result.current.isGuided;
  };
  expect(isGuidedAfterFix()).toBe(true);
  // The names only label the steps; three calls of `next` lead from the first step to the
  // question.
  for (const _ of ['damages', 'mileage', 'question']) act(() => result.current.next());
  expect(result.current.isConfirming).toBe(true);
  expect(isGuidedAfterFix()).toBe(false);
});
