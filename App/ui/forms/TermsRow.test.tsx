/*
 * Checks that the two links in the sentence open their pages without agreeing, while the other
 * words and the circle agree.
 */
import { sample } from 'App/base/translations/sample';
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { TermsRow } from './TermsRow';

test('the words agree as the circle does, and the links among them only open their pages, by keys too', async () => {
  const [onAgree, onOpenTerms, onOpenPrivacy] = [jest.fn(), jest.fn(), jest.fn()];
  render(
    <TermsRow
      texts={[sample('I accept'), sample('the terms'), sample('and'), sample('the policy')]}
      isAgreed={false}
      {...{ onAgree, onOpenTerms, onOpenPrivacy }}
    />,
  );
  await userEvent.click(screen.getByRole('link', { name: 'the terms' }));
  screen.getByRole('link', { name: 'the policy' }).focus();
  await userEvent.keyboard('{Enter}');
  expect(onOpenTerms).toHaveBeenCalledTimes(1);
  expect(onOpenPrivacy).toHaveBeenCalledTimes(1);
  expect(onAgree).not.toHaveBeenCalled();
  await userEvent.click(screen.getByText(/^I accept/));
  await userEvent.click(screen.getByRole('checkbox'));
  // Nothing renders the row again, so `isAgreed` stays false and both presses ask for true. If a
  // press on the circle also reached the row around it, there would be a third call.
  expect(onAgree.mock.calls).toEqual([[true], [true]]);
});
