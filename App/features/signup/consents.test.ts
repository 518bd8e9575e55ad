/*
 * Checks `lacksConsent` with a table of documents, members and expected answers, all against the
 * same mark.
 */
import type { Consent } from 'App/services/records';
import { type ConsentMark, lacksConsent } from './consents';

/**
 * An empty date stands for a document that is not agreed to yet.
 */
const rows = (terms: string, privacy: string, version = '2'): Consent[] => [
  { type: 'tnc', version, agreedOn: terms },
  { type: 'privacy-policy', version, agreedOn: privacy },
];
const DAY = '2026-05-01';
/**
 * Helps only `aina`, and only for version 2: farid's open documents stay open, and version 3 has
 * to be agreed to again.
 */
const mark: ConsentMark = { member: 'aina', versions: { tnc: '2', 'privacy-policy': '2' } };

test.each<[string, Consent[], string, boolean]>([
  ['all agreed', rows(DAY, DAY), 'farid', false],
  ['the policy open', rows(DAY, ''), 'farid', true],
  ['the terms open', rows('', DAY), 'farid', true],
  ['all open, but agreed to on this device', rows('', ''), 'aina', false],
  ['a newer version than on this device', rows('', '', '3'), 'aina', true],
  ['no documents', [], 'farid', false],
])('%s', (_, consents, member, expected) => {
  expect(lacksConsent(consents, member, mark)).toBe(expected);
});
