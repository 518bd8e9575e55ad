/*
 * Runs the provider through its hook while the back end's location check is held open until the
 * test answers it. This lets a test act in the middle of a search, by giving a newer position for
 * example. The stored country is removed before each test, so a test that needs one stores it
 * before the start.
 */
import { calls } from 'App/platform/standIn';
import { storage } from 'App/platform/storage';
import { api } from 'App/services/api';
import { act, renderHook, waitFor } from '@testing-library/react';
import { CountryServiceProvider, useCountry } from './CountryServiceProvider';

jest.mock('App/services/api', () => ({ api: { checkLocation: jest.fn(), setCountryCode: jest.fn() } }));

const JAKARTA = { lat: -6.2088, lng: 106.8456 };
/**
 * `calls` is not emptied between the tests here, so compare this count with an earlier one.
 */
const chatStarts = () => calls.filter(({ name }) => name === 'startChat').length;

function start() {
  let answer: (countryCode: string) => void = () => {};
  jest.mocked<() => Promise<unknown>>(api.checkLocation).mockReturnValue(
    new Promise((resolve) => {
      // The promise runs its function at once, so `answer` is already the real one when `start`
      // returns.
      answer = (countryCode) => resolve({ ok: true, data: { countryCode } });
    }),
  );
  const { result } = renderHook(useCountry, { wrapper: CountryServiceProvider });
  // `country` is a function because `result.current` changes with each render; a value read here
  // would go stale.
  return { country: () => result.current, answer: (code: string) => act(async () => answer(code)) };
}

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  await storage.remove('@countryCode');
});

test('the app starts with the country of the last time, until the search has ended', async () => {
  await storage.set('@countryCode', 'ID');
  const { country, answer } = start();
  // The stored code is read asynchronously, hence the wait. The location check is still unanswered
  // at this point.
  await waitFor(() => expect(country().code).toBe('ID'));
  expect(api.setCountryCode).toHaveBeenLastCalledWith('ID');
  await answer('MY');
  expect(country()).toMatchObject({ code: 'MY', isFallback: false });
});

test('a slow search does not replace the country that a newer position has given', async () => {
  const { country, answer } = start();
  await act(async () => country().setCurrentLocation(JAKARTA));
  expect(country().code).toBe('ID');
  // The position alone has settled the country. A search that is no longer the newest is dropped
  // when it ends, and `start` begins none once another has been made, so this answer can't bring
  // Malaysia back.
  await answer('MY');
  expect(country()).toMatchObject({ code: 'ID', name: 'Indonesia', defaultCity: 'jakarta' });
});

test('a guessed country can be corrected, and the back end and the chat hear of a new country only', async () => {
  await storage.set('@countryCode', 'MY');
  const { country, answer } = start();
  // Singapore is not served, so the search falls back to the stored MY and marks it as a guess.
  await answer('SG');
  expect(country()).toMatchObject({ code: 'MY', defaultCity: 'klang-valley', isFallback: true });

  const earlier = chatStarts();
  // Confirming MY clears the mark only: `changeCountry` returns early when the code is the same,
  // so no chat starts.
  await act(() => country().identifyCountry('MY'));
  expect(country().isFallback).toBe(false);
  expect(chatStarts()).toBe(earlier);

  await act(() => country().identifyCountry('ID'));
  expect(api.setCountryCode).toHaveBeenLastCalledWith('ID');
  expect(await storage.get('@countryCode')).toBe('ID');
  expect(chatStarts()).toBe(earlier + 1);
});
