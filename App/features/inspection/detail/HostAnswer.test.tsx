/*
 * Plays the host's answer through the rendered component, with navigation and the request replaced
 * by mocks. `readAgain` stands for the state on the server, so each test decides what the host's
 * answer meets there. The tests share one `send` mock, which the later ones reset before they
 * count its calls.
 */
import { openRoute } from 'App/navigation/openRoute';
import { api } from 'App/services/api';
import type { Booking, BookingInspection } from 'App/services/records';
import { FlashMessage } from 'App/ui/windows/flashMessage';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { HostAnswer } from './HostAnswer';

jest.mock('App/navigation/openRoute', () => ({ openRoute: jest.fn() }));
jest.mock('App/services/api', () => ({ api: { responseInspection: jest.fn() } }));

/**
 * The loose signature lets the tests resolve the mock with plain objects instead of fully typed
 * answers.
 */
const send = jest.mocked<(answer: never) => Promise<unknown>>(api.responseInspection);
const failure = { ok: false, status: 500, problem: 'SERVER_ERROR', data: { message: 'x' } };
const success = { ok: true, status: 204, problem: null, data: null };

const inspection: BookingInspection = {
  id: 42,
  bookingId: 7,
  type: 'start',
  status: 'pending',
  mileage: 45_210,
  inspectionMedia: [{ id: 1, type: 'covers', media: { id: 1, url: 'https://cdn.test/1.jpg?key=a' } }],
  damages: [],
};
/**
 * Takes the last button of that name, since an open dialog may repeat one that is already on the
 * page.
 */
const press = (name: string) => fireEvent.click(screen.getAllByRole('button', { name }).at(-1) as Element);
/**
 * Uses `queryByText`, which gives null for a missing text where `getByText` would throw.
 */
const isHidden = (text: string) => expect(screen.queryByText(text)).toBeNull();

test('the host leaves the page only once their answer has arrived, and only a rejection has a reason', async () => {
  // Stays pending with the same content throughout, so neither reading stops an answer from being
  // sent.
  const readAgain = jest.fn(async () => inspection);
  render(<HostAnswer booking={{ id: 7 } as Booking} inspection={inspection} readAgain={readAgain} />);
  press('reject_btn');
  await act(async () => press('okay_btn'));
  expect(screen.getByText('inspection_reject_missing')).toBeTruthy();
  await act(async () => fireEvent.click(screen.getByRole('checkbox', { name: 'car_damage' })));
  await act(async () => press('okay_btn'));
  expect(screen.getByText('inspection_host_reject_popup')).toBeTruthy();
  press('cancel_btn');
  isHidden('inspection_host_reject_popup');
  expect(screen.getByRole<HTMLTextAreaElement>('textbox').value).toBe('car_damage');

  // The first answer fails and the second succeeds. The rejection therefore reads the inspection
  // twice, once before sending and once after the failure, and the host stays on the page.
  send.mockResolvedValueOnce(failure).mockResolvedValueOnce(success);
  await act(async () => press('okay_btn'));
  press('confirm_btn');
  await waitFor(() => expect(readAgain).toHaveBeenCalledTimes(2));
  await screen.findByRole('button', { name: 'accept_btn' });
  expect(openRoute).not.toHaveBeenCalled();

  press('accept_btn');
  press('confirm_btn');
  await waitFor(() => expect(openRoute).toHaveBeenLastCalledWith('BookingDetailsScreen', { bookingId: 7 }));
  const to = { bookingId: 7, type: 'start' };
  // Both requests are listed in order: the failed rejection with its reason, then the acceptance
  // without one.
  expect(send.mock.calls).toEqual([
    [{ ...to, status: 'rejected', reason: 'Car damage' }],
    [{ ...to, status: 'accepted' }],
  ]);
});

// The last column is the number of requests expected. `1.jpg?key=b` and `1.jpg?key=a` are equal
// once cut at the question mark, so one answer goes out. `2.jpg` differs, so none does.
test.each([
  ['a new signature of the same photo', { url: 'https://cdn.test/1.jpg?key=b' }, 1],
  ['another photo', { url: 'https://cdn.test/2.jpg' }, 0],
])('a host accepts, and by then the inspection has %s', async (_, media, answers) => {
  // Only the address is swapped. Type, damages and mileage stay equal, so the photo alone decides
  // the outcome.
  const [photo] = inspection.inspectionMedia;
  const latest = { ...inspection, inspectionMedia: [{ ...photo, media: { id: 1, ...media } }] };
  const readAgain = jest.fn(async () => latest as BookingInspection);
  // Clears the calls of earlier tests as well as any queued results, without which the count below
  // would be off.
  send.mockReset().mockResolvedValue(success);
  render(<HostAnswer booking={{ id: 7 } as Booking} inspection={inspection} readAgain={readAgain} />);
  press('accept_btn');
  await act(async () => press('confirm_btn'));
  expect(send).toHaveBeenCalledTimes(answers);
});

test('a host who says no after the guest has gone on is led to a report', async () => {
  // The page was rendered from a pending inspection, but the fresh reading says accepted. The
  // rejection is then refused before any request.
  const readAgain = jest.fn(async () => ({ ...inspection, status: 'accepted' }) as const);
  render(<HostAnswer booking={{ id: 7 } as Booking} inspection={inspection} readAgain={readAgain} />);
  // Rendered next to the answer because the refusal appears as a flash message, outside
  // `HostAnswer`.
  render(<FlashMessage />);
  await act(async () => press('reject_btn'));
  fireEvent.change(screen.getByRole('textbox'), { target: { value: 'A new scratch' } });
  await act(async () => press('okay_btn'));
  send.mockReset();
  await act(async () => press('confirm_btn'));
  expect(screen.getByText('inspection_reason_for_report')).toBeTruthy();
  expect(send).not.toHaveBeenCalled();
});
