/*
 * Runs the token service and the API client against a test server that records requests in
 * `server.seen` and replies through `server.answers`. A test puts a sign-in into the secure
 * storage or signs in through the service, swaps the answer function, and then looks at the tokens
 * handed out, the renewals sent and the member changes collected in `told`. Server, storage and
 * the session's memory are shared, so a sign-out comes before each test. Other tabs are played by
 * storage events sent to the window.
 */
import { startServer, type TestServer } from 'App/base/testing/server';
import { secureStorage, storage } from 'App/platform/storage';
import { waitFor } from '@testing-library/dom';
import { type Api, create } from './api';
import { keepPhoto, photosOf } from './photos';
import { type MemberChange, onMemberChange } from './session';
import { signInOf } from './testing/signIn';
import { TokenService } from './token';

let server: TestServer;
let api: Api;
const told: MemberChange[] = [];

const RENEWAL = '/core/v1/auth/refresh-token/';
const renewals = () => server.seen.filter(({ url }) => url === RENEWAL);
/**
 * The three calls start before the first is answered, so they meet in the shared promise of
 * `renewOnce`.
 */
const askThrice = () => Promise.all([1, 2, 3].map(() => TokenService.getValidToken()));
/**
 * The order matters: tests read the token as the first entry of `stored()` and the user as the
 * second.
 */
const KEYS = ['tokenObj', 'userObj', '@AUTH/TOKEN', '@USER/DATA'];
const stored = () => Promise.all(KEYS.map((key) => secureStorage.get(key)));

/** The service takes these tokens, and renews to "new". */
const takes =
  (...tokens: string[]): TestServer['answers'] =>
  ({ url, headers }) => {
    // A renewal succeeds whatever the bearer is. So `takes()` without tokens renews, yet answers
    // the other requests with 401.
    if (url === RENEWAL) return { body: signInOf('new') };
    return tokens.some((token) => headers.authorization === `Bearer ${token}`) ? {} : { status: 401 };
  };

/**
 * Sends a plain request just to see its header. The last request seen counts, and one sent for a
 * visitor has no header, which gives undefined.
 */
async function bearer() {
  await api.refreshPromo();
  return server.seen.at(-1)?.headers.authorization;
}

/**
 * Writes to the storage without telling the service, so the token in use in memory can differ from
 * the stored one, as after a renewal by another tab.
 */
async function store(name: string, daysLeft: number) {
  const { token, user } = signInOf(name, daysLeft);
  await secureStorage.set('userObj', JSON.stringify(user));
  await secureStorage.set('tokenObj', JSON.stringify(token));
}

/** The app starts on a device that holds a sign-in with so many days left. */
async function startWith(daysLeft: number) {
  await store('old', daysLeft);
  api = create();
}

beforeAll(async () => {
  server = await startServer();
  onMemberChange((change) => told.push(change));
});
afterAll(() => server.stop());
beforeEach(async () => {
  // The sign-out comes first, so that whatever it tells is wiped together with the records of the
  // test before.
  await TokenService.clearToken();
  server.seen.length = 0;
  told.length = 0;
  server.answers = () => ({ body: signInOf('new') });
});
afterEach(() => jest.restoreAllMocks());

test('a token with eleven days left is used without a renewal', async () => {
  // The limit is ten days. Eleven lie beyond it, so `endsWithin` is false and the stored token is
  // returned without asking the service.
  await startWith(11);
  expect(await askThrice()).toEqual(['old', 'old', 'old']);
  expect(renewals()).toEqual([]);
  expect(await bearer()).toBe('Bearer old');
});

test('a token with nine days left is renewed once, though three ask at the same time', async () => {
  // Nine is below ten: the first caller starts the renewal and the other two join it. The new
  // token has 60 days, so the later `getValidToken` finds nothing to renew and the count stays at
  // one.
  await startWith(9);
  expect(await askThrice()).toEqual(['new', 'new', 'new']);
  expect(await bearer()).toBe('Bearer new');
  expect(await TokenService.getValidToken()).toBe('new');
  expect(renewals()).toHaveLength(1);
  expect(JSON.parse(renewals()[0]?.body ?? '')).toMatchObject({
    email: 'aisyah@example.com',
    refreshToken: 'refresh-old',
    clientId: 'korvi-local',
  });
});

test('the app does not wait for the renewal of a token that is still good', async () => {
  // Replaced when the request reaches the server. Called before that it would do nothing and the
  // renewal would stay open, hence the wait for the renewal to be seen.
  let answer = () => {};
  server.answers = () =>
    new Promise((resolve) => {
      answer = () => resolve({ body: signInOf('new') });
    });
  // Five days are within the ten but not over: `currentToken` returns "old" at once and leaves the
  // renewal running behind it.
  await store('old', 5);
  expect(await TokenService.currentToken()).toBe('old');
  await waitFor(() => expect(renewals()).toHaveLength(1));
  answer();
  await waitFor(async () => expect((await stored())[0]).toContain('new'));
});

