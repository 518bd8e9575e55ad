import type { LoginResult } from 'App/services/records';
import { reducers } from 'App/state';
import RegistrationActions from 'App/state/registration';
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { combineReducers, createStore } from 'redux';
import { useAccountCreation } from './useAccountCreation';

jest.mock('App/services/analytics');
const mockSignUp = jest.fn();
jest.mock('App/shell/auth', () => ({ useAuthContext: () => ({ signUp: mockSignUp }) }));

it('signs in whoever goes back while the account is created, even to fill in the form anew', () => {
  const store = createStore(combineReducers(reducers));
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result: hook, unmount } = renderHook(() => useAccountCreation({ type: 'normal' }, jest.fn()), {
    wrapper,
  });
  act(() => hook.current.create('1234', 'a-hash'));
  unmount();
  store.dispatch(RegistrationActions.registrationSet({ firstName: 'Ana' }));
  expect(mockSignUp).not.toHaveBeenCalled();

  const account = { token: { accessToken: 'new' } } as LoginResult;
  store.dispatch(RegistrationActions.registrationSuccess(account));
  expect(mockSignUp.mock.calls).toEqual([[account]]);
});
