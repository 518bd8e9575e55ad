/*
 * Checks that the request creating an account holds only what belongs to the chosen way of signing
 * up. The fixtures follow the steps in order: accountData gives the first part, fill makes a
 * completed personal form from it, and personalData gives the second part. The tests spread both
 * parts into one object, where the later part wins, and sent passes the finished body through
 * JSON.
 */
import type { DeviceInfo } from 'App/services/records';
import type { RegistrationData } from 'App/state/registration';
import { accountData } from './accountForm';
import { firstValues, type PersonalForm, personalData } from './personalForm';
import { registrationBody } from './registrationBody';
import type { SocialData } from './socialData';

const device = { type: 'web', udid: 'd-1' } as DeviceInfo;
const proof = { code: '1234', hash: 'h-1', deviceId: 'd-1' };
const chosen = { dialCode: '+62', nationality: 'ID', deal: '' };
const social: SocialData = {
  type: 'social',
  provider: 'facebook',
  token: 'fb-token',
  user: { email: 'Budi@b.id' },
};

/** What goes over the network: members without a value are left out. */
const sent = (...body: Parameters<typeof registrationBody>) =>
  JSON.parse(JSON.stringify(registrationBody(...body)));
/**
 * The typed values follow the spread and so replace the first values, while the address stays as
 * firstValues gives it. The blanks around the name and the numeric phone number are there to be
 * normalised to 'Ana' and '8123456789'.
 */
const fill = (data: RegistrationData | null, from?: SocialData): PersonalForm => ({
  ...firstValues(data, from),
  firstName: ' Ana ',
  dob: '1990-06-15',
  phoneNumber: 8123456789,
});

const person = {
  firstName: 'Ana',
  lastName: '',
  dob: '1990-06-15',
  phoneNumber: '8123456789',
  phoneCountryCode: '+62',
  fullMobileNumber: '+628123456789',
  nationality: 'ID',
  dealUUID: '',
  code: '1234',
  otp: '1234',
  hash: 'h-1',
  deviceId: 'd-1',
};

test('an e-mail sign-up sends what was gathered over its steps', () => {
  const account = accountData(
    { email: ' Ana@Example.COM ', password: ' Abcdef1! ', referralCode: ' ' },
    device,
  );
  const data = { ...account, ...personalData(fill(account), chosen) };
  // The referral code of one blank must be gone: registrationBody drops only a falsy code, so
  // accountData has to reduce ' ' to nothing first.
  expect(sent('normal', data, proof)).toEqual({
    ...person,
    email: 'ana@example.com',
    password: 'Abcdef1!',
    device,
  });
});

test('neither way of signing up sends what the other left behind', () => {
  const account = accountData({ email: 'ana@example.com', password: 'Abcdef1!', referralCode: 'R1' }, device);
  const afterEmail = { ...account, ...personalData(fill(account, social), { ...chosen, social }) };
  const facebook = { accessToken: 'fb-token', provider: 'facebook', email: 'budi@b.id', referralCode: 'R1' };
  expect(afterEmail).toMatchObject({ password: undefined, device: undefined });
  // The password is put back by hand, so this checks the filter in registrationBody itself and not
  // just the clearing done by the step before.
  expect(sent('social', { ...afterEmail, password: 'left' }, proof)).toEqual({ ...person, ...facebook });

  // The spread is now the other way round, as if the person returned to the e-mail step, so
  // account must bring accessToken and provider as undefined to overwrite the social ones.
  const afterSocial = { ...afterEmail, ...account };
  expect(afterSocial).toMatchObject({ accessToken: undefined, provider: undefined });
  const body = sent('normal', { ...afterSocial, accessToken: 'left', provider: 'left' }, proof);
  expect(body).not.toHaveProperty('accessToken');
  expect(body).not.toHaveProperty('provider');
  expect(body).toMatchObject({ email: 'ana@example.com', password: 'Abcdef1!' });
});
