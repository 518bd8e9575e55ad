/*
 * Checks the order in which Escape asks the listeners, and that removed ones are no longer asked.
 */
import { fireEvent } from '@testing-library/react';
import { onBackButton } from './index';

test('Escape asks the latest listener first and stops where it was used', () => {
  const asked: string[] = [];
  const answerWith = (name: string, used: boolean) =>
    onBackButton(() => {
      asked.push(name);
      return used;
    });
  const removers = [answerWith('screen', true), answerWith('sheet', true), answerWith('field', false)];
  fireEvent.keyDown(document.body, { key: 'Escape' });
  // 'field' answers false and passes the press on; 'sheet' uses it, so 'screen' isn't asked.
  // splice(0) also empties the list for the next round.
  expect(asked.splice(0)).toEqual(['field', 'sheet']);
  removers[1]?.();
  fireEvent.keyDown(document.body, { key: 'a' });
  fireEvent.keyDown(document.body, { key: 'Escape' });
  expect(asked.splice(0)).toEqual(['field', 'screen']);
  for (const remove of removers) remove();
  fireEvent.keyDown(document.body, { key: 'Escape' });
  expect(asked).toEqual([]);
});