// The 202 is a case of its own in `renew`: a success other than 200 ends the sign-in just as a
// refusal does.
test.each([
  ['401', { status: 401 }],
  ['a bare 401', { status: 401, body: null }],
  ['400', { status: 400 }],
  ['an odd success', { status: 202 }],
])(
  'a renewal answered with %s ends the sign-in, and leaves the member known to the device',
  async (_, answer) => {
    server.answers = () => answer;
    await startWith(9);
    expect(await askThrice()).toEqual([null, null, null]);
    expect(await bearer()).toBeUndefined();
    const [token, user] = await stored();
    // One "refused" for three callers, because they share one renewal. The user stays stored
    // although the token is gone.
    expect([token, told]).toEqual([null, ['refused']]);
    expect(user).toContain('aisyah');
  },
);

// None of these is the service's own no. A page arrives as a string, which `isRefused` leaves out
// even with a 401, and which can't be read as a sign-in when it comes with a success.
test.each([
  ['500', { status: 500 }],
  ['429', { status: 429 }],
  ['a page', { body: '<html>' }],
  ['a page with 401', { status: 401, body: '<html>' }],
  ['nothing', null],
])(
  'a renewal answered with %s leaves the member signed in as long as the old token is good',
  async (_, answer) => {
    jest.spyOn(console, 'error').mockImplementation();
    server.answers = () => answer;
    await startWith(9);
    expect(await TokenService.getValidToken()).toBe('old');
    expect((await stored())[0]).toContain('old');
    // The same failure with a token that ended yesterday: there is nothing to use, so the result
    // is null, but the stored sign-in is kept for a later try.
    await startWith(-1);
    expect(await TokenService.getValidToken()).toBeNull();
    expect((await stored())[0]).toContain('old');
    expect(told).toEqual([]);
  },
);

// When the network returns, a renewal starts only if a token is in use. With nine days left the
// old token was put in use despite the failure; with -1 the result was null and nothing was.
test.each([
  ['a good token is renewed', 9, 1],
  ['a visitor, whose token has run out, is left alone', -1, 0],
])('after a renewal without an answer, %s when the network is back', async (_, daysLeft, expected) => {
  jest.spyOn(console, 'error').mockImplementation();
  server.answers = () => null;
  await startWith(daysLeft);
  await TokenService.getValidToken();
  server.seen.length = 0;
  server.answers = () => ({ body: signInOf('new') });
  window.dispatchEvent(new Event('online'));
  // Gives an unwanted renewal time to show up. Where none is expected, `waitFor` would pass at its
  // first look.
  await new Promise((resolve) => setTimeout(resolve, 50));
  await waitFor(() => expect(renewals()).toHaveLength(expected));
});

describe('a request that the service answers with 401', () => {
  const askAll = () =>
    Promise.all([api.refreshPromo(), api.switchKyc({ reason: 'skip' }), api.refreshPromo()]);

  test('goes out again with a new token, renewed once for all', async () => {
    server.answers = takes('new');
    await startWith(60);
    // Puts the stored token in use without renewing it, as 60 days are left. Without this step
    // `sendAsMember` would treat the requests as a visitor's and hand back their 401.
    await TokenService.getValidToken();
    expect((await askAll()).map(({ status }) => status)).toEqual([200, 200, 200]);
    expect(renewals()).toHaveLength(1);
  });

  test('is handed to a visitor as it is', async () => {
    server.answers = takes('new');
    expect(await api.refreshPromo()).toMatchObject({ status: 401 });
    expect(renewals()).toEqual([]);
  });

  test('ends the sign-in if the renewal is refused: the screens then show no failure of their own', async () => {
    server.answers = () => ({ status: 401 });
    await startWith(60);
    await TokenService.getValidToken();
    // The renewal gets a 401 as well and ends the sign-in, so `sendAsMember` replaces the three
    // answers with `session.OVERTAKEN`.
    expect((await askAll()).map(({ problem }) => problem)).toEqual(Array(3).fill('CANCEL_ERROR'));
    expect(told).toEqual(['refused']);
    expect(renewals()).toHaveLength(1);
  });

  test('does not lead to one renewal after the other when a new token is refused as well', async () => {
    server.answers = takes();
    await startWith(60);
    await TokenService.getValidToken();
    // The first call renews "old" to "new", is refused again and remembers "new" for a minute. The
    // second and third go out with "new" and return their 401 without renewing.
    for (const _try of [1, 2, 3]) expect(await api.refreshPromo()).toMatchObject({ status: 401 });
    expect(renewals()).toHaveLength(1);
    expect(told).toEqual([]);
  });
});

