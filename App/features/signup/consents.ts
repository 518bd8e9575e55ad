import { type Of, record, table, text } from 'App/base/shape';
import { storedRecord } from 'App/base/storedRecord';
import { storage } from 'App/platform/storage';
import type { Consent } from 'App/services/records';

/** Who agreed on this device, and to which versions. Signing out removes it. */
const ConsentMark = record({ member: text, versions: table(text) });
export type ConsentMark = Of<typeof ConsentMark>;

const KEY = '@userConsents';

export const readConsentMark = () => storedRecord(KEY, ConsentMark);

export const storeConsentMark = (mark: ConsentMark) => storage.set(KEY, JSON.stringify(mark));

export const consentOf = (rows: readonly Consent[], type: Consent['type']) =>
  rows.find((row) => row.type === type);

/** Whether the member has yet to agree to a document in its present version. */
export function lacksConsent(rows: readonly Consent[], member: string, mark: ConsentMark | null): boolean {
  const known = mark?.member === member ? mark.versions : {};
  const isOpen = (row: Consent | undefined) =>
    row !== undefined && !row.agreedOn && known[row.type] !== row.version;
  const privacy = consentOf(rows, 'privacy-policy');
  return privacy !== undefined && (isOpen(privacy) || isOpen(consentOf(rows, 'tnc')));
}
