/*
 * Checks which attributes are sent for a member with gaps in the record and for one who has given
 * them.
 */
import { calls } from 'App/platform/standIn';
import type { User } from 'App/services/records';
import { initLeanplumUser } from './engagement';

const ana = { uuid: 'ana', email: 'ana@example.com', phoneCountryCode: '+60' } as User;

/**
 * Lists entries, not values, so that a key sent with undefined would still be noticed.
 */
function attributesOf(user: User) {
  initLeanplumUser(user);
  return Object.entries(calls.at(-1)?.args[0] ?? {});
}

test('attributes that the member has not given are left out', () => {
  jest.useFakeTimers({ now: new Date('2024-02-28T12:00:00Z') });
  const names = attributesOf(ana).map(([name]) => name);
  expect(names.filter((name) => ['phoneNumber', 'gender', 'age'].includes(name))).toEqual([]);

  const given = attributesOf({
    ...ana,
    phoneNumber: '111',
    dob: '2000-03-01T00:00:00.000Z',
    gender: 'female',
  });
  // Born on 1 March 2000, the member is still 23 on 28 February 2024.
  expect(given).toEqual(
    expect.arrayContaining([
      ['phoneNumber', '+60111'],
      ['gender', 'female'],
      ['age', 23],
    ]),
  );
  jest.useRealTimers();
});
