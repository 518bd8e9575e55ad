/*
 * Drives `useKeepFresh` on a fake clock and notes the second at which each reading begins.
 * Covering the page, hiding the app and the return of the line are played by calling the page's
 * listeners or sending browser events. As a reading lasts three seconds, events can also fall into
 * the middle of one.
 */
import { act, renderHook } from '@testing-library/react';
import { PageInView, pageListeners } from './testing/PageInView';
import { useKeepFresh } from './useKeepFresh';

const cover = () => act(() => pageListeners.blur?.());
const uncover = () => act(() => pageListeners.focus?.());
const showApp = (visibility: 'visible' | 'hidden') => {
  // The new state must be in place before the event goes out, as listeners may read it then.
  Object.defineProperty(document, 'visibilityState', { configurable: true, get: () => visibility });
  document.dispatchEvent(new Event('visibilitychange'));
};
const bringLineBack = () => window.dispatchEvent(new Event('online'));
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

/** Each reading takes three seconds. `readings` gets the second in which each begins. */
function openPage(options: Parameters<typeof useKeepFresh>[1] = {}) {
  const readings: number[] = [];
  const begin = Date.now();
  const read = () => {
    readings.push((Date.now() - begin) / 1000);
    return new Promise((resolve) => setTimeout(resolve, 3000));
  };
  const { rerender } = renderHook((now) => useKeepFresh(read, now), {
    initialProps: options,
    wrapper: PageInView,
  });
  return { readings, rerender };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  // The document is shared by the tests: one that ended hidden would keep the next from reading.
  showApp('visible');
  jest.useRealTimers();
});

test('a page is read at each return to it and to the app, and when the line is back', async () => {
  const { readings } = openPage();
  await pass(10);
  cover();
  uncover();
  await pass(10);
  showApp('hidden');
  showApp('visible');
  await pass(10);
  bringLineBack();
  await pass(60);
  // Opening the page reads nothing, as there is no `onVisit`. Without `every`, the last minute
  // adds nothing either.
  expect(readings).toEqual([10, 20, 30]);
});

test('what another person may change is read on and on, one reading at a time, until they no longer may', async () => {
  const { readings, rerender } = openPage({ every: 10_000 });
  await pass(25);
  rerender({ every: false });
  await pass(60);
  // The first reading runs from 10 to 13, so the next begins at 23. It is still running at 25, and
  // when it ends at 26 `planNext` finds `every` false.
  expect(readings).toEqual([10, 23]);
});

test('nothing is read while another page or another app is in front', async () => {
  const { readings } = openPage({ every: 10_000 });
  showApp('hidden');
  bringLineBack();
  await pass(60);
  cover();
  showApp('visible');
  bringLineBack();
  await pass(60);
  expect(readings).toEqual([]);
  uncover();
  // The return reads at once, without waiting for the clock to move.
  expect(readings).toEqual([120]);
});

test('whoever returns while a reading is on its way gets another one: they may have changed something', async () => {
  const { readings } = openPage({ every: 10_000 });
  await pass(11);
  cover();
  uncover();
  bringLineBack();
  await pass(5);
  // The return and the line both ask during the reading of 10 to 13. They set the same flag, so
  // one reading follows at 13, not two.
  expect(readings).toEqual([10, 13]);
});
