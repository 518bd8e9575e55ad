/*
 * Guards the table of countries and calling codes: its order, its size, that nothing stands twice,
 * and the form of each code.
 */
import { COUNTRY_DIAL_CODES } from './dialCodes';

/** Those that differ from the plain calling code of the country. */
const UNUSUAL = {
  KZ: '+7 7',
  PN: '+872',
  VA: '+379',
  AS: '+1 684',
  AI: '+1 264',
  BS: '+1 242',
  BB: '+1 246',
  BM: '+1 441',
  KY: '+1 345',
  DM: '+1 767',
  DO: '+1 849',
  GD: '+1 473',
  GU: '+1 671',
  JM: '+1 876',
  MP: '+1 670',
  PR: '+1 939',
  KN: '+1 869',
  LC: '+1 758',
  VC: '+1 784',
  TT: '+1 868',
  TC: '+1 649',
  VG: '+1 284',
  VI: '+1 340',
  AG: '+1268',
  MS: '+1664',
};

test('every country stands once, home countries first, the others by name', () => {
  const names = COUNTRY_DIAL_CODES.map(({ name }) => name);
  const [first, second, ...others] = names;
  expect([first, second]).toEqual(['Malaysia', 'Indonesia']);
  // Without a comparer, `sort()` goes by UTF-16 code units, so a name with an accented first
  // letter has to stand after Z.
  expect(others).toEqual([...others].sort());
  expect(others).toHaveLength(236);
  // Two home countries and 236 others make 238 names, so a set of 238 means that none is repeated.
  expect(new Set(names).size).toBe(238);
  expect(new Set(COUNTRY_DIAL_CODES.map(({ code }) => code)).size).toBe(238);
});

test('calling codes have their form, the unusual ones theirs', () => {
  const codes = Object.fromEntries(COUNTRY_DIAL_CODES.map(({ code, dial_code }) => [code, dial_code]));
  expect(codes).toMatchObject({ ...UNUSUAL, MY: '+60', ID: '+62', SG: '+65', US: '+1', GG: '+44' });
  const plain = Object.entries(codes).filter(([code]) => !(code in UNUSUAL));
  // "+1 684" would fail this pattern because of its space, so the unusual codes are taken out
  // first.
  expect(plain.filter(([, dialCode]) => !/^\+\d{1,3}$/.test(dialCode))).toEqual([]);
});
