import { logEvent } from 'App/services/analytics';
import { api } from 'App/services/api';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { act, renderHook } from '@testing-library/react';
import { toggleBookmark, useBookmark } from './bookmark';

jest.mock('App/services/analytics');
jest.mock('App/services/api', () => ({ api: { bookmarkListing: jest.fn() } }));
jest.mock('App/ui/windows/flashMessage');
beforeEach(() => jest.clearAllMocks());

const recordOf = (bookmark?: boolean) => ({
  uuid: 'x70',
  bookmark,
  model: { name: '', brand: { name: '' } },
});

test.each<[string, boolean[], boolean]>([
  ['one that is kept', [true], true],
  ['one that is not', [false], false],
  ['a second one that is not', [true, false], true],
  ['a first one that is not', [false, true], false],
  ['none of two', [false, false], false],
])('of quick taps, %s, leaves a mark that is true everywhere', async (_, kept, expected) => {
  const answers: ((answer: object) => void)[] = [];
  jest
    .mocked(api.bookmarkListing)
    .mockImplementation(() => new Promise((done) => answers.push(done as never)));
  const car = recordOf();
  const card = renderHook(() => useBookmark(car));
  const page = renderHook(({ record }) => useBookmark(record), { initialProps: { record: recordOf(false) } });
  const seen = () => [card.result.current, page.result.current];

  for (const tap of kept.keys()) {
    await act(async () => void toggleBookmark(car));
    expect(seen()).toEqual([tap % 2 === 0, tap % 2 === 0]);
  }
  for (const [tap, ok] of kept.entries()) {
    // A slow request must not arrive after the next one.
    expect(answers).toHaveLength(tap + 1);
    await act(async () => answers[tap]?.({ ok, status: ok ? 200 : 500, data: null }));
  }
  expect(seen()).toEqual([expected, expected]);
  expect(logEvent).toHaveBeenCalledTimes(kept.filter(Boolean).length);
  expect(showFlashMessage).toHaveBeenCalledTimes(kept.at(-1) ? 0 : 1);

  page.rerender({ record: recordOf(!expected) });
  expect(seen()).toEqual([expected, !expected]);
});
