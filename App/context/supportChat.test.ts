import { setZoneOf } from 'App/base/time';
import { calls } from 'App/platform/standIn';
import { storage } from 'App/platform/storage';
import type { Booking, User } from 'App/services/records';
import { initFreshchatBooking } from './bookingChat';
import { initSupportChat } from './supportChat';

const person = (displayName: string, phoneNumber: string) =>
  ({ displayName, phoneCountryCode: '+60', phoneNumber }) as User;

const booking = {
  refNo: 'KV 1/2',
  requestStartAt: '2024-01-05T06:30:00Z',
  requestEndAt: '2024-01-06T16:05:00Z',
  user: person('Ana', '111'),
  listing: { user: person('Budi', '222') },
} as Booking;

const argsOf = (name: string) => calls.findLast((call) => call.name === name)?.args;

test.each([
  ['guest', { 'Guest Name': 'Ana', 'Guest Phone': '+60111' }],
  ['host', { 'Host Name': 'Budi', 'Host Phone': '+60222' }],
] as const)('support hears which booking the %s asks about', async (role, asker) => {
  setZoneOf('MY');
  await storage.set('@countryCode', 'MY');
  await initFreshchatBooking(booking, role);
  expect(argsOf('setChatProperties')).toEqual([
    {
      ref: 'KV 1/2',
      'User Type': role.toUpperCase(),
      'Booking on Cogwell': expect.stringMatching(/\/bookings\?refNo=KV%201%2F2$/),
      'Request Start': '05-Jan-2024 02:30 pm',
      'Request End': '07-Jan-2024 12:05 am',
      country: 'MY',
      ...asker,
    },
  ]);
  expect(argsOf('sendChatMessage')).toEqual([
    `Auto message: \n\nType: ${role.toUpperCase()}\nThis is a query regarding Booking ref no: KV 1/2`,
    role,
  ]);
});

test.each([
  [
    { email: 'ana@example.com', phone: '60111' },
    { email: 'ana@example.com', phone: '60111' },
  ],
  [
    { ...person('Ana', '111'), lastName: null },
    { phoneCountryCode: '+60', phone: '111' },
  ],
])('the support chat is told what is known of the person', (given, told) => {
  initSupportChat(given);
  expect(argsOf('setChatUser')).toEqual([told]);
});
