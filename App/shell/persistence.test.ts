/*
 * Checks what the app's store writes to storage and what a later start brings back from it. Many
 * tests go the same way: fill localStorage, or launch an app and dispatch; call leave so that
 * changes are written; then launch again and look at the new state. A second launch stands for a
 * restart or for another tab, since the apps of one test share localStorage and the list of phase
 * listeners. The cleanup after each test keeps them from reaching the next one.
 */
import type { AppPhase } from 'App/platform/appState/types';
import { storage } from 'App/platform/storage';
import type { Api } from 'App/services/api';
import type { Booking, BookingStatus, KycDocument, Listing, LoginResult, User } from 'App/services/records';
import { signOut } from 'App/services/session';
import AuthActions from 'App/state/auth';
import BookmarkActions from 'App/state/bookmark';
import CarActions from 'App/state/car';
import KycActions from 'App/state/kyc';
import LocationActions from 'App/state/location';
import OtpActions from 'App/state/otp';
import RegistrationActions from 'App/state/registration';
import RentActions from 'App/state/rent';
import ReservationActions from 'App/state/reservation';
import SettingActions from 'App/state/setting';
import UserActions from 'App/state/user';
import { waitFor } from '@testing-library/dom';
import { distrustStoredState } from './persistence';
import { createAppStore } from './store';

jest.mock('App/services/api', () => ({ api: {} }));
jest.mock('./accountEffects', () => ({ accountEffects: {} }));
/** Two places, as on phones. */
jest.mock('App/platform/storage', () => {
  const port = jest.requireActual('App/platform/storage');
  // The spread makes secureStorage an object of its own, so a spy on storage.set sees only what
  // goes to plain storage.
  return { ...port, secureStorage: { ...port.storage } };
});

/**
 * Jest lifts jest.mock above this line and lets its factory use outer variables like this one only
 * if their names begin with mock.
 */
const mockListeners: ((phase: AppPhase) => void)[] = [];
jest.mock('App/platform/appState', () => ({
  onAppPhase: (listener: (phase: AppPhase) => void) => mockListeners.push(listener),
}));

/** No operation is ever answered. */
const api = new Proxy({} as Api, { get: () => () => new Promise(() => undefined) });
const effects = {
  registered: jest.fn(),
  signedIn: jest.fn(),
  loginFailed: jest.fn(),
  profileLoaded: jest.fn(),
};

/**
 * A null version leaves reducerVersion unset. Each slice gets an entry of its own, so a test can
 * damage one and leave the others whole.
 */
const store = (version: string | null, slices: Record<string, object>) => {
  if (version) localStorage.setItem('reducerVersion', version);
  for (const [name, slice] of Object.entries(slices)) {
    localStorage.setItem(`primary.${name}`, JSON.stringify(slice));
  }
};

/** Starts the app, does the early actions at once, and waits until it has started up. */
async function launch(...early: { type: string }[]) {
  const app = createAppStore({ api, effects });
  const dispatched = jest.spyOn(app, 'dispatch');
  // Runs in the same turn as createAppStore, so these actions come before the stored state has
  // been read.
  early.forEach(app.dispatch);
  const isStartup = ([{ type }]: (typeof dispatched.mock.calls)[number]) => type === 'STARTUP';
  // STARTUP tells that the stored state is in place; without this wait a test would look too soon.
  await waitFor(() => expect(dispatched.mock.calls.filter(isStartup)).toHaveLength(1));
  return app;
}

const change = (phase: AppPhase) => {
  for (const listener of mockListeners) listener(phase);
};
/**
 * Going to the background makes the apps write waiting changes at once, so a test can look into
 * storage or launch again right after it.
 */
const leave = () => change('background');
const names = { email: 'ana@example.com', firstName: 'Ana', displayName: 'Ana' };
const ana: User = { uuid: 'ana', ...names, attributions: [] };
const carSet = (description: string) => CarActions.carSet({ description });
/**
 * One slice about the person and one with app settings: a sign-out drops the first and keeps the
 * second.
 */
