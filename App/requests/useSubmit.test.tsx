/*
 * Drives `useSubmit` with a navigation object made by hand, so that a test decides when the screen
 * is covered, when it is back in view and when a request is answered. `open` renders the hook and
 * sends the first request at once, which then hangs until `answer` resolves it. The tests count
 * the calls of `send` and `onDone` and read the messages off a mock, whose returned `endMessage`
 * shows when one was taken away.
 */
import { TapArea } from 'App/platform/taps';
import type { Outcome } from 'App/services/refusal';
import { endEarlierLogIn } from 'App/services/session';
import { showMessage } from 'App/ui/windows/flashMessage';
import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { act, render, renderHook, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { ReactNode } from 'react';
import { useSubmit } from './useSubmit';

jest.mock('App/ui/windows/flashMessage');
const endMessage = jest.fn();
beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(showMessage).mockReturnValue(endMessage);
});

/** A screen with a request under way. */
function open(own: Partial<Parameters<typeof useSubmit>[0]> = {}) {
  let isFocused = true;
  const returns = new Set<() => void>();
  // One resolver for each call of `send`, in order, so the length tells how many requests went
  // out.
  const answers: ((outcome: Outcome) => void)[] = [];
  const onDone = jest.fn();
  const send = () => new Promise<Outcome>((answer) => answers.push(answer));
  const addListener = (event: string, listener: () => void) => {
    // The hook's listener removes itself while `comeBack` runs through this set, which a Set
    // allows.
    if (event === 'focus') returns.add(listener);
    return () => returns.delete(listener);
  };
  const navigation = { isFocused: () => isFocused, addListener };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <NavigationContext value={navigation as unknown as NavigationProp<ParamListBase>}>
      {children}
    </NavigationContext>
  );
  // `own` comes last, so a test can replace `send` or `onDone`.
  const { result, unmount } = renderHook(() => useSubmit({ send, onDone, ...own }), { wrapper });
  act(() => void result.current.submit());
  return {
    result,
    answers,
    onDone,
    unmount,
    openAnother: () => {
      isFocused = false;
    },
    comeBack: () =>
      act(async () => {
        // Set before the listeners run, since `endWhenBack` asks `isHere()` after the event and
        // must find the screen in view. The async `act` also lets that code, which goes on after a
        // promise, finish before the test looks.
        isFocused = true;
        for (const listener of returns) listener();
      }),
    answer: (outcome: Outcome) => act(async () => answers.at(-1)?.(outcome)),
  };
}

test('a second press does nothing until the answer is there; then it hides the message about the first one', async () => {
  const { result, answers, answer } = open();
  act(() => void result.current.submit());
  expect(answers).toHaveLength(1);
  expect(result.current.isSending).toBe(true);
  await answer({ kind: 'failed' });
  expect(result.current.isSending).toBe(false);
  // The first attempt had no message to end. The one that `failed` has shown stays until the next
  // attempt calls `endMessage`.
  expect(endMessage).not.toHaveBeenCalled();
  act(() => void result.current.submit());
  expect(answers).toHaveLength(2);
  expect(endMessage).toHaveBeenCalledTimes(1);
});

test('a double tap sends once, and so does a tap right after the answer, however fast that comes', async () => {
  // The same for the taps and for the app, however slow the machine is.
  let now = 0;
  const clocks = [
    jest.spyOn(Event.prototype, 'timeStamp', 'get').mockImplementation(() => now),
    jest.spyOn(performance, 'now').mockImplementation(() => now),
  ];
  let wait = 0;
  // The clock moves on before the answer is there. In the second round the tap guard set at the
  // start is then 3000 ms old, so only the one set after the answer can stop the second click.
  const send = jest.fn(async () => {
    now += wait;
    return { kind: 'refused', refusal: {} } as const;
  });
  const { result } = renderHook(() => useSubmit({ send }));
  render(
    <TapArea>
      <button type="button" onClick={() => void result.current.submit()} />
    </TapArea>,
  );
  for (wait of [0, 3000]) {
    now += 1000;
    await userEvent.click(screen.getByRole('button'));
    // Lets the answer arrive, so that `running` is empty again and can't be what holds back the
    // next click.
    await act(async () => {});
    await userEvent.click(screen.getByRole('button'));
  }
  expect(send).toHaveBeenCalledTimes(2);
  for (const clock of clocks) clock.mockRestore();
});

const elsewhere = { done: 'password_changed', failed: 'password_not_confirmed' } as const;

// The columns are how the form is left, the options, what happens before the return, and the
// expected calls of `onDone`. Its second argument is true only where `elsewhere.done` was given.
test.each<[string, 'unmount' | 'openAnother', Parameters<typeof open>[0], () => void, unknown[][]]>([
  ['is over when its sender comes back', 'openAnother', {}, () => {}, [['ok', false]]],
  ['is over without a second message', 'openAnother', { elsewhere }, () => {}, [['ok', true]]],
  ['leads nobody on who has closed it', 'unmount', {}, () => {}, []],
  ['does nothing to somebody else', 'openAnother', {}, endEarlierLogIn, []],
])('a form that was left before its answer came %s', async (_, leave, own, change, ends) => {
  const { answer, onDone, comeBack, ...screen } = open(own);
  screen[leave]();
  await answer({ kind: 'done', data: 'ok' });
  expect(onDone).not.toHaveBeenCalled();
  change();
  await comeBack();
  // A second return must not end the form again: the focus listener is gone after the first.
  await comeBack();
  expect(onDone.mock.calls).toEqual(ends);
});

// The screen stays in view, so the default handlers speak. An outcome's own text wins over the
// translation keys, and "cancelled" matches no branch of `attempt`.
test.each<[Outcome, string[]]>([
  [{ kind: 'done', data: 'ok' }, []],
  [{ kind: 'refused', refusal: { message: 'Taken' } }, ['Taken']],
  [{ kind: 'refused', refusal: {} }, ['something_went_wrong']],
  [{ kind: 'failed' }, ['something_went_wrong']],
  [{ kind: 'failed', isLost: true }, ['network_error']],
  [{ kind: 'failed', message: 'Wait a minute' }, ['Wait a minute']],
  [{ kind: 'cancelled' }, []],
])('%j shows the message %j', async (outcome, told) => {
  const { answer } = open();
  await answer(outcome);
  expect(jest.mocked(showMessage).mock.calls.map(([{ message }]) => message)).toEqual(told);
});

// A lost answer counts as unknown even with a message, so "Press again" is dropped. Only a failure
// that has a reason and was not lost uses `failed`, with the reason as description.
test.each<[Outcome, string, string | undefined]>([
  [{ kind: 'failed', isLost: true, message: 'Press again' }, 'wm_maybe_booked', undefined],
  [{ kind: 'failed' }, 'wm_maybe_booked', undefined],
  [{ kind: 'failed', message: 'Your card was declined' }, 'wm_not_booked', 'Your card was declined'],
])('whoever has left the screen reads after %j: %s', async (outcome, message, description) => {
  const { answer, openAnother } = open({
    elsewhere: { failed: 'wm_not_booked', unknown: 'wm_maybe_booked' },
  });
  openAnother();
  await answer(outcome);
  expect(showMessage).toHaveBeenCalledWith(expect.objectContaining({ message, description }));
});
