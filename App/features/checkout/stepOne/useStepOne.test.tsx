/*
 * Tests useCarServices with a mocked API, for addresses changed through old functions and for
 * hours that failed to load. openServices renders the hook and waits for the first read, so each
 * test has to set up the mock before calling it.
 */
import { PageInView } from 'App/requests/testing/PageInView';
import { api } from 'App/services/api';
import { act, renderHook } from '@testing-library/react';
import { useCarServices } from './useStepOne';

jest.mock('App/services/api', () => ({ api: { getAddonsSetting: jest.fn() } }));

const car = { allowDelivery: true, pricing: { currency: 'myr', list: [] } };
/**
 * Covers the 12:00 of the trip, so both services are open once the hours are there.
 */
const ALL_DAY = { operationalHourFrom: '00:00', operationalHourTo: '23:59' };
const data = ['car-drop-off', 'car-pick-up'].map((type) => ({ type, ...ALL_DAY }));
const HOURS = { ok: true, status: 200, data, problem: null } as never;
const LOST = { ok: false, status: null, data: null, problem: 'NETWORK_ERROR' } as never;
const read = jest.mocked(api.getAddonsSetting);

async function openServices() {
  const trip = { requestStartAt: '2026-03-05T12:00:00+08:00', requestEndAt: '2026-03-06T12:00:00+08:00' };
  const { result } = renderHook(() => useCarServices(car, trip), { wrapper: PageInView });
  // Lets the mocked read settle, so that its result is in the state.
  await act(async () => {});
  return result;
}

test('a guest who deletes the address of both services, and chooses another for one, has to choose for the other', async () => {
  read.mockResolvedValue(HOURS);
  const result = await openServices();
  act(() => result.current.setAddress('delivery', { id: 5 }));
  // The page with the addresses keeps the functions that it was opened with.
  const { setAddress, dropAddress } = result.current;
  // These calls must work on the latest state: with the services captured above, delivery would
  // come back with id 5.
  act(() => dropAddress({ id: 5 }));
  act(() => setAddress('pickup', { id: 6 }));
  expect(result.current.services).toEqual({
    delivery: { selected: true },
    pickup: { selected: true, data: { id: 6 } },
  });
});

test('a guest without a line for a moment can have the car delivered all the same', async () => {
  // The first read fails and later ones succeed, so the hours can only come from a second read,
  // after the online event.
  read.mockResolvedValueOnce(LOST).mockResolvedValue(HOURS);
  const result = await openServices();
  expect(result.current.hours.dropoff).toBe(false);
  await act(async () => window.dispatchEvent(new Event('online')));
  expect(result.current.hours).toMatchObject({ dropoff: true, pickup: true });
});
