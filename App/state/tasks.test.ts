/*
 * Runs the real reducers and the root task in a Redux store against a fake API, to see what
 * becomes of answers that come late, in another order, as a refusal or not at all. `start` makes a
 * new store for each test and collects the calls that wait for an answer. A test dispatches
 * requests, ends the calls by their index, and then looks at the state, at `told`, or at the
 * outcome that `dispatch` promised.
 */
import type { Api } from 'App/services/api';
import type { HostListing, LoginResult } from 'App/services/records';
import { applyMiddleware, combineReducers, createStore } from 'redux';
import AuthActions from './auth';
import CarActions from './car';
import { type AppDispatch, reducers, rootTask } from './index';
import { freeze, typeName } from './kit';
import ListingActions from './listing';
import MyCarsActions from './myCars';
import PaymentActions from './payment';
import ReservationActions from './reservation';
import SettingActions from './setting';
import { taskMiddleware } from './tasks';
import UserActions from './user';

/**
 * The ways in which a call can end. Each promise resolves only after the app has had a turn to
 * react, so the state can be read right after `await`.
 */
type Waiting = Record<'refuse' | 'fail' | 'drop', () => Promise<void>> & {
  answer: (data?: unknown) => Promise<void>;
};

/**
 * A timer runs after the promise callbacks that are already queued, so a chain of awaits set off
 * by an answer gets on before the test continues.
 */
const turn = () => new Promise((resolve) => setTimeout(resolve));

/** Every operation waits until the test answers it. */
function start() {
  const calls: Waiting[] = [];
  const told: string[] = [];
  // Any property gives a function that notes the call, so no operation has to be listed. Neither
  // its name nor its arguments are kept: a test tells calls apart by the order in which they were
  // made.
  const api = new Proxy({} as Api, {
    get: () => () =>
      new Promise((resolve) => {
        // The response has to be handed over before the wait; the other way round, the test would
        // look at the state too early.
        const end = async (response: object) => {
          resolve(response);
          await turn();
        };
        calls.push({
          answer: (data) => end({ ok: true, data }),
          // A refusal has a status and a body, and the sender gets that body as `refusal`. Without
          // a status the request counts as lost, and with `CANCEL_ERROR` as cancelled.
          refuse: () => end({ ok: false, status: 422, data: { message: 'No' } }),
          fail: () => end({ ok: false, status: null, data: null }),
          drop: () => end({ ok: false, status: null, data: null, problem: 'CANCEL_ERROR' }),
        });
      }),
  });
  const effects = {
    registered: () => told.push('registered'),
    signedIn: () => told.push('signedIn'),
    loginFailed: () => told.push('loginFailed'),
    profileLoaded: () => told.push('profileLoaded'),
  };
  const middleware = applyMiddleware(taskMiddleware(rootTask, { api, effects }));
  const store = createStore(combineReducers(reducers), middleware);
  // Redux's own type says that `dispatch` returns the action. With the task middleware, a request
  // returns a promise of its outcome, which the tests await.
  return { ...store, dispatch: store.dispatch as AppDispatch, calls, told };
}

/**
 * Has no limit of its own: if the condition never comes true, the test ends by Jest's time limit.
 */
const until = async (isTrue: () => boolean) => {
  while (!isTrue()) await turn();
};

test('action types are named after their creators', () => {
  expect(typeName('myCarsAddDateRequest')).toBe('MY_CARS_ADD_DATE_REQUEST');
  expect(MyCarsActions.myCarsAddDateRequest.type).toBe('MY_CARS_ADD_DATE_REQUEST');
  expect(UserActions.reset()).toEqual({ type: 'RESET' });
});

test('values in the store can’t be changed; forms, which requests fill, can', () => {
  const form = Object.assign(new FormData(), { parts: [] });
  const state = freeze({ list: [{ id: 1 }], form });
  // Looks at an entry of the list, as freezing the outer object alone would leave the records
  // inside open to change.
  expect(Object.isFrozen(state.list[0])).toBe(true);
  expect(Object.isFrozen(form)).toBe(false);
});