const copy = { user: { info: ana }, setting: { list: { cities: [] } } };

beforeEach(() => localStorage.clear());
/** What an app has yet to write must not reach the next test's storage. */
afterEach(async () => {
  leave();
  // Emptied in place, so that a phase change in the next test doesn't call the apps of this one.
  mockListeners.length = 0;
  // Gives writes that run as promises a turn to end before beforeEach clears the storage.
  await new Promise((resolve) => setTimeout(resolve));
});

test.each([
  ['of this version comes back', '5', ana],
  ['of an older version is dropped', '4', null],
  ['without a version is dropped', null, null],
  ['that could not be drawn is dropped', 'distrusted', null],
])('a stored state %s', async (_, version, expected) => {
  store(version, copy);
  // The second round starts from what the first one left. The version is 5 by then, and a dropped
  // copy must not come back under it.
  for (const _launch of ['first', 'second']) {
    expect((await launch()).getState().user.info).toEqual(expected);
    expect(localStorage.getItem('reducerVersion')).toBe('5');
  }
});

test('after a state that could not be drawn, an unfinished listing and the kind of sign-in are still there', async () => {
  store('5', { ...copy, car: { activeData: { description: 'Clean' } }, auth: { socialLogin: 'earlier' } });
  await launch();
  // Of what was stored, the next start keeps the unfinished listing and socialLogin but drops the
  // settings, so list is null again.
  distrustStoredState();
  expect((await launch()).getState()).toMatchObject({
    car: { activeData: { description: 'Clean' }, type: 'post' },
    auth: { socialLogin: 'earlier' },
    setting: { list: null },
  });
});

test('the addresses of the pictures of papers are not in plain storage', async () => {
  const app = await launch();
  const paper: KycDocument = { type: 'ic-passport', status: 'approved', data: 'https://papers.test/1' };
  const setPlain = jest.spyOn(storage, 'set');
  app.dispatch(KycActions.kycGetSuccess([paper]));
  leave();
  expect(JSON.stringify(setPlain.mock.calls)).not.toContain('papers.test');
  // The paper does come back, so it was stored, just not through storage.set.
  expect((await launch()).getState().kyc.attachments).toEqual([paper]);
});

// In turn: JSON cut short, three valid texts that are no object, and an object whose list is a
// number.
test.each(['{"list":', 'null', '7', '"x"', '{"list":7}'])(
  'the damaged entry %s does not keep the app from starting',
  async (text) => {
    // A start from empty storage gives the state to compare with; the damaged slice has to fall
    // back to exactly that.
    const untouched = (await launch()).getState();
    localStorage.setItem('primary.rent', text);
    expect((await launch()).getState()).toEqual(untouched);
  },
);

const period = { requestStartAt: '2026-03-01', requestEndAt: '2026-03-02' };
const booking = { id: 1, status: 'requested', ...period, listing: { uuid: 'myvi' } };
const listing = { model: { brand: 'perodua' }, features: ['trans-auto'] };

// Each row holds a name, the stored slices and the part of the state expected from them.
// toMatchObject passes over extra fields but compares the length of arrays, so [{ id: 1 }] also
// proves that the booking without a car is gone.
test.each<[string, Record<string, object>, object]>([
  ['settings without cities', { setting: { list: { cities: null } } }, { setting: { list: { cities: [] } } }],
  [
    'a booking without a car',
    { rent: { list: [{ ...booking, listing: null }, booking] } },
    { rent: { list: [{ id: 1 }] } },
  ],
  [
    'one record in place of all cars',
    { myCars: { list: {} }, user: { info: ana } },
    { myCars: { list: [] }, user: { info: ana } },
  ],
  [
    'a listing that is being built',
    { car: { activeData: listing, item: 7 } },
    { car: { activeData: listing, item: null } },
  ],
])('a stored state with %s comes back in a form that screens can show', async (_, stored, shown) => {
  store('5', stored);
  expect((await launch()).getState()).toMatchObject(shown);
});

