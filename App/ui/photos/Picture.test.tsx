/*
 * Checks which address `PictureView` shows and what screen readers get. Load and error events are
 * fired by hand. The first test takes one mounted picture through three states, so its steps
 * depend on their order.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { PictureView } from './Picture';

const placeholder = { source: { uri: '/placeholder.svg' } };
const shown = () => screen.getByAltText('Car').getAttribute('src');

test('a remote picture gives way to the fallback when it fails, until another address comes', async () => {
  const car = (picture?: string) => <PictureView picture={picture} fallback={placeholder} label="Car" />;
  const { rerender } = render(car('/gone.jpg'));
  expect(shown()).toBe('/gone.jpg');

  fireEvent.error(screen.getByAltText('Car'));
  expect(shown()).toBe('/placeholder.svg');

  rerender(car('/car.jpg'));
  // The old picture may still stand beside the new one, which comes last. `shown` accepts only a
  // single match, so the load event has to come first.
  fireEvent.load(screen.getAllByAltText('Car').at(-1) as HTMLElement);
  expect(shown()).toBe('/car.jpg');

  rerender(car(undefined));
  fireEvent.load(screen.getAllByAltText('Car').at(-1) as HTMLElement);
  expect(shown()).toBe('/placeholder.svg');
});

test.each([undefined, 'red'])(
  'a picture without a label is hidden from screen readers (tint: %s)',
  (tint) => {
    const { container } = render(<PictureView picture={{ source: { uri: '/tick.svg' }, tint }} />);
    expect(screen.queryAllByRole('img')).toEqual([]);
    expect(container.firstElementChild?.getAttribute('aria-hidden')).toBe('true');
  },
);
