import { PageInView } from 'App/requests/testing/PageInView';
import { api } from 'App/services/api';
import type { Address } from 'App/services/records';
import { act, renderHook } from '@testing-library/react';
import { useAddresses } from './useAddresses';

jest.mock('App/services/api', () => ({ api: { getAddress: jest.fn(), deleteUserAddress: jest.fn() } }));

const answerWith = (data: unknown) => ({ ok: true, status: 200, data, problem: null }) as never;

const [home, hotel]: Address[] = [{ id: 5 }, { id: 6 }];

test.each([
  ['only deletes the chosen address', false, [undefined]],
  ['goes on with another one before the answer is there', true, [hotel]],
])('a member who %s leaves the page below with the right one', async (_, goesOn, expected) => {
  let confirmDeletion = (_answer: never) => {};
  jest.mocked(api.getAddress).mockResolvedValue(answerWith([home, hotel]));
  jest.mocked(api.deleteUserAddress).mockReturnValue(
    new Promise<never>((resolve) => {
      confirmDeletion = resolve;
    }),
  );
  const setDelivery = jest.fn();
  const { result } = renderHook(() => useAddresses({ selectedAddress: home, setDelivery }), {
    wrapper: PageInView,
  });
  await act(async () => {});
  act(() => void result.current.remove(home as Address));
  if (goesOn) act(() => result.current.handOver(hotel));
  await act(async () => confirmDeletion(answerWith(null)));
  expect(setDelivery.mock.calls).toEqual([expected]);
});
