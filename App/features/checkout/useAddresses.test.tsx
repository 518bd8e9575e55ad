/*
 * Checks which address `useAddresses` offers as the chosen one while a deletion is on its way and
 * after its answer. `home` is selected and deleted in every case; what differs is how many
 * addresses remain and how the server answers. The answer is held back by hand, so that the state
 * in between can be looked at.
 */
import { PageInView } from 'App/requests/testing/PageInView';
import { api } from 'App/services/api';
import type { Address } from 'App/services/records';
import { act, renderHook } from '@testing-library/react';
import { useAddresses } from './useAddresses';

jest.mock('App/services/api', () => ({ api: { getAddress: jest.fn(), deleteUserAddress: jest.fn() } }));

const answerWith = (data: unknown) => ({ ok: true, status: 200, data, problem: null }) as never;
const refuseWith = (status: number) => ({ ok: false, status, data: null, problem: 'SERVER_ERROR' }) as never;

const home: Address = { id: 5 };
const hotel: Address = { id: 6 };
const office: Address = { id: 7 };

test.each([
  ['one of three', [home, hotel, office], answerWith(null), [hotel, office], undefined, undefined],
  ['one of two', [home, hotel], answerWith(null), [hotel], hotel, hotel],
  ['in vain', [home, hotel], refuseWith(500), [home, hotel], hotel, home],
  ['for the second time', [home, hotel], refuseWith(404), [hotel], hotel, hotel],
])(
  'an address that is being deleted, %s, can’t be handed over',
  async (_, saved, answer, left, during, after) => {
    // Does nothing until the mocked deletion below puts its own `resolve` in here.
    let answerDeletion = () => {};
    // The first load gives the saved addresses, any later one what the server would have left.
    jest.mocked(api.getAddress).mockResolvedValueOnce(answerWith(saved)).mockResolvedValue(answerWith(left));
    jest.mocked(api.deleteUserAddress).mockReturnValue(
      new Promise<never>((resolve) => {
        answerDeletion = () => resolve(answer);
      }),
    );
    const onDelete = jest.fn();
    const { result } = renderHook(() => useAddresses({ selectedAddress: home, onDelete }), {
      wrapper: PageInView,
    });
    // Lets the first load finish, so that the list is there before the deletion starts.
    await act(async () => {});
    act(() => void result.current.remove(home));
    // With one address left, that one takes over at once; with two left, none is chosen.
    expect(result.current.chosen).toBe(during);
    await act(async () => answerDeletion());
    expect(result.current.chosen).toBe(after);
    // `onDelete` has to stay silent when the deletion fails, which is the case where `home` comes
    // back. A 404 counts as deleted.
    expect(onDelete.mock.calls).toEqual(after === home ? [] : [[home]]);
  },
);
