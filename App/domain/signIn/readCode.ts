/** A one-time code has four digits. Some people write it "12 34". */
export const CODE_LENGTH = 4;

/**
 * The digits in the text of a field for a code. Null if they leave the code in the field as it was: a fifth digit and a blank
 * change nothing, and must not send the code once more.
 */
export function readCode(text: string, code: string): string | null {
  const digits = text.replace(/\D/g, '');
  return digits === code || digits.length > CODE_LENGTH ? null : digits;
}
