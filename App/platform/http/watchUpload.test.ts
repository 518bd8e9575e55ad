/*
 * Checks with fake timers when `watchUpload` gives up on an upload, so that minutes pass at once.
 */
import { watchUpload } from './watchUpload';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Plays an upload's reports, each [second, bytes so far]. Answers with the second in which `onSilence` was called. */
function secondOfEnd(...reports: [second: number, loaded: number][]): number {
  const upload: Pick<XMLHttpRequestUpload, 'onprogress'> = { onprogress: null };
  const start = Date.now();
  let end = 0;
  const stop = watchUpload(upload, 15_000, () => {
    // `onSilence` is called again at each step until `stop`; only the first time counts.
    end ||= (Date.now() - start) / 1000;
  });
  for (const [second, loaded] of reports) {
    jest.advanceTimersByTime(start + second * 1000 - Date.now());
    upload.onprogress?.call({} as XMLHttpRequest, { loaded } as ProgressEvent);
  }
  jest.advanceTimersByTime(300_000);
  stop();
  return end;
}

// 600,000 bytes at 20 a millisecond take 30 seconds, and 15 of patience make 45. For 1,400,000
// bytes it is 70 + 15 = 85.
test.each<[string, [number, number][], number]>([
  ['without progress ends', [], 15],
  [
    'counts from the last byte',
    [
      [10, 300_000],
      [20, 500_000],
      [30, 600_000],
    ],
    45,
  ],
  ['may still be on its way when all is reported as sent', [[0, 1_400_000]], 85],
])('an upload %s', (_, reports, second) => {
  expect(secondOfEnd(...reports)).toBe(second);
});
