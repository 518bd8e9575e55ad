/*
 * Drives useGuestCatalogue with requests that stay open until the test answers them, so answers
 * can arrive in any order. A changeable country code feeds the context, and a plain JSON parser
 * stands in for deciphering.
 */
import { CountryContext, type CountryContextValue } from 'App/context/country';
import { api } from 'App/services/api';
import type { Listing } from 'App/services/records';
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { useGuestCatalogue } from './useGuestCatalogue';

jest.mock('App/services/api', () => ({ api: { guestExplore: jest.fn(), countryCode: () => 'MY' } }));
// Text that is not JSON throws here, which is how 'unreadable' becomes a failed load.
jest.mock('./decipherCatalogue', () => ({ decipherCatalogue: (text: string) => JSON.parse(text) }));

/**
 * Country reads this when it renders, so a new value reaches the hook only after rerender().
 */
let code: CountryContextValue['code'];
const Country = ({ children }: { children: ReactNode }) => (
  <CountryContext value={{ code } as CountryContextValue}>{children}</CountryContext>
);

/** One function for each request, which answers it. */
const answers: ((cars: string) => void)[] = [];
const answer = (request: number, cars: string) => act(async () => answers[request]?.(cars));
jest.mocked(api.guestExplore).mockImplementation(
  () =>
    new Promise((resolve) => {
      // The outer `data` belongs to the HTTP response, the inner one is the catalogue text.
      answers.push((data) => resolve({ ok: true, status: 200, problem: null, data: { data } }));
    }),
);

const names = (cars: readonly Listing[]) => cars.map(({ uuid }) => uuid);

test('a late answer for another country or an unreadable one does not replace the cars', async () => {
  const { result, rerender } = renderHook(useGuestCatalogue, { wrapper: Country });
  // The code goes from undefined to 'MY', which the mocked countryCode gave already, so no second
  // request may follow.
  code = 'MY';
  rerender();
  expect(answers).toHaveLength(1);
  code = 'ID';
  rerender();
  expect(answers).toHaveLength(2);

  // The newer request is answered first. The older answer then arrives last and must be ignored.
  await answer(1, '[{"uuid":"avanza"}]');
  await answer(0, '[{"uuid":"myvi"}]');
  expect(names(result.current.cars)).toEqual(['avanza']);

  act(() => void result.current.load());
  expect(result.current.isLoading).toBe(true);
  await answer(2, 'unreadable');
  expect(result.current.isLoading).toBe(false);
  expect(names(result.current.cars)).toEqual(['avanza']);
});
