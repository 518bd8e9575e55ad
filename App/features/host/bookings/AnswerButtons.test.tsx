/*
 * Opens the window for declining, takes the buttons away and looks at the messages shown. The two
 * cases differ in whether the page still has the focus, which is how the component tells a
 * withdrawn request from a page that was left.
 */
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react';
import { AnswerButtons } from './AnswerButtons';

jest.mock('App/ui/windows/flashMessage');
// The window's content plays no part here: the component keeps in its own state that it is open.
jest.mock('./RejectReasonModal', () => ({ RejectReasonModal: () => null }));

test.each([
  ['reads that the request is over if it ends', true],
  ['reads nothing of that kind if they leave the page', false],
])('a host with an open window to decline %s', (_, isFocused) => {
  // Both cases share this mock, so calls from the first would count in the second.
  jest.mocked(showFlashMessage).mockClear();
  const navigation = { isFocused: () => isFocused } as NavigationProp<ParamListBase>;
  const { unmount } = render(
    <NavigationContext value={navigation}>
      <AnswerButtons bookingId={1} loading={false} accept={jest.fn()} reject={jest.fn()} />
    </NavigationContext>,
  );
  fireEvent.click(screen.getByRole('button', { name: 'decline_btn' }));
  unmount();
  expect(jest.mocked(showFlashMessage).mock.calls).toEqual(isFocused ? [['request_over', 'warning']] : []);
});