describe('another tab', () => {
  // Sends only the event a browser fires for another tab's change; the storage itself is not
  // touched. A null `newValue` stands for a removed key.
  const hear = (key: string, newValue: object | null, oldValue: object | null = null) =>
    window.dispatchEvent(
      new StorageEvent('storage', {
        key,
        newValue: newValue && JSON.stringify(newValue),
        oldValue: oldValue && JSON.stringify(oldValue),
      }),
    );
  const aisyah = { uuid: 'aisyah' };

  beforeEach(async () => {
    await startWith(60);
    await TokenService.getValidToken();
  });

  test('has renewed the token: this one takes the new one, without a renewal of its own', async () => {
    server.answers = takes('newer');
    // "old" is still in use here while "newer" is stored. The 401 leads to `renew`, which sees
    // that the stored token is not the spent one and takes it over without a request.
    await store('newer', 60);
    expect(await api.refreshPromo()).toMatchObject({ status: 200 });
    expect(renewals()).toEqual([]);
  });

  test('renews the token: this one sends its requests with the new one', async () => {
    hear('tokenObj', signInOf('newer').token);
    expect(await bearer()).toBe('Bearer newer');
  });

  test.each([
    ['signs out', null],
    ['signs in somebody else', { uuid: 'siti' }],
  ])('%s: the member is gone here too, with the photos that were not sent', async (_, next) => {
    keepPhoto('kyc/MY/ic-passport', { uri: 'file:1', name: '1.jpg', type: 'image/jpeg' });
    hear('userObj', next, aisyah);
    hear('tokenObj', next && signInOf('siti').token);
    // The two events belong to one departure: once the user has changed, the token's event must
    // not add a "refused".
    expect(told).toEqual(['gone']);
    expect(await bearer()).toBeUndefined();
    expect(photosOf('kyc/')).toEqual({});
  });

  test('signs in somebody else after this one was refused', () => {
    // Here the order is reversed: the token goes while the user is still known, which counts as a
    // refusal, and only the second event shows that the member has changed.
    hear('tokenObj', null);
    hear('userObj', { uuid: 'siti' }, aisyah);
    expect(told).toEqual(['refused', 'gone']);
  });

  test('signs somebody in: this one goes on showing the visitors’ pages', async () => {
    await TokenService.clearToken();
    hear('userObj', aisyah);
    hear('tokenObj', signInOf('elsewhere').token);
    expect(told).toEqual([]);
    expect(await bearer()).toBeUndefined();
  });

  test('hears that the sign-in is refused: this one asks to log in again, too', async () => {
    hear('tokenObj', null);
    expect(told).toEqual(['refused']);
  });
});

/** The next request waits until `answer` is called. */
function holdNextAnswer() {
  let answer = () => {};
  const asked = new Promise<void>((arrived) => {
    server.answers = () =>
      new Promise((resolve) => {
        answer = () => resolve({ body: signInOf('new') });
        arrived();
      });
  });
  // The wrapper looks up `answer` when it is called. Returning the variable itself would hand out
  // the empty function it starts with.
  return { asked, answer: () => answer() };
}

test('an answer for a member who has left is not given to the next one', async () => {
  await TokenService.setToken(signInOf('one'));
  const { asked, answer } = holdNextAnswer();
  const profile = api.getUser();
  await asked;
  await TokenService.clearToken();
  const { token, user } = signInOf('two');
  // `signInOf` gives the same uuid for any token, so it is replaced here to make this a different
  // member.
  await TokenService.setToken({ token, user: { ...user, uuid: 'siti' } });
  answer();
  expect(await profile).toMatchObject({ ok: false, data: null, problem: 'CANCEL_ERROR' });
});

test('a renewal that is answered after the sign-out does not sign the member in again', async () => {
  const { asked, answer } = holdNextAnswer();
  await startWith(9);
  const token = TokenService.getValidToken();
  await asked;
  await TokenService.clearToken();
  // The sign-out came while the renewal was under way, so `renew` finds its member gone and stops
  // before storing the new sign-in.
  answer();
  expect(await token).toBeNull();
  // The held answer function would leave the next request open for good, so it is replaced before
  // `bearer` sends one.
  server.answers = () => ({});
  expect(await bearer()).toBeUndefined();
  expect(await stored()).toEqual([null, null, null, null]);
});

test('a sign-out right after a log-in leaves nothing on the device', async () => {
  // Not awaited, so that the sign-out has to cope with a log-in whose writes may still be going
  // on.
  TokenService.setToken(signInOf('short'));
  await storage.set('@userConsents', 'agreed');
  await TokenService.clearToken();
  expect(await stored()).toEqual([null, null, null, null]);
  expect(await storage.get('@userConsents')).toBeNull();
});
