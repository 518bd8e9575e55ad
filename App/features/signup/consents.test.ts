import type { Consent } from 'App/services/records';
import { type ConsentMark, lacksConsent } from './consents';

const rows = (terms: string | null, privacy: string | null, version = '2'): Consent[] => [
  { type: 'tnc', version, agreedOn: terms },
  { type: 'privacy-policy', version, agreedOn: privacy },
];
const DAY = '2026-05-01';
const mark: ConsentMark = { member: 'aina', versions: { tnc: '2', 'privacy-policy': '2' } };

test.each<[string, Consent[], string, boolean]>([
  ['all agreed', rows(DAY, DAY), 'farid', false],
  ['the policy open', rows(DAY, null), 'farid', true],
  ['the terms open', rows(null, DAY), 'farid', true],
  ['all open, but agreed to on this device', rows(null, null), 'aina', false],
  ['a newer version than on this device', rows(null, null, '3'), 'aina', true],
  ['no documents', [], 'farid', false],
])('%s', (_, consents, member, expected) => {
  expect(lacksConsent(consents, member, mark)).toBe(expected);
});
