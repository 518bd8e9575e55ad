/*
 * Renders the tab strip with one hidden tab and checks its counts, its callback and its selection.
 */
import { sample } from 'App/base/translations/sample';
import { fireEvent, render, screen } from '@testing-library/react';
import { HorizontalTabs } from './HorizontalTabs';

const tabs = [
  { key: 'quotes', name: sample('Quotations'), count: 2 },
  { key: 'claims', name: sample('Claims') },
  { key: 'policies', name: sample('My Policies'), count: 0 },
];

/**
 * The text of a tab includes its count, so one comparison covers names, order, hidden tabs and
 * counts.
 */
const names = () => screen.getAllByRole('tab').map((tab) => tab.textContent);

test('shows counts, hides tabs and reports the pressed one', () => {
  const onTabPress = jest.fn();
  const strip = { tabs, onTabPress, selectedKey: 'quotes', hideTabs: ['claims'] };
  const { rerender } = render(<HorizontalTabs {...strip} />);
  expect(names()).toEqual(['Quotations (2)', 'My Policies (0)']);
  rerender(<HorizontalTabs {...strip} hideCount />);
  expect(names()).toEqual(['Quotations (2)', 'My Policies']);

  fireEvent.click(screen.getByRole('tab', { name: 'My Policies' }));
  expect(onTabPress).toHaveBeenCalledWith('policies');
  // The press has changed nothing here, because the strip leaves the selection to its parent, and
  // this parent still passes `quotes`.
  expect(screen.getByRole('tab', { selected: true }).textContent).toBe('Quotations (2)');
});
