/**
 * The engine that runs the app on phones can do less than Node and Chromium. Unit tests, browser tests and the phones that
 * `npm run phones` plays start with this file, which takes away what phones lack, so that code which would stop the app on a
 * phone fails in a test.
 */
{
  const missing = [
    // Phones lack `toSorted`. Whether all of them have the other three, which came with it, nobody has tried.
    [Array.prototype, ['toSorted', 'toReversed', 'toSpliced', 'with']],
    [Array, ['fromAsync']],
    [Object, ['groupBy']],
    [Map, ['groupBy']],
    [Promise, ['withResolvers']],
    [Intl, ['ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat', 'Segmenter']],
  ];
  for (const [owner, names] of missing) for (const name of names) delete owner[name];

  // "2026-12-24", "2026-12-24T10:00:00Z" and "Thu, 24 Dec 2026 …"; any other text is an invalid date.
  const readable =
    /^([+-]\d\d)?\d{4}(-\d\d){0,2}(T\d\d:\d\d(:\d\d(\.\d+)?)?(Z|[+-]\d\d:\d\d)?)?$|^(Sun|Mon|Tue|Wed|Thu|Fri|Sat)\b/;

  const limit = (date) => {
    const parse = (text) => (readable.test(text) ? date.parse(text) : Number.NaN);
    const read = (values) =>
      values.length === 1 && typeof values[0] === 'string' ? [parse(values[0])] : values;
    return new Proxy(date, {
      construct: (_, values, target) => Reflect.construct(date, read(values), target),
      get: (_, name) => (name === 'parse' ? parse : Reflect.get(date, name)),
    });
  };

  let limited = limit(Date);
  Object.defineProperty(globalThis, 'Date', {
    configurable: true,
    get: () => limited,
    // Tests that stop the clock put a `Date` of their own in place, which would read all texts again.
    set: (date) => {
      limited = limit(date);
    },
  });
}
