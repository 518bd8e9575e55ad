/*
 * Checks a switch row in both of its uses: on its own, where it remembers its state, and bound to
 * a form, where a press must reach `setFieldValue` unless the row is disabled.
 */
import { sample } from 'App/base/translations/sample';
import { fireEvent, render, screen } from '@testing-library/react';
import { FormikSwitchRow } from './FormikSwitchRow';
import { SwitchRow } from './SwitchRow';

test('without a value each press flips the switch and names the row', () => {
  const onSwitch = jest.fn();
  render(<SwitchRow title={sample('Myvi')} data="car-7" onSwitch={onSwitch} />);
  const toggle = screen.getByRole('switch', { name: 'Myvi', checked: false });
  // The row starts as off, so three presses report true, false, true and leave the switch on. A
  // row that forgot its state would report true each time.
  for (let press = 0; press < 3; press += 1) fireEvent.click(toggle);
  expect(onSwitch.mock.calls).toEqual([true, false, true].map((value) => [value, 'car-7']));
  expect(screen.getByRole('switch', { checked: true })).toBe(toggle);
});

test.each([
  [false, [['delivery', true]]],
  [true, []],
])('a form row that is disabled: %s', (disabled, changes) => {
  const setFieldValue = jest.fn();
  render(
    <FormikSwitchRow
      title={sample('Delivery')}
      formikProps={{ values: { delivery: false }, setFieldValue }}
      formikKey="delivery"
      disabled={disabled}
    />,
  );
  fireEvent.click(screen.getByRole('switch'));
  expect(setFieldValue.mock.calls).toEqual(changes);
});
