/*
 * Draws a fixed map with a pin on the car's coordinates, or nothing if either is missing.
 */
import type { ListingLocation } from 'App/services/records';
import { MapFrame } from 'App/ui/pages/MapFrame';
import { PictureView } from 'App/ui/photos/Picture';
import { Images } from 'App/ui/theme/images';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { regionAround } from './carArea';

/**
 * Made once for the module, so each render passes the same element to the map.
 */
const PIN = <PictureView picture={Images.pickup_purple} size={40} />;

/** Where exactly the car stands. */
export function CarLocationMap({ location }: { location: ListingLocation }) {
  // Has to stay above the early return, as hooks must run in the same order on each render.
  const window = useWindowDimensions();
  const { latitude, longitude } = location;
  // Compared with undefined because 0 is a valid coordinate, on the equator or the prime meridian.
  if (latitude === undefined || longitude === undefined) return null;
  const point = { latitude, longitude };
  return (
    <View style={styles.area}>
      <MapFrame
        isFixed
        firstRegion={regionAround(point, 0.02, window)}
        markers={[{ id: 'car', ...point, anchor: 'bottom', view: PIN }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ area: { height: 250, overflow: 'hidden' } });
