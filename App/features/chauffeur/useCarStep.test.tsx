/*
 * Runs useCarStep against mocked requests and navigation, through two visits to the same page. The
 * order of the opened screens shows that the hook reads the cars again on return.
 */
import { openRoute } from 'App/navigation/openRoute';
import { PageInView, pageListeners } from 'App/requests/testing/PageInView';
import { api } from 'App/services/api';
import { act, renderHook } from '@testing-library/react';
import type { TripParams } from './params';
import { useCarStep } from './useCarStep';

jest.mock('App/services/api', () => ({ api: { getMyCars: jest.fn(), getWMCar: jest.fn() } }));
jest.mock('App/navigation/openRoute');

test('a member without a car adds one, and chooses it when they come back and go on again', async () => {
  const answer = (data: unknown) => ({ ok: true, status: 200, data, problem: null }) as never;
  jest.mocked(api.getMyCars).mockResolvedValue(answer([]));
  // Only the first read finds no service car; later reads fall through to the lasting answer
  // below, with one car.
  jest.mocked(api.getWMCar).mockResolvedValueOnce(answer({ rows: [] }));
  jest.mocked(api.getWMCar).mockResolvedValue(answer({ rows: [{ id: 1 }] }));
  const { result } = renderHook(useCarStep, { wrapper: PageInView });
  // Lets the first read finish. Before that, it is unknown whether there are cars, and goOn would
  // open the list instead of the form.
  await act(async () => {});
  const trip = {} as TripParams;
  act(() => result.current.goOn(trip));
  // Leaving and coming back triggers the second read, which must settle before goOn is called
  // again.
  await act(async () => {
    pageListeners.blur?.();
    pageListeners.focus?.();
  });
  act(() => result.current.goOn(trip));
  expect(jest.mocked(openRoute).mock.calls.map(([name]) => name)).toEqual([
    'WheelMateAddCarFormScreen',
    'WheelMateSelectCarScreen',
  ]);
});
