/*
 * Drags a slider's thumb with made-up mouse events, then scrolls the page, and checks which value
 * was reported last.
 */
import { createEvent, fireEvent, render, screen } from '@testing-library/react';
import { Slider } from './Slider';

// Moving 40 points sideways beats both `PULL` and the drift of 30. Moving 4 does not exceed
// `PULL`, so the scroll undoes the drag.
test.each([
  ['stays where a finger has pulled it, even if that finger drifts and the page could scroll', 40, 10],
  ['goes back when the finger was scrolling the page', 4, 0],
])('the thumb %s', (_, sideways, last) => {
  const onChange = jest.fn();
  render(<Slider labels={['Price']} minimumValue={0} maximumValue={10} values={[0]} onChange={onChange} />);
  // The slider's last child is the layer above the thumbs that takes the touches.
  const place = screen.getByRole('slider').parentElement?.lastElementChild ?? document.body;
  const point = (kind: 'mouseDown' | 'mouseMove', x: number, y: number) => {
    const event = createEvent[kind](place, { buttons: 1 });
    Object.defineProperties(event, { pageX: { value: x }, pageY: { value: y } });
    fireEvent(place, event);
  };
  point('mouseDown', 0, 0);
  point('mouseMove', sideways, 5);
  point('mouseMove', sideways, 30);
  fireEvent.scroll(document.body);
  expect(onChange).toHaveBeenLastCalledWith([last]);
});
