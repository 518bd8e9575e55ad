import { ageOn } from './age';
import { local, localDay, parseLocal, setZoneOf } from './time';
import { dateLanguage } from './timeZone';

afterEach(() => setZoneOf('MY'));

test('times are read and shown in the zone of the app country', () => {
  setZoneOf('ID');
  const start = parseLocal('2024-01-05 9:00am', 'YYYY-MM-DD h:mma');
  expect(start?.toISOString()).toBe('2024-01-05T02:00:00.000Z');
  expect(local('2024-01-05T02:00:00.000Z').format('h:mma')).toBe('9:00am');
  setZoneOf('MY');
  expect(local('2024-01-05T17:30:00.000Z').format('YYYY-MM-DD h:mma')).toBe('2024-01-06 1:30am');
});

test('on a phone whose clock changes that night no hour is lost', () => {
  // Unit tests run in New York's time, where half past two doesn't exist on this day.
  expect(new Date('2026-03-08T02:30').getHours()).toBe(3);
  const night = local('2026-03-07T18:30:00Z');
  expect(night.format()).toBe('2026-03-08T02:30:00+08:00');
  expect(parseLocal('2026-03-08 02:30', 'YYYY-MM-DD HH:mm')?.diff(night)).toBe(0);
  expect(night.startOf('day').toISOString()).toBe('2026-03-07T16:00:00.000Z');
  expect(night.add(1, 'day').toISOString()).toBe('2026-03-08T18:30:00.000Z');
  expect(night.add(1, 'day').diff('2026-03-07T18:30:00Z', 'day')).toBe(1);
});

test.each([
  ['2024-02-30', 'YYYY-MM-DD'],
  ['2024-2-3', 'YYYY-MM-DD'],
  ['25:00', 'HH:mm'],
])('%s is not taken as %s', (text, format) => {
  expect(parseLocal(text, format)).toBeNull();
});

test.each([
  ['2026-03-05', 'Thu, 05 Mar'],
  ['2026-03-05T17:00:00.000Z', 'Fri, 06 Mar'],
])('%s is the day %s in Kuala Lumpur', (value, day) => {
  expect(localDay(value).format('ddd, DD MMM')).toBe(day);
});

test.each([
  ['2006-05-10', '2024-05-09T15:59:00Z', 17],
  ['2006-05-10', '2024-05-09T16:00:00Z', 18],
  ['2004-02-29', '2022-02-27T16:00:00Z', 18],
  ['2030-01-01', '2024-01-01T00:00:00Z', -6],
  ['2004-02-30', '2024-01-01T00:00:00Z', null],
])('born %s is, at %s, %s years old in Kuala Lumpur', (born, now, years) => {
  expect(ageOn(born, now)).toBe(years);
});

test('month names follow the language', () => {
  dateLanguage.set('id');
  expect(local('2024-05-05T00:00:00Z').format('MMMM')).toBe('Mei');
  dateLanguage.set('ms');
  expect(local('2024-05-05T00:00:00Z').format('MMMM')).toBe('Mei');
});