test('a late answer to an earlier search does not replace the later one’s', async () => {
  const { calls, dispatch, getState } = start();
  dispatch(ListingActions.listingRequest({ city: 'penang' }));
  dispatch(ListingActions.listingRequest({ city: 'jakarta' }));
  // Both calls must exist before they are answered: `calls[1]?.` on a call that has not been made
  // yet would skip the answer without an error.
  await until(() => calls.length === 2);
  await calls[1]?.answer({ data: [{ uuid: 'jakarta' }] });
  await calls[0]?.answer({ data: [{ uuid: 'penang' }] });
  expect(getState().listing.list?.data).toEqual([{ uuid: 'jakarta' }]);
});

test('two things that are removed at once are both gone', async () => {
  const { calls, dispatch, getState } = start();
  const method = { type: 'card', isPrimary: false };
  dispatch(PaymentActions.paymentListSuccess([1, 2, 3].map((id) => ({ ...method, id }))));
  dispatch(PaymentActions.paymentUnlinkRequest(1));
  dispatch(PaymentActions.paymentUnlinkRequest(2));
  // Answered in reverse order. Each answer has to take its id out of the list as it is by then;
  // working from the list at the time of the request would bring the other one back.
  await calls[1]?.answer();
  await calls[0]?.answer();
  expect(getState().payment.list.map(({ id }) => id)).toEqual([3]);
});

test('the later of two choices stays, even if it is answered first', async () => {
  const { calls, dispatch, getState } = start();
  const method = { type: 'card', isPrimary: false };
  dispatch(PaymentActions.paymentListSuccess([3, 7].map((id) => ({ ...method, id }))));
  dispatch(PaymentActions.paymentDefaultRequest(7));
  dispatch(PaymentActions.paymentDefaultRequest(3));
  // The choice of 3 was sent last and is answered first. The answer for 7 that follows must not
  // make 7 the primary one again.
  await calls[1]?.answer();
  await calls[0]?.answer();
  expect(getState().payment.list.filter(({ isPrimary }) => isPrimary)).toMatchObject([{ id: 3 }]);
});

test('changes of two cars both show, whichever is answered first', async () => {
  const { calls, dispatch, getState } = start();
  dispatch(MyCarsActions.myCarsSuccess(['a', 'b'].map((uuid) => ({ uuid }) as HostListing)));
  // If only the latest request counted, the answer for 'a' would be lost.
  for (const uuid of ['a', 'b']) dispatch(MyCarsActions.myCarsPatchRequest({ uuid, description: 'new' }));
  await calls[1]?.answer({ uuid: 'b', description: 'new' });
  await calls[0]?.answer({ uuid: 'a', description: 'new' });
  expect(getState().myCars.list.map(({ description }) => description)).toEqual(['new', 'new']);
});

test('a list that was read before a change does not undo it', async () => {
  const { calls, dispatch, getState } = start();
  const reading = dispatch(ReservationActions.reservationRequest());
  const change = dispatch(ReservationActions.reservationPatchRequest({ id: 1, status: 'accepted' }));
  await calls[1]?.answer({ id: 1, status: 'accepted' });
  expect(await change).toMatchObject({ kind: 'done' });
  // This reading began before the change and still says 'requested'. Its answer is put aside, so
  // the list stays null, and the list is read again as `calls[2]`.
  await calls[0]?.answer([{ id: 1, status: 'requested' }]);
  expect(getState().reservation.list).toBeNull();
  await calls[2]?.answer([{ id: 1, status: 'accepted' }]);
  // The sender of the reading hears nothing of the repeat: its promise is fulfilled by the second
  // answer.
  expect(await reading).toMatchObject({ kind: 'done' });
  expect(getState().reservation).toMatchObject({ list: [{ status: 'accepted' }], pending: false });
});

