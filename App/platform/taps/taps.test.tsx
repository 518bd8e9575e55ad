/*
 * Plays taps against the guard for hasty second taps, at moments that the tests set themselves.
 * Two tests click on rendered buttons and count what gets through; the last asks `isSecondTap`
 * directly, with clocks that disagree. The last tap and the last change are kept by the module, so
 * they carry over from one test to the next.
 */
import { chooseAction } from 'App/platform/alert';
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { ignoreQuickTap, TapArea, unlessQuick } from './index';
import * as onPhones from './index.native';
import { isSecondTap } from './secondTap';

/** The same for the taps and for the app, however busy the machine is. */
function setTime(milliseconds: number): void {
  // Both clocks move together, as `isSecondTap` goes by the shorter of two spans, one from each
  // clock.
  jest.spyOn(Event.prototype, 'timeStamp', 'get').mockReturnValue(milliseconds);
  jest.spyOn(performance, 'now').mockReturnValue(milliseconds);
}

test('a hasty second tap neither answers what the first one opened nor presses what lies below', async () => {
  const answers: number[] = [];
  const open = jest.fn(async () =>
    answers.push(await chooseAction(['Camera', 'Cancel'], { cancelIndex: 1 })),
  );
  render(
    <TapArea>
      <button type="button" aria-label="Add" onClick={open} />
    </TapArea>,
  );
  const add = screen.getByRole('button', { name: 'Add' });
  setTime(1000);
  await userEvent.click(add);
  const sheet = await screen.findByRole('dialog');
  await userEvent.click(sheet);
  expect(answers).toEqual([]);

  // 500 ms after the sheet opened is just enough, as only shorter spans are held back. Add is then
  // clicked at the moment the sheet closes, and stays silent.
  setTime(1500);
  await userEvent.click(screen.getByRole('button', { name: 'Camera' }));
  await userEvent.click(add);
  expect(answers).toEqual([0]);
  expect(open).toHaveBeenCalledTimes(1);

  // No pointer goes down for Enter, so the last tap still counts as hasty. The click passes
  // because its `detail` is 0.
  add.focus();
  await userEvent.keyboard('{Enter}');
  expect(open).toHaveBeenCalledTimes(2);
});

/** In browsers the area itself stops such clicks; on phones the buttons ask. */
test.each([
  ['browsers', { TapArea, unlessQuick }],
  ['phones', onPhones],
])('on %s, a tap right after a change presses nothing at the place of the last one', async (_, taps) => {
  const press = jest.fn();
  render(
    <taps.TapArea>
      <button type="button" aria-label="Pay" onClick={taps.unlessQuick(press)} />
    </taps.TapArea>,
  );
  const tap = (at: number, clientX = 100) => {
    setTime(at);
    const target = screen.getByRole('button', { name: 'Pay' });
    return userEvent.pointer({
      keys: '[MouseLeft]',
      target,
      coords: { clientX, clientY: 0, pageX: clientX, pageY: 0 },
    });
  };
  await tap(10_000);
  setTime(10_150);
  ignoreQuickTap();
  // 300 ms after the change at 10,150, and at the same place: ignored. The next tap comes after
  // 310 ms but 100 points away, the last one after 510 ms.
  await tap(10_450);
  expect(press).toHaveBeenCalledTimes(1);
  await tap(10_460, 200);
  expect(press).toHaveBeenCalledTimes(2);
  await tap(10_660, 200);
  expect(press).toHaveBeenCalledTimes(3);
});

test.each([
  ['the tap before the change', { seenAt: 3000, next: 3200 }],
  ['the tap after it', { seenAt: 0, next: 200 }],
])('a busy app that sees %s late ignores the second one all the same', (_, { seenAt, next }) => {
  const clock = jest.spyOn(performance, 'now');
  const tap = (at: number, seen: number) => {
    clock.mockReturnValue(seen);
    return isSecondTap({ x: 0, y: 0, at });
  };
  // In the first row the change is at 3100 by the app's clock and 100 by that of the events. The
  // tap at 3200 is then 3100 ms or 100 ms late, and the shorter span decides.
  tap(0, seenAt);
  clock.mockReturnValue(seenAt + 100);
  ignoreQuickTap();
  expect(tap(next, 3200)).toBe(true);
});
