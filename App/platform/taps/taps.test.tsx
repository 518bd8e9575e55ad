import { chooseAction } from 'App/platform/alert';
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { TapArea } from './index';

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
  const now = jest.spyOn(Event.prototype, 'timeStamp', 'get').mockReturnValue(1000);
  await userEvent.click(add);
  const sheet = await screen.findByRole('dialog');
  await userEvent.click(sheet);
  expect(answers).toEqual([]);

  now.mockReturnValue(1400);
  await userEvent.click(screen.getByRole('button', { name: 'Camera' }));
  await userEvent.click(add);
  expect(answers).toEqual([0]);
  expect(open).toHaveBeenCalledTimes(1);

  add.focus();
  await userEvent.keyboard('{Enter}');
  expect(open).toHaveBeenCalledTimes(2);
});
