import {
  either,
  flag,
  id,
  list,
  maybe,
  number,
  type Of,
  or,
  pair,
  partial,
  readAs,
  record,
  table,
  text,
  word,
} from './shape';

const fields = {
  uuid: text,
  price: number,
  isInstant: maybe(flag),
  tags: list(text),
  owner: maybe(record({ id, rank: word<'new' | 'old'>() })),
  place: or(record({ name: text }), { name: 'somewhere' }),
};
const Car = record(fields);
const good = { uuid: 'a', price: 90, tags: ['new'], place: { name: 'KL' } } satisfies Of<typeof Car>;

test('a good answer is handed on as it is, with what the app does not know', () => {
  const page = [{ ...good, colour: 'red' }];
  const reading = readAs(list(Car), page);
  expect(reading.ok && reading.data).toBe(page);
});

test.each<[string, object, object]>([
  ['missing lists', { tags: null }, { tags: [] }],
  ['lists that are none', { tags: {} }, { tags: [] }],
  ['odd rows', { tags: ['new', null, {}, 'old'] }, { tags: ['new', 'old'] }],
  ['numbers as texts', { price: '90.50', isInstant: '1' }, { price: 90.5, isInstant: true }],
  ['nulls', { isInstant: null, place: null }, { isInstant: undefined, place: { name: 'somewhere' } }],
  ['odd parts that screens can do without', { owner: { rank: 'new' } }, { owner: undefined }],
  ['words of a newer service', { owner: { id: 7, rank: 'best' } }, {}],
])('%s are read generously', (_, given, read) => {
  expect(readAs(Car, { ...good, ...given })).toStrictEqual({
    ok: true,
    data: { ...good, ...given, ...read },
  });
});

test('one odd car leaves the list, the others stay', () => {
  expect(readAs(list(Car), [null, good, { uuid: 'b' }])).toEqual({ ok: true, data: [good] });
});

test('of a part only what came is there', () => {
  const given = { uuid: 'a', price: 'free', tags: null, colour: 'red' };
  expect(readAs(partial(fields, 'uuid'), given)).toStrictEqual({
    ok: true,
    data: { uuid: 'a', tags: [], colour: 'red' },
  });
});

test('the first shape that fits is taken', () => {
  const words = list(either(text, list(text)));
  expect(readAs(words, ['a', ['b'], {}])).toEqual({ ok: true, data: ['a', ['b']] });
});

test.each([
  [Car, null, '.'],
  [Car, { ...good, price: 'free' }, '.price'],
  [record({ data: record({ car: Car }) }), { data: { car: { price: 1 } } }, '.data.car.uuid'],
  [partial(fields, 'uuid'), { price: 1 }, '.uuid'],
  [list(Car), good, '.'],
  [pair(number), [1], '.'],
  [table(Car), [], '.'],
])('what is left over is named', (shape, value, where) => {
  expect(readAs<unknown>(shape, value)).toEqual({ ok: false, where });
});
