import { isSuperhost, trackedFigures, useHostTrackedRate } from './hostTrackedRate';

const attributed = (...pairs: [string, string | number][]) => ({
  attributions: pairs.map(([key, value]) => ({ key, value })),
});

test('of two entries for the same rate, the later one counts', () => {
  const host = attributed(['acceptance-rate', 10], ['no-password', 'true'], ['acceptance-rate', '85.5']);
  expect(useHostTrackedRate(host)).toEqual({ acceptanceRate: 85.5 });
});

test.each([
  [80, 90, 1, true],
  [80, 90, 1.5, false],
  [79.5, 90, 1, false],
  [80, 89, 1, false],
  [80, 90, 0, true],
  [undefined, 90, 1, false],
  [80, 90, undefined, false],
])(
  'accepting %p %%, answering %p %% within %p hours: superhost %p',
  (acceptanceRate, responseRate, responseTime, expected) => {
    expect(isSuperhost({ acceptanceRate, responseRate, responseTime })).toBe(expected);
  },
);

test.each([
  [79.5, 69, 1, 'en', ['80% pending', '69% error', 'within 1 hour green']],
  [80, 70, 3, 'ms', ['80% green', '70% pending', '4 jam pending']],
  [59, 90, 6, 'en', ['59% error', '90% green', '> 4 hours error']],
  [60, undefined, 6, 'id', ['60% pending', '--- darkGrey', '± 4 Jam error']],
  [0, Number.NaN, 0, 'en', ['--- darkGrey', '--- darkGrey', '--- darkGrey']],
])(
  'rates of %p and %p %% and a time of %p hours are shown in the right words and colours (%s)',
  (acceptanceRate, responseRate, responseTime, locale, expected) => {
    const figures = trackedFigures({ acceptanceRate, responseRate, responseTime }, locale);
    expect(Object.values(figures).map(({ text, color }) => `${text} ${color}`)).toEqual(expected);
  },
);
