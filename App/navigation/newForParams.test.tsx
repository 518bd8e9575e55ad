/*
 * Checks the wrapper that gives a screen a new key when its parameters change, by comparing DOM
 * nodes: the same node means that the state was kept.
 */
import { render, screen } from '@testing-library/react';
import { type ComponentType, useState } from 'react';
import { Text } from 'react-native';
import { newForParams } from './newForParams';

type Props = { route: { params?: { tab: string } } };

const Bookings = ({ route }: Props) => {
  // Later parameters are ignored here, so without a new key "active" would stay.
  const [tab] = useState(route.params?.tab ?? 'active');
  return <Text>{tab}</Text>;
};

test('a screen follows new parameters, and keeps its state while they stay', () => {
  const Screen = newForParams(Bookings as ComponentType) as ComponentType<Props>;
  const params = { tab: 'upcoming' };
  const { rerender } = render(<Screen route={{}} />);
  const first = screen.getByText('active');
  rerender(<Screen route={{}} />);
  expect(screen.getByText('active')).toBe(first);

  rerender(<Screen route={{ params }} />);
  const second = screen.getByText('upcoming');
  rerender(<Screen route={{ params }} />);
  expect(screen.getByText('upcoming')).toBe(second);
  // An equal copy is still another object, so the key moves from 1 to 2 and the node is replaced.
  rerender(<Screen route={{ params: { ...params } }} />);
  expect(screen.getByText('upcoming')).not.toBe(second);
});
