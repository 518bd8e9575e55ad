import { CountryContext, type CountryContextValue } from 'App/context/country';
import { api } from 'App/services/api';
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { useCarServices } from './useStepOne';

jest.mock('App/services/api', () => ({ api: { getAddonsSetting: jest.fn() } }));

const Malaysia = ({ children }: { children: ReactNode }) => (
  <CountryContext value={{ code: 'MY' } as CountryContextValue}>{children}</CountryContext>
);

test('a guest who deletes the address of both services, and chooses another for one, has to choose for the other', async () => {
  const hours = { operationalHourFrom: '00:00', operationalHourTo: '23:59' };
  const data = ['car-drop-off', 'car-pick-up'].map((type) => ({ type, ...hours }));
  jest
    .mocked(api.getAddonsSetting)
    .mockResolvedValue({ ok: true, status: 200, data, problem: null } as never);
  const trip = { requestStartAt: '2026-03-05T12:00:00+08:00', requestEndAt: '2026-03-06T12:00:00+08:00' };
  const { result } = renderHook(() => useCarServices(true, trip), { wrapper: Malaysia });
  await act(async () => {});
  act(() => result.current.setAddress('delivery', { id: 5 }));
  // The page with the addresses keeps the function that it was opened with.
  const { setAddress } = result.current;
  act(() => setAddress('pickup', undefined));
  act(() => setAddress('pickup', { id: 6 }));
  expect(result.current.services).toEqual({
    delivery: { selected: true },
    pickup: { selected: true, data: { id: 6 } },
  });
});
