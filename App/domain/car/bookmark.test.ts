/*
 * Runs `toggleBookmark` against a mocked service whose answers are held back, so the marks can be
 * checked between tap and answer. Two hooks stand for a card and a page that show one car. Each
 * case makes its taps first and then settles the requests in order.
 */
import { logEvent } from 'App/services/analytics';
import { api } from 'App/services/api';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { act, renderHook } from '@testing-library/react';
import { toggleBookmark, useBookmark } from './bookmark';

jest.mock('App/services/analytics');
jest.mock('App/services/api', () => ({ api: { bookmarkListing: jest.fn() } }));
jest.mock('App/ui/windows/flashMessage');
beforeEach(() => jest.clearAllMocks());

/**
 * Makes a new object at each call. Marks are kept by object, so only the equal `uuid` links card
 * and page.
 */
const recordOf = (bookmark?: boolean) => ({
  uuid: 'x70',
  bookmark,
  model: { name: '', brand: { name: '' } },
});

test.each<[string, boolean[], boolean]>([
  ['one tap', [true], true],
  ['one tap that the service refuses', [false], false],
  ['two quick taps, the second refused', [true, false], true],
  ['two quick taps, the first refused', [false, true], false],
  ['two quick taps, both refused', [false, false], false],
])('after %s, card and page show the mark that the service has stored', async (_, accepted, expected) => {
  const answers: ((answer: object) => void)[] = [];
  jest
    .mocked(api.bookmarkListing)
    .mockImplementation(() => new Promise((done) => answers.push(done as never)));
  const car = recordOf();
  const card = renderHook(() => useBookmark(car));
  const page = renderHook(({ record }) => useBookmark(record), { initialProps: { record: recordOf(false) } });
  const seen = () => [card.result.current, page.result.current];

  for (const tap of accepted.keys()) {
    // Awaiting `act` lets the first request go out before the second tap; otherwise only the last
    // tap would be sent.
    await act(async () => void toggleBookmark(car));
    expect(seen()).toEqual([tap % 2 === 0, tap % 2 === 0]);
  }
  for (const [tap, ok] of accepted.entries()) {
    // The next request waits for the answer to this one.
    expect(answers).toHaveLength(tap + 1);
    await act(async () => answers[tap]?.({ ok, status: ok ? 200 : 500, data: null }));
  }
  expect(seen()).toEqual([expected, expected]);
  expect(logEvent).toHaveBeenCalledTimes(accepted.filter(Boolean).length);
  // A refused first tap stays silent when a second has followed it.
  expect(showFlashMessage).toHaveBeenCalledTimes(accepted.at(-1) ? 0 : 1);

  page.rerender({ record: recordOf(!expected) });
  expect(seen()).toEqual([expected, !expected]);
});
