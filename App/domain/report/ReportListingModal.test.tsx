/*
 * Takes the report window through one long scenario: no reason, own words, sending, closing and
 * opening again. `Owner` plays the page around it and feeds it a draft from the real useDraft,
 * while the alert and the position are mocked. The steps build on each other, as the calls of the
 * mocks add up over the whole test.
 */
import { showAlert } from 'App/platform/alert';
import { useDraft } from 'App/requests/drafts';
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { ReportListingModal } from './ReportListingModal';

jest.mock('App/platform/alert', () => ({ showAlert: jest.fn() }));
// Without a position the expected reports hold nothing but a comment.
jest.mock('./useReportPosition', () => ({ useReportPosition: () => null }));

const submit = jest.fn();
const hideModal = jest.fn();
/**
 * The given props are spread last, so a step can override `visible` or set `loading`.
 */
function Owner(props: Partial<ComponentProps<typeof ReportListingModal>>) {
  return <ReportListingModal visible {...{ hideModal, submit }} {...useDraft('report/7')} {...props} />;
}
const sheet = (props = {}) => <Owner {...props} />;
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
const choose = (name: string) => fireEvent.click(screen.getByRole('radio', { name }));
const ownWords = () => screen.getByRole<HTMLTextAreaElement>('textbox');

test('a report needs a reason, and keeps its words while it is sent and after the window was closed', async () => {
  const { rerender } = render(sheet());
  await act(async () => {});
  press('report_btn');
  choose('report_popup_other_option');
  // The first press came with no row chosen: it raised the alert but must not mark the text as
  // missing.
  expect(screen.queryByText('reason_text_missing')).toBeNull();
  press('report_btn');
  expect(showAlert).toHaveBeenCalledTimes(2);
  expect(screen.getByText('reason_text_missing')).toBeTruthy();
  expect(submit).not.toHaveBeenCalled();

  fireEvent.change(ownWords(), { target: { value: 'No number plate' } });
  // The text field goes away with this choice and returns with the next; its words have to survive
  // in the draft.
  choose('report_popup_spam_option');
  choose('report_popup_other_option');
  press('report_btn');
  rerender(sheet({ loading: true }));
  expect(screen.queryByRole('button', { name: 'report_btn' })).toBeNull();
  fireEvent.keyDown(document.body, { key: 'Escape' });
  expect(hideModal).not.toHaveBeenCalled();

  rerender(sheet());
  press('report_btn');
  // One call from before the sending, one from after it: both carry the same words.
  expect(submit.mock.calls).toEqual([[{ comment: 'No number plate' }], [{ comment: 'No number plate' }]]);

  rerender(sheet({ visible: false }));
  rerender(sheet());
  expect(ownWords().value).toBe('No number plate');
});
