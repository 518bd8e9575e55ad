/*
 * Tests the event stream with a fake socket that notes its token, its country and what was sent
 * while it was open. The stream lives in a variable of the tested module, so it is closed before
 * each test. Position and permission come from set answers, which lets the tests follow a record
 * through the wait for its position while tokens change.
 */
import { setAnswer } from 'App/platform/standIn';
import { storage } from 'App/platform/storage';
import { analyticsLaunch, closeStream, streamEvent } from './eventStream';
import { signInOf } from './testing/signIn';
import { TokenService } from './token';

interface FakeSocket {
  token: string;
  country: string | null;
  sent: unknown[];
  isOpen: boolean;
}

/**
 * The name must begin with "mock": Jest moves the factory below above the imports and lets it
 * refer only to outer variables named that way.
 */
const mockSockets: FakeSocket[] = [];

jest.mock('App/platform/socket', () => ({
  openSocket: ({ query }: { query: { token: string; headers: string } }) => {
    // The country travels inside the JSON text of the device description, not as a query field of
    // its own.
    const { country } = JSON.parse(query.headers);
    const socket: FakeSocket = { token: query.token, country, sent: [], isOpen: true };
    mockSockets.push(socket);
    return {
      connected: false,
      on: () => {},
      // A closed socket drops what it is given, so a record emitted too late is missing from
      // `sent` and fails the test.
      emit: (...event: unknown[]) => socket.isOpen && socket.sent.push(event),
      close: () => {
        socket.isOpen = false;
      },
    };
  },
}));

const open = () => mockSockets.filter(({ isOpen }) => isOpen).map(({ token }) => token);
const AT_HOME = { latitude: 3.139, longitude: 101.6869 };

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  // Comes before the list is emptied, since it acts on the socket that the last test left behind.
  closeStream();
  mockSockets.length = 0;
  setAnswer('locationPermission', 'granted');
  setAnswer('position', AT_HOME);
});

test('there is one socket at a time: a new token replaces it, and the sign-out closes it', () => {
  // Needs no await: analyticsLaunch has no await inside, so the socket is open when the call
  // returns.
  analyticsLaunch('ana-1');
  analyticsLaunch('ana-1', 'ID');
  expect(open()).toEqual(['ana-1']);
  analyticsLaunch('ana-2');
  expect(open()).toEqual(['ana-2']);
  // A missing token leaves the open socket alone. Only closeStream ends the stream.
  analyticsLaunch(null);
  expect(open()).toEqual(['ana-2']);
  closeStream();
  expect(open()).toEqual([]);
});

test('a log-in opens the stream for the country found last, and the sign-out closes it', async () => {
  // Stored before the log-in, because the stream reads the last country when a new token arrives.
  await storage.set('@countryCode', 'ID');
  await TokenService.setToken(signInOf('ana'));
  expect(mockSockets).toMatchObject([{ token: 'ana', country: 'ID', isOpen: true }]);
  await TokenService.clearToken();
  expect(open()).toEqual([]);
});

// Only undefined takes the default "MY". A null is passed on and arrives as null.
test.each([
  [undefined, 'MY'],
  [null, null],
  ['ID', 'ID'],
])('when it opens with the country %s, the stream is told %s', (given, told) => {
  analyticsLaunch('ana', given);
  expect(mockSockets[0]?.country).toBe(told);
});

test.each([
  ['granted', AT_HOME, expect.objectContaining(AT_HOME)],
  ['denied', AT_HOME, false],
  ['granted', null, false],
  ['granted', 'error', false],
] as const)(
  'with permission %s and position %j a record is sent with the right place',
  async (permission, position, location) => {
    setAnswer('locationPermission', permission);
    setAnswer('position', position);
    analyticsLaunch('ana');
    await streamEvent({ data: { type: 'set_screen', screen: 'HomeScreen', location: 'home' } });
    expect(mockSockets[0]?.sent).toEqual([
      ['events', { type: 'set_screen', screen: 'HomeScreen', location }],
    ]);
  },
);

test('a record that is given as JSON text is sent as a record; what is none is not sent', async () => {
  setAnswer('locationPermission', 'denied');
  analyticsLaunch('ana');
  // The JSON text becomes an object and gets its `location`. The two after it are dropped: one
  // can't be parsed, the other is an array.
  await streamEvent({ topic: 'add_payment_info', data: '{"value":150}' });
  await streamEvent({ data: 'no record' });
  await streamEvent({ data: [] });
  expect(mockSockets[0]?.sent).toEqual([['add_payment_info', { value: 150, location: false }]]);
});

test('a record that waits for the position is not sent under the next member’s name', async () => {
  // No stream is open yet, so this record is dropped at once and not kept for the stream that
  // opens next.
  const early = streamEvent({ data: { type: 'too_early' } });
  analyticsLaunch('ana-1');
  const renewed = streamEvent({ data: { type: 'renewed' } });
  analyticsLaunch('ana-2');
  await Promise.all([early, renewed]);
  // The renewed token put a new socket into the same stream, so the record that began under
  // "ana-1" leaves through the second socket.
  expect(mockSockets[1]?.sent).toEqual([['events', expect.objectContaining({ type: 'renewed' })]]);

  const late = streamEvent({ data: { type: 'late' } });
  // One record is still waiting, so this socket stays open until it is sent. The stream of "budi"
  // is a separate one and gets nothing.
  closeStream();
  analyticsLaunch('budi');
  await late;
  expect(mockSockets[1]?.sent.at(-1)).toEqual(['events', expect.objectContaining({ type: 'late' })]);
  expect(mockSockets[2]?.sent).toEqual([]);
  expect(open()).toEqual(['budi']);
});
