/*
 * Checks when `useSignIn` reports an answer and when it stays silent, with the app's real reducers
 * in a fresh store for each opened hook. The tests send requests through the hook or past it,
 * dispatch the answers by hand and compare the calls that `onEnd` received. Leaving the screen is
 * played by unmounting, and a pause in listening by a new prop.
 */
import type { LoginResult } from 'App/services/records';
import { reducers } from 'App/state';
import AuthActions from 'App/state/auth';
import type { AnyAction } from 'App/state/kit';
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { combineReducers, createStore } from 'redux';
import { emailEnding, socialEnding, useSignIn } from './useSignIn';

/**
 * The token "new" tells this answer from the "old" one that `open` puts into the store.
 */
const result = { token: { accessToken: 'new' } } as LoginResult;
const values = { email: 'a@b.my', password: 'x' };
const socialValues = { provider: 'apple', accessToken: 'x' };

function open(endingOf: typeof emailEnding | typeof socialEnding) {
  const store = createStore(combineReducers(reducers));
  const onEnd = jest.fn();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  // Both are dispatched before the hook mounts, so each test starts with a leftover success and a
  // leftover refusal that must not be reported.
  store.dispatch(AuthActions.authSuccess({ token: { accessToken: 'old' } } as LoginResult));
  store.dispatch(AuthActions.authSocialFailure({ message: 'old' }));
  const {
    result: hook,
    rerender,
    unmount,
  } = renderHook(({ isListening }) => useSignIn<unknown>(endingOf, onEnd, isListening), {
    wrapper,
    initialProps: { isListening: true },
  });
  const dispatch = (...actions: AnyAction[]) => {
    // Each action gets its own `act`, so the hook renders in between. In a shared one, a failure
    // followed by a reset could reach it as the reset state alone.
    for (const action of actions) act(() => void store.dispatch(action));
  };
  return {
    hook,
    onEnd,
    dispatch,
    leave: unmount,
    listen: (isListening: boolean) => rerender({ isListening }),
  };
}

it('takes neither old answers nor those that others asked for', () => {
  const { onEnd, dispatch } = open(socialEnding);
  // The request goes straight to the store and not through `send`, so the hook has to treat the
  // answer as somebody else's.
  dispatch(AuthActions.authSocialRequest(socialValues), AuthActions.authSocialSuccess(result));
  expect(onEnd).not.toHaveBeenCalled();
});

it('tells how each of its own requests ended, once', () => {
  const { hook, onEnd, dispatch } = open(emailEnding);
  act(() => hook.current.send(AuthActions.authRequest(values)));
  expect(hook.current.isWaiting).toBe(true);
  dispatch(AuthActions.authFailure({ message: 'no' }), AuthActions.authReset());
  act(() => hook.current.send(AuthActions.authRequest(values)));
  dispatch(AuthActions.authSuccess(result), AuthActions.authSuccess(result));
  // Four actions give two calls: the failure and the first success count, while the reset and the
  // repeated success add nothing.
  expect(onEnd.mock.calls).toEqual([[{ result: null, refusal: { message: 'no' } }], [{ result }]]);
  expect(hook.current.isWaiting).toBe(false);
});

it('keeps an answer until it may be acted on', () => {
  const { hook, onEnd, dispatch, listen } = open(socialEnding);
  act(() => hook.current.send(AuthActions.authSocialRequest(socialValues)));
  // The request is already under way when listening stops, so the answer arrives during the pause
  // and is reported after it.
  listen(false);
  dispatch(AuthActions.authSocialSuccess(result));
  expect(onEnd).not.toHaveBeenCalled();
  listen(true);
  expect(onEnd.mock.calls).toEqual([[{ result }]]);
});

it('signs in whoever has left the screen before the answer, but tells them of no refusal', () => {
  // Each `open` makes its own store, so the answer for one can't end the wait of the other.
  const [entered, refused] = [open(emailEnding), open(emailEnding)];
  for (const { hook, leave } of [entered, refused]) {
    act(() => hook.current.send(AuthActions.authRequest(values)));
    leave();
  }
  // The subscription that takes over on unmount stops at the first finished state, so the reset
  // brings no second call.
  entered.dispatch(AuthActions.authSuccess(result), AuthActions.authReset());
  refused.dispatch(AuthActions.authFailure({ message: 'no' }));
  expect(entered.onEnd.mock.calls).toEqual([[{ result }]]);
  // A refusal ends that subscription too, but its result is null and so `onEnd` isn't called.
  expect(refused.onEnd).not.toHaveBeenCalled();
});