test('each sender hears what became of its own request', async () => {
  const { calls, dispatch } = start();
  const change = dispatch(ReservationActions.reservationPatchRequest({ id: 1, status: 'accepted' }));
  const reading = dispatch(ReservationActions.reservationRequest());
  // The calls stand in the order of dispatch, so 1 is the reading here and 0 the change. They end
  // in reverse, and each promise still gets its own outcome.
  await calls[1]?.fail();
  expect(await reading).toEqual({ kind: 'failed', isLost: true });
  await calls[0]?.refuse();
  expect(await change).toEqual({ kind: 'refused', refusal: { message: 'No' } });
  const left = dispatch(UserActions.userRequest());
  // The reset alone settles the promise; the call itself is never answered.
  dispatch(UserActions.reset());
  expect(await left).toEqual({ kind: 'cancelled' });
});

test('a change does not cancel the reading of the list', async () => {
  const { calls, dispatch, getState } = start();
  dispatch(MyCarsActions.myCarsRequest());
  dispatch(MyCarsActions.myCarsPatchRequest({ uuid: 'a', description: 'new' }));
  // The list comes while the change is still under way. The answer to the change is then laid over
  // it: the description becomes 'new', and `status`, which that answer lacks, stays.
  await calls[0]?.answer([{ uuid: 'a', description: 'old', status: 'approved' }]);
  await calls[1]?.answer({ uuid: 'a', description: 'new' });
  expect(getState().myCars.list).toEqual([{ uuid: 'a', description: 'new', status: 'approved' }]);
});

test('late answers for a member who has signed out are dropped; the app settings are not', async () => {
  const { calls, dispatch, getState, told } = start();
  dispatch(UserActions.userRequest());
  dispatch(SettingActions.settingRequest());
  // Ends the reading of the user but not that of the settings, whose task has an empty
  // `cancelledBy`. An empty `told` shows that no profile was reported either.
  dispatch(UserActions.reset());
  await calls[0]?.answer({ uuid: 'ana' });
  await calls[1]?.answer({ brands: [] });
  expect(getState().user.info).toBeNull();
  expect(told).toEqual([]);
  expect(getState().setting).toMatchObject({ list: { brands: [] }, fetching: false });
});

test('a late answer to the saving of one listing does not make the next one a change of it', async () => {
  const { calls, dispatch, getState } = start();
  dispatch(CarActions.carListingRequest({ type: 'post', content: { registrationNo: 'ABC 1' } }));
  dispatch(CarActions.carReset());
  await calls[0]?.answer({ uuid: 'left' } as HostListing);
  // With the uuid 'left' in the state, the next car would be saved as a change of the listing that
  // was given up.
  expect(getState().car).toMatchObject({ type: 'post', uuid: null, fetching: false });
});

// The second row's response is `ok` but holds null, which has to end as a failure just as a
// refusal does.
test.each([
  ['refused', (call?: Waiting) => call?.refuse()],
  ['answered with nothing', (call?: Waiting) => call?.answer(null)],
])('a save that is %s fails and stops loading', async (_, end) => {
  // Keeps errors that are logged on the way out of the test output.
  jest.spyOn(console, 'error').mockImplementation();
  const { calls, dispatch, getState } = start();
  dispatch(CarActions.carListingRequest({ type: 'post', content: {} }));
  await end(calls[0]);
  expect(getState().car).toMatchObject({ fetching: false, error: true, success: false });
});

test('outside services hear of each log-in that worked or failed, not of one that was given up', async () => {
  const { calls, dispatch, getState, told } = start();
  const login = AuthActions.authRequest({ email: 'ana@example.com', password: 'secret' });
  const overtaken = dispatch(login);
  await calls[0]?.drop();
  expect(await overtaken).toEqual({ kind: 'cancelled' });
  dispatch(login);
  await calls[1]?.refuse();
  dispatch(login);
  await calls[2]?.answer({ user: { uuid: 'ana' } } as LoginResult);
  // Three log-ins and two entries: the dropped one leaves no trace, the refused one and the one
  // that worked are told in order.
  expect(told).toEqual(['loginFailed', 'signedIn']);
  // The email and password are gone from `auth` by now. The user from the log-in stands in
  // `payload`, while `info` stays null.
  expect(getState()).toMatchObject({
    auth: { values: null },
    user: { payload: { uuid: 'ana' }, info: null },
  });
});
