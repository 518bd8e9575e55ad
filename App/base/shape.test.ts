import { flag, id, list, maybe, number, type Of, readAs, record, table, text, word } from './shape';

const Car = record({
  uuid: text,
  price: number,
  isInstant: maybe(flag),
  tags: list(text),
  owner: maybe(record({ id, rank: word<'new' | 'old'>() })),
});
const good = { uuid: 'a', price: 90, tags: ['new'] } satisfies Of<typeof Car>;

test('a good answer is handed on as it is, with what the app does not know', () => {
  const page = [{ ...good, colour: 'red' }];
  const reading = readAs(list(Car), page);
  expect(reading.ok && reading.data).toBe(page);
});

test.each<[string, object, object]>([
  ['missing lists', { tags: null }, { tags: [] }],
  ['odd rows', { tags: ['new', null, {}] }, { tags: ['new'] }],
  ['numbers as texts', { price: '90.50', isInstant: '1' }, { price: 90.5, isInstant: true }],
  ['odd parts that screens can do without', { owner: { rank: 'new' } }, { owner: null }],
  ['words of a newer service', { owner: { id: 7, rank: 'best' } }, {}],
])('%s are read generously', (_, given, read) => {
  expect(readAs(Car, { ...good, ...given })).toEqual({ ok: true, data: { ...good, ...given, ...read } });
});

test('one odd car leaves the list, the others stay', () => {
  expect(readAs(list(Car), [null, good, { uuid: 'b' }])).toEqual({ ok: true, data: [good] });
});

test.each([
  [Car, null, '.'],
  [Car, { ...good, price: 'free' }, '.price'],
  [record({ data: record({ car: Car }) }), { data: { car: { price: 1 } } }, '.data.car.uuid'],
  [list(Car), good, '.'],
  [table(Car), [], '.'],
])('what is left over is named', (shape, value, where) => {
  expect(readAs<unknown>(shape, value)).toEqual({ ok: false, where });
});
