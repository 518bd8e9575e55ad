import { readAs } from 'App/base/shape';
import { addShippedTexts } from 'App/base/translations/catalogue';
import { en } from 'App/base/translations/en';
import { openRoute } from 'App/navigation/openRoute';
import { api } from 'App/services/api';
import { PublicProfile } from 'App/services/records/profile';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { UserProfileModal } from './UserProfileModal';

jest.mock('App/services/api', () => ({ api: { getUserProfile: jest.fn() } }));
jest.mock('App/navigation/openRoute', () => ({ openRoute: jest.fn() }));
jest.mock('App/ui/windows/flashMessage', () => ({
  ...jest.requireActual('App/ui/windows/flashMessage'),
  showFlashMessage: jest.fn(),
}));

const getUserProfile = jest.mocked(api.getUserProfile as unknown as jest.Mock);
const setVisible = jest.fn();
const farid = { uuid: 'farid', firstName: 'Farid', lastName: 'Ismail', attributions: [] };
const car = (uuid: string) => ({ uuid, model: { name: uuid, brand: { name: 'Honda' } } });
const review = (text: string) => ({ rating: 5, review: text });
const answer = readAs(PublicProfile, {
  bookings: 3,
  bookingsHosted: 7,
  renterRatings: { average: 5, count: 1 },
  renterReviews: [review('A clean car')],
  listings: [car('City'), car('Jazz')],
});

beforeAll(() => addShippedTexts({ en }));
beforeEach(() => jest.clearAllMocks());

async function open(props: Partial<ComponentProps<typeof UserProfileModal>> = {}) {
  render(<UserProfileModal visible type="host" user={farid} setVisible={setVisible} {...props} />);
  await act(async () => undefined);
}

test('the profile of a host shows their other cars, and opens them for the same days', async () => {
  getUserProfile.mockResolvedValue(answer);
  await open({ activeCarUUID: 'City', dateTime: { startDate: '2026-03-05' } });
  for (const text of ['Hosted 7 trips', 'A clean car']) expect(screen.getByText(text)).toBeTruthy();
  expect(screen.queryByText('Honda City')).toBeNull();
  fireEvent.click(screen.getByText('Honda Jazz'));
  expect(openRoute).toHaveBeenCalledWith(
    'ProfileCarDetailsScreen',
    expect.objectContaining({ id: 'Jazz', startDate: '2026-03-05' }),
  );
  expect(setVisible).toHaveBeenCalledTimes(1);
});

test('the profile of a guest shows what hosts said of them, and no cars', async () => {
  getUserProfile.mockResolvedValue(answer);
  await open({ type: 'guest' });
  expect(screen.getByText('3 bookings')).toBeTruthy();
  for (const text of ['A clean car', 'Honda City']) expect(screen.queryByText(text)).toBeNull();
});

test.each([500, 404])(
  'a profile that fails to load (%i) closes the window once, with a message',
  async (status) => {
    getUserProfile.mockResolvedValue({ ok: false, status, problem: 'SERVER_ERROR', data: {} });
    await open();
    expect(setVisible).toHaveBeenCalledTimes(1);
    expect(showFlashMessage).toHaveBeenCalledTimes(1);
  },
);
