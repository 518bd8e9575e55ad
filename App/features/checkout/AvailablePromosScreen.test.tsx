import { api } from 'App/services/api';
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import AvailablePromosScreen from './AvailablePromosScreen';

jest.mock('App/services/api', () => ({ api: { getPublicPromos: jest.fn() } }));
// On phones a list asks for more rows only when its length has changed.
jest.mock('App/platform/longList', () => ({
  LongList: ({ data, renderRow }: { data: { id: number }[]; renderRow: (row: object) => ReactNode }) =>
    data.map((row) => <div key={row.id}>{renderRow(row)}</div>),
}));

test('a code is found on whichever page it stands', async () => {
  // Each of the three pages holds one promo, so CODE3 can't be found before the last is loaded.
  jest.mocked(api.getPublicPromos).mockImplementation(async (page) => {
    const data = [{ id: page, name: `Promo ${page}`, code: `CODE${page}` }];
    return { ok: true, status: 200, data: { data, lastPage: 3 }, problem: null } as never;
  });
  render(<AvailablePromosScreen />);
  // Lets the first page arrive. The single call counted next shows that nothing more loads before
  // somebody types.
  await act(async () => {});
  expect(api.getPublicPromos).toHaveBeenCalledTimes(1);
  await act(async () => fireEvent.change(screen.getByRole('textbox'), { target: { value: 'code3' } }));
  expect(await screen.findByText('Promo 3')).toBeTruthy();
});