test('a request that was running when the app was closed does not show a spinner for ever', async () => {
  const channels = { fetching: true, error: null };
  store('5', {
    rent: { fetching: true, list: [booking] },
    userSettings: { updateFetching: true },
    payment: { blacklist: { channels } },
  });
  // Running flags come back as null, even the nested one in payment. The stored list stays, and
  // history, which was not stored, is an empty array.
  expect((await launch()).getState()).toMatchObject({
    rent: { fetching: null, list: [{ id: 1 }], history: [] },
    userSettings: { updateFetching: null },
    payment: { blacklist: { channels: { fetching: null } } },
  });
});

test('an iPhone that would not tell its position can be used again after a restart', async () => {
  const app = await launch();
  app.dispatch(SettingActions.settingLocationModal({ forceShow: true }));
  leave();
  expect((await launch()).getState().setting.locationModal.forceShow).toBe(false);
});

test('what happens before the stored state is read is not undone by it', async () => {
  store('5', copy);
  // Both sources meet in one slice: isHmsAvailable comes from the early action, list from the
  // stored copy.
  const { setting, user } = (await launch(SettingActions.settingHmsAvailable(true))).getState();
  expect(setting).toMatchObject({ isHmsAvailable: true, list: { cities: [] } });
  expect(user.info).toEqual(ana);

  // An early reset has to win over the stored user, while the settings are still read.
  const signedOut = (await launch(UserActions.reset())).getState();
  expect(signedOut).toMatchObject({ user: { info: null }, setting: { list: { cities: [] } } });
});

test('no token, password or form is stored', async () => {
  const app = await launch();
  // Each private text contains SECRET, so one search through all of localStorage finds it,
  // whichever slice it got into.
  const token = { accessToken: 'SECRET-1', refreshToken: 'SECRET-2', expiresIn: '' };
  const result: LoginResult = { token, user: ana };
  /** As phones build forms: with the texts in plain sight. */
  const form = { _parts: [['dob', 'SECRET-3']] } as unknown as FormData;
  app.dispatch(AuthActions.authSuccess(result));
  app.dispatch(AuthActions.authSocialSuccess(result));
  app.dispatch(AuthActions.authRequest({ email: ana.email, password: 'SECRET-4' }));
  app.dispatch(OtpActions.otpRequest({ phoneNumber: 'SECRET-5' }));
  app.dispatch(UserActions.userPatchRequest(form));
  app.dispatch(UserActions.userPatchSuccess(ana));
  app.dispatch(RegistrationActions.registrationSet({ email: ana.email, password: 'SECRET-6' }));
  // Holds no password, so this part of a registration comes back after a restart, while data,
  // which holds one, is null.
  const draft = { email: ana.email, firstName: 'Ana', lastName: '', phoneNumber: 123456789 };
  app.dispatch(RegistrationActions.registrationDraft(draft));
  leave();
  expect(JSON.stringify({ ...localStorage })).not.toContain('SECRET');
  const { auth, user, registration } = (await launch()).getState();
  expect(registration).toMatchObject({ draft, data: null });
  expect(auth).toMatchObject({ socialLogin: 'earlier', payload: null, values: null });
  expect(user.info).toEqual(ana);
});

test('after a sign-out only the app settings come back', async () => {
  store('5', copy);
  const app = await launch();
  app.dispatch(LocationActions.locationSet({ lat: 3.139, lng: 101.687 }));
  await signOut();
  app.dispatch(UserActions.reset());
  // Gives the app the chance to write its old user or location back; the restart shows that it has
  // not.
  leave();
  expect((await launch()).getState()).toMatchObject({
    user: { info: null },
    location: { location: null },
    setting: { list: { cities: [] } },
  });
});

