/*
 * Checks which step firstStep and stepAfter choose for documents in given states. Each case spells
 * the states as three letters, which dataOf turns into records; pending and approved count as
 * done, anything else still needs a photo.
 */
import { firstStep, stepAfter } from './nextStep';
import type { KycData, KycDocumentType, KycStatus } from './types';

const LETTERS: Record<string, KycStatus> = { i: 'incomplete', p: 'pending', a: 'approved', r: 'rejected' };

/** "ra-": selfie rejected, identity approved, no licence. */
function dataOf(states: string): KycData {
  const entry = (type: KycDocumentType, index: number) => {
    // A dash has no entry in LETTERS, so the document becomes null, as if the back end had none.
    const status = LETTERS[states[index] ?? ''];
    return status ? { type, status } : null;
  };
  return {
    selfieData: entry('selfie-ic-passport', 0),
    identityData: entry('ic-passport', 1),
    licenseData: entry('driver-license', 2),
  };
}

const selfie = { route: 'OnboardingKycSelfieIcPassport', screen: 'selfie-ic-passport' };
const identity = { route: 'OnboardingKycIcPassport', screen: 'ic-passport' };
const licence = { route: 'OnboardingKycLicense', screen: 'driver-license' };
/**
 * Without an argument screen is undefined, and toEqual treats that like an absent key.
 */
const end = (screen?: string) => ({ route: 'KycSuccessScreen', screen });

test.each([
  ['---', selfie],
  ['raa', selfie],
  ['iii', selfie],
  ['aip', identity],
  ['pr-', identity],
  ['pa-', licence],
  ['apr', licence],
  ['ppp', end('driver-license')],
  ['aaa', end('driver-license')],
])('documents %s start with %o', (states, step) => {
  expect(firstStep(dataOf(states))).toEqual(step);
});

// Only later documents count: after the identity step, "rip" ends the flow although the selfie is
// rejected, because the licence is pending.
test.each([
  ['selfie-ic-passport', '---', identity],
  ['selfie-ic-passport', '-ra', identity],
  ['selfie-ic-passport', 'rai', licence],
  ['selfie-ic-passport', 'raa', end()],
  ['ic-passport', '-a-', licence],
  ['ic-passport', 'rip', end('KycSuccessScreen')],
  ['driver-license', '---', end()],
] as const)('after %s, documents %s go on with %o', (current, states, step) => {
  expect(stepAfter(current, dataOf(states))).toEqual(step);
});
