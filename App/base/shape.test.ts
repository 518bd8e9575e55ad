import {
  either,
  flag,
  id,
  list,
  mainList,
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
  const reading = readAs(Car, { ...good, ...given });
  expect(reading.ok && reading.data).toStrictEqual({ ...good, ...given, ...read });
});

test('odd cars leave the list, and are told of', () => {
  const leftOut = ['.', '.price'];
  expect(readAs(list(Car), [null, good, { uuid: 'b' }])).toEqual({ ok: true, data: [good], leftOut });
});

test('a list of which nothing can be read is not told as an empty one', () => {
  const odd = [{ uuid: 'a' }, { uuid: 'b' }];
  const [page, trip] = [record({ data: mainList(Car) }), record({ id, cars: list(Car) })];
  expect(readAs(list(Car), odd)).toEqual({ ok: false, where: '.price' });
  expect(readAs(page, { data: odd })).toEqual({ ok: false, where: '.data.price' });
  expect(readAs(list(trip), [{ id: 1, cars: odd }])).toMatchObject({ ok: true, data: [{ id: 1, cars: [] }] });
  for (const none of [[], {}, null])
    expect(readAs(page, { data: none })).toMatchObject({ data: { data: [] } });
});

test('of a part only what came is there', () => {
  const given = { uuid: 'a', price: 'free', tags: null, colour: 'red' };
  const reading = readAs(partial(fields, 'uuid'), given);
  expect(reading.ok && reading.data).toStrictEqual({ uuid: 'a', tags: [], colour: 'red' });
});

test('the first shape that fits is taken', () => {
  const words = list(either(text, list(text)));
  expect(readAs(words, ['a', ['b'], {}])).toMatchObject({ data: ['a', ['b']] });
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
