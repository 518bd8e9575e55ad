/*
 * Renders the phone's map over a mocked library and checks the bounds that `fitPoints` hands to
 * the camera for two points almost in one place.
 */
import { render } from '@testing-library/react';
import { createRef, type ReactNode, type RefObject } from 'react';
import { MapView } from './index.native';
import type { MapHandle } from './types';

/**
 * Jest moves mocks above the imports, and lets them use outer variables only if their names begin
 * with "mock".
 */
const mockFitBounds = jest.fn();

jest.mock('@maplibre/maplibre-react-native', () => ({
  Map: ({ children }: { children: ReactNode }) => children,
  Camera: ({ ref }: { ref: RefObject<object> }) => {
    ref.current = { fitBounds: mockFitBounds };
    return null;
  },
}));

test('a phone’s map still shows the streets when the driver has arrived', () => {
  const map = createRef<MapHandle>();
  const door = { latitude: 3.1, longitude: 101.7 };
  render(<MapView ref={map} mapStyle="" firstRegion={{ ...door, latitudeDelta: 1, longitudeDelta: 1 }} />);
  map.current?.fitPoints([door, { ...door, latitude: 3.1001 }], 40);
  const [west, south, east, north] = mockFitBounds.mock.lastCall[0];
  // The points share a longitude, so without a least span this would be 0.
  expect(east - west).toBeGreaterThan(0.002);
  expect(north - south).toBeGreaterThan(0.002);
});
