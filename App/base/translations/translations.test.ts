import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Table, Tables } from './catalogue';
import { shipped } from './shipped';

const tables: Tables = shipped.translatable;
const english: Table = shipped.translatable.en;

const areasOf = (locale: string): Table[] =>
  readdirSync(join(__dirname, locale))
    .filter((file) => !['index.ts', 'first.ts', 'more.ts'].includes(file))
    .flatMap((file) => Object.values<Table>(require(join(__dirname, locale, file))));

describe.each(Object.keys(tables))('%s', (locale) => {
  const table = tables[locale] ?? {};

  it('holds every area, and no key in two areas', () => {
    const keys = areasOf(locale).flatMap(Object.keys);
    expect(keys.filter((key, index) => keys.indexOf(key) !== index)).toEqual([]);
    expect(Object.keys(table).sort()).toEqual(keys.sort());
  });

  it('has no empty text', () => {
    expect(Object.keys(table).filter((key) => !table[key])).toEqual([]);
  });
});

it.each(['id', 'ms'])('%s keeps the placeholders and the product name', (locale) => {
  const marks = (text = '') => (text.match(/%\{\w+\}|KORVI/g) ?? []).sort().join();
  const differing = Object.entries(tables[locale] ?? {}).filter(
    ([key, text]) => marks(text) !== marks(english[key]),
  );
  expect(differing.map(([key]) => key)).toEqual([]);
});

const months = Array.from({ length: 12 }, (_, month) =>
  new Date(2000, month, 1).toLocaleString('en', { month: 'long' }).toLowerCase(),
);
const sideParts =
  'door_front door_rear side_mirror front_window rear_window skirting rim_front rim_rear'.split(' ');
const endParts =
  'headlamp_left headlamp_right bonnet front_bumper front_window brake_light_left brake_light_right boot_cover rear_window rear_bumper';
const statuses =
  'incomplete processing rejected set_availability draft requested payment_failed active completed availability_request accepted cancelled pending inspection_confirming';

it.each([
  ['car parts', [...endParts.split(' '), ...sideParts.flatMap((part) => [`left_${part}`, `right_${part}`])]],
  ['status tags', statuses.split(' ').map((status) => `${status}_status_tag`)],
  ['months', months.map((month) => `month_${month}`)],
  ['notification settings', ['messages', 'push_notification', 'promotions'].map((key) => `setting_${key}`)],
  [
    'insurance packages',
    ['basic-protection', 'silver-plan', 'gold-plan', 'purple-plan'].flatMap((slug) => [
      `${slug}_title`,
      `${slug}_details`,
    ]),
  ],
  [
    'ringgit sums',
    ['guest_host_korvi_shield_details', 'host_slider_three'].flatMap((key) => [key, `${key}_without_sum`]),
  ],
  [
    'plurals',
    ['explore_all_car', 'profile_booking_title', 'profile_hosted_trip', 'search_results'].flatMap((key) => [
      key,
      `${key}_plural`,
    ]),
  ],
])('has English texts for the keys that code puts together: %s', (_family, keys) => {
  expect(keys.filter((key) => !english[key])).toEqual([]);
});

/** Where controls and tables take texts: `title="…"`, `label: isNew ? '…' : '…'`. */
const PLACES =
  /(?:title|label|text|button|name|heading|section|placeholder|content|note|tKey)(?:=\{?| = |: )(?:[^'"{},;()]*(?:'[^']*'|"[^"]*"))+/gi;
/** These places also take finished texts, but no finished text has an underscore. */
const KEY = /(?<!== )['"]([a-z]\w*_\w+)['"]/g;

test('no control shows a text key because it is misspelt', () => {
  const app = join(__dirname, '../..');
  const keys = readdirSync(app, { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
    .flatMap((file) => readFileSync(join(app, file), 'utf8').match(PLACES) ?? [])
    .flatMap((place) => [...place.matchAll(KEY)].map(([, key = '']) => key));
  expect(keys.length).toBeGreaterThan(500);
  expect(keys.filter((key) => !Object.hasOwn(english, key))).toEqual([]);
});
