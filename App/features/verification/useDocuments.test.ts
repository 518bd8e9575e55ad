/*
 * Checks how rows from the back end become the documents shown, and when these count as complete.
 */
import type { KycDocumentEntry, KycDocumentType } from './types';
import { isComplete, populateData } from './useDocuments';

/**
 * Every row is incomplete by default, which shows that isComplete looks at presence, not status.
 */
const document = (type: KycDocumentType, changes?: Partial<KycDocumentEntry>): KycDocumentEntry => ({
  type,
  status: 'incomplete',
  ...changes,
});
const selfie = document('selfie-ic-passport');
const identity = document('ic-passport');
const licence = document('driver-license');

// Only the selfie and the licence are required, so a missing identity card still gives true, while
// hiding the selfie gives false.
test.each<[string, KycDocumentEntry[] | null, KycDocumentType[], boolean]>([
  ['nothing loaded', null, [], false],
  ['no identity card', [selfie, licence], [], true],
  ['no licence', [selfie, identity], [], false],
  ['the selfie taken away', [selfie, identity, licence], ['selfie-ic-passport'], false],
])('whether the documents are complete, with %s', (_, attachments, removed, complete) => {
  expect(isComplete(populateData(attachments, removed))).toBe(complete);
});

test('of two rows of one document the later one is shown', () => {
  // Its place after identity in the list decides, not its better status.
  const approved = document('ic-passport', { status: 'approved' });
  expect(populateData([identity, approved], [])).toEqual({ 'ic-passport': approved });
});