test('a change is stored a moment after the last one', async () => {
  const app = await launch();
  // Gets anything left over from start-up written, so that it doesn't disturb the timing below.
  leave();
  change('active');
  // Has to come before the first dispatch, as the timer for writing must be a fake one.
  jest.useFakeTimers();
  const isStored = () => localStorage.getItem('primary.location') !== null;
  app.dispatch(LocationActions.locationSet({ lat: 3.139, lng: 101.687 }));
  jest.advanceTimersByTime(200);
  // This change starts the wait anew. At 400 ms, which is 200 after this one, nothing is stored
  // yet; at 600 ms it is. The check looks at the first change, so a wait of 300 ms counted from
  // that one would fail it.
  app.dispatch(SettingActions.settingHmsAvailable(true));
  jest.advanceTimersByTime(200);
  expect(isStored()).toBe(false);
  jest.advanceTimersByTime(200);
  expect(isStored()).toBe(true);
  // The cleanup after the test waits on a setTimeout and would hang on a fake one.
  jest.useRealTimers();
});

test.each<[string, (old: Awaited<ReturnType<typeof launch>>) => unknown]>([
  ['loads bookings', (old) => old.dispatch(RentActions.rentSuccess([]))],
  [
    'looks for a listing to go on with, and finds none',
    (old) => old.dispatch(CarActions.carIncompleteFailure()),
  ],
  ['hears late of an earlier sign-out', (old) => old.dispatch(UserActions.reset())],
])('what a host enters in one tab is still there when an older one %s', async (_, act) => {
  store('5', { car: { activeData: { description: 'Cl' } } });
  // Both apps start with the draft Cl. The present one then stores Clean, while the old one still
  // holds Cl in memory and must not write it over that, whether or not its own action concerns
  // cars.
  const old = await launch();
  const present = await launch();
  present.dispatch(carSet('Clean'));
  leave();
  act(old);
  leave();
  expect((await launch()).getState().car.activeData).toEqual({ description: 'Clean' });
});

test('of hundreds of past bookings the newest are stored, and all that still need somebody', async () => {
  const ended = (year: number, status: BookingStatus = 'completed') =>
    ({ id: year, status, requestStartAt: `${year}-01-01`, requestEndAt: `${year}-01-02` }) as Booking;
  const years = Array.from({ length: 400 }, (_, index) => ended(1600 + index));
  // Each list gets 401 rows: 1500 still waits for its refund, 1600 to 1999 are completed. What
  // comes back is 1500 and the last 20, 1980 to 1999, in the order they had.
  const bookings = [ended(1500, 'pending_refund'), ...years].map((row) => ({
    ...row,
    listing: booking.listing,
  }));
  const app = await launch();
  app.dispatch(RentActions.rentHistorySuccess(bookings as Booking[]));
  app.dispatch(ReservationActions.reservationSuccess(bookings as Booking[]));
  leave();
  const { rent, reservation } = (await launch()).getState();
  for (const list of [rent.history, reservation.list]) {
    expect(list?.map(({ id }) => id)).toEqual([1500, ...years.slice(-20).map(({ id }) => id)]);
  }
});

test('bookmarks that would fill the device are not stored, nor is an earlier copy kept', async () => {
  const app = await launch();
  // The short list goes first and is stored. The long one, with a uuid of 600,000 characters, is
  // not, and the entry must then be gone, or the next start would bring back the outdated short
  // list.
  const [short, long] = [10, 600_000].map((length) => [{ uuid: 'a'.repeat(length) }] as Listing[]);
  for (const bookmarks of [short, long]) {
    app.dispatch(BookmarkActions.bookmarkSuccess(bookmarks ?? []));
    leave();
    expect(localStorage.getItem('primary.bookmark') !== null).toBe(bookmarks === short);
  }
});

test('what a phone could not store is stored with the next change', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const app = await launch();
  // Only one write fails; later ones go through.
  jest.spyOn(storage, 'set').mockRejectedValueOnce(new Error('Full'));
  app.dispatch(carSet('Clean'));
  leave();
  // Lets the app learn that the write has failed before the next change comes.
  await new Promise((resolve) => setTimeout(resolve));
  // Touches another slice, so the description gets stored only if the app still counts the car
  // slice as unwritten.
  app.dispatch(SettingActions.settingHmsAvailable(true));
  leave();
  expect((await launch()).getState().car.activeData).toEqual({ description: 'Clean' });
});
