/*
 * Checks the rules behind the promo pages on small made-up promos: which are listed and in what
 * order, which one counts as chosen, when no promo is offered, which links are complete and how
 * large a code is written.
 */
import type { UserPromo } from 'App/services/records';
import { codeSize, completeLink, isChosen, offersNoPromo, shownPromos } from './promoRules';

const promo = (code: string, more: Partial<UserPromo> = {}): UserPromo => ({
  id: `id of ${code}`,
  code,
  name: code,
  applicable: true,
  appName: 'korvi',
  ...more,
});

/**
 * Two promos that a korvi checkout can use stand at the ends, with one that is not applicable and
 * one of the other service between them, so that sorting has to move something.
 */
const HELD = [
  promo('ALPHA'),
  promo('BETA', { applicable: false }),
  promo('GAMMA', { appName: 'wheelmate' }),
  promo('DELTA'),
];

// Usable promos come first and both groups keep their order: for wheelmate, GAMMA moves ahead of
// ALPHA, BETA and DELTA. The row with 'ta ' shows that case and outer spaces don't matter.
test.each([
  ['korvi', '', 'ALPHA DELTA BETA GAMMA'],
  ['wheelmate', '', 'GAMMA ALPHA BETA DELTA'],
  ['korvi', 'TA', 'DELTA BETA'],
  ['korvi', 'ta ', 'DELTA BETA'],
  ['korvi', 'NONE', ''],
] as const)('a checkout of %s with "%s" typed lists %s', (service, typed, codes) => {
  expect(
    shownPromos(HELD, service, typed)
      .map(({ code }) => code)
      .join(' '),
  ).toBe(codes);
});

// Ids are compared as text, so 7 equals '7'. A different id rules the promo out even if the code
// is the same.
test('the chosen promo is recognised by its id, or by its code when it has no id', () => {
  expect(isChosen(promo('ALPHA', { id: 7 }), { id: '7', code: null })).toBe(true);
  expect(isChosen(promo('ALPHA', { id: 7 }), { id: 8, code: 'ALPHA' })).toBe(false);
  expect(isChosen(promo('ALPHA', { id: '' }), { id: null, code: 'ALPHA' })).toBe(true);
});

test('a guest with a price can choose no promo, unless they have one for their first booking', () => {
  expect(offersNoPromo(HELD, { bookingPrice: {} })).toBe(true);
  expect(offersNoPromo(HELD, undefined)).toBe(false);
  expect(offersNoPromo([...HELD, promo('FIRST', { isMFT: true })], { bookingPrice: {} })).toBe(false);
});

// An empty code rejects the whole link, while a refused cover costs only the picture and keeps the
// texts.
test('a promo of a link is shown only with all its texts, and its picture only over https', () => {
  const link = { page: 'promo', title: 'Raya', description: '20% off', code: 'Raya 20' };
  expect(completeLink({ ...link, code: '' })).toBeNull();
  expect(completeLink({ ...link, cover: 'https://x.test/a.png' })?.cover).toBe('https://x.test/a.png');
  for (const cover of ['http://x.test/a.png', 'javascript:alert(1)', 'data:image/svg+xml,x']) {
    expect(completeLink({ ...link, cover })).toEqual({ ...link, cover: undefined });
  }
});

test('a long code gets smaller letters', () => {
  expect([codeSize(100, 'TENLETTERS'), codeSize(300, 'TENLETTERS')]).toEqual([12, 14]);
});
