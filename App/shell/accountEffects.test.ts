import * as attribution from 'App/platform/attribution';
import { calls } from 'App/platform/standIn';
import type { User } from 'App/services/records';
import { accountEffects } from './accountEffects';

jest.mock('App/services/token', () => ({ TokenService: {} }));
// Jest lifts this factory above the imports, so it fetches recordCall itself. It keeps only the
// event's key or type.
jest.mock('App/services/analytics', () => {
  const { recordCall } = jest.requireActual('App/platform/standIn');
  return {
    logEvent: ({ key }: { key: string }) => recordCall('analytics', key),
    streamEvent: ({ data }: { data: { type: string } }) => recordCall('stream', data.type),
  };
});
jest.mock('./engagement', () => ({ initLeanplumUser: jest.fn() }));
jest.mock('App/context/supportChat', () => ({ initFreshchatUser: jest.fn() }));

/**
 * Both members have a country code; without a number that does not count as a phone.
 */
const ana = { uuid: 'ana', email: 'ana@example.com', displayName: 'Ana', firstName: 'Ana' };
const withPhone = { ...ana, phoneCountryCode: '+60', phoneNumber: '123456789' } as User;
const withoutPhone = { ...ana, phoneCountryCode: '+60' } as User;

const ids = ['firebase', 'facebook', 'engagement', 'attribution'];

test.each([
  ['a phone', withPhone, [...ids, 'push', 'firebase', 'facebook', 'analytics', 'stream']],
  ['no phone', withoutPhone, [...ids, 'push', 'analytics', 'stream']],
])('the outside services hear who has logged in: a member with %s', (_, user, services) => {
  // The list of calls is shared and keeps growing, so only what comes after this length belongs to
  // this case.
  const earlier = calls.length;
  accountEffects.signedIn(user);
  expect(calls.slice(earlier).map(({ service }) => service)).toEqual(services);
});

test('when one outside service fails, the others still hear who has logged in', () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(attribution, 'setAttributionUser').mockImplementation(() => {
    throw new Error('Not started');
  });
  // Attribution is the fourth task. Had the run ended there, the last record would be the
  // engagement one and not the stream event.
  accountEffects.signedIn(withPhone);
  expect(calls.at(-1)).toMatchObject({ service: 'stream', name: 'login_success' });
});
