/*
 * Triggers the SMS action of a contact and compares the address in the last recorded platform
 * call.
 */
import { calls } from 'App/platform/standIn';
import { contactOf } from './otherApps';

// In the second row just the digits 12, 20 and 20 survive, which gives +60122020.
test.each([
  ['12-345 6789', 'sms:+60123456789'],
  ['12&text=I%20owe%20you', 'sms:+60122020'],
])('a message to +60 %s goes to a plain number, with no text of its own', (phoneNumber, address) => {
  contactOf({ phoneCountryCode: '+60', phoneNumber })?.onSms?.();
  expect(calls.at(-1)?.args).toEqual([address]);
});
