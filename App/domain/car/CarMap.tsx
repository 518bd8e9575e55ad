import type { Point, Region } from 'App/platform/map/types';
import type { ListingLocation } from 'App/services/records';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { MapFrame } from 'App/ui/pages/MapFrame';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

/** Milliseconds. Maps are slow to draw: without the delay the page would stutter while it slides in. */
const MAP_DELAY = 800;

interface CarMapProps {
  location: ListingLocation;
  /** For the car's host, and for a guest who has booked it: leaves out that a booking will show the exact place. */
  rent?: boolean;
}

/** Where the car stands: the exact place, or only the area if the host hides the place. */
export function CarMap({ location, rent }: CarMapProps) {
  const [isMapShown, setMapShown] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setMapShown(true), MAP_DELAY);
    return () => clearTimeout(timer);
  }, []);
  const { latitude, longitude, disableLocation, addressLine2 } = location;
  if (latitude === undefined || longitude === undefined) return null;
  const place = { latitude, longitude };
  const map = disableLocation ? (
    <ApproximateLocationMap place={place} area={addressLine2} rent={rent} />
  ) : (
    <ExactLocationMap place={place} />
  );
  return <View style={styles.frame}>{isMapShown ? map : <LoadingIndicator />}</View>;
}

/** Shows `height` degrees from top to bottom, and as many from side to side as fit the window's shape. */
function useRegionAround({ latitude, longitude }: Point, height: number): Region {
  const window = useWindowDimensions();
  const width = (height * window.width) / window.height;
  return { latitude, longitude, latitudeDelta: height, longitudeDelta: width };
}

interface ApproximateLocationMapProps extends Pick<CarMapProps, 'rent'> {
  place: Point;
  /** Name of the area. */
  area: string | undefined;
}

function ApproximateLocationMap({ place, area, rent }: ApproximateLocationMapProps) {
  const circle = { center: place, radius: 1000, fill: '#D4C9E9', outline: Colors.primary };
  return (
    <>
      <MapFrame isFixed firstRegion={useRegionAround(place, 0.05)} circle={circle} />
      <View style={styles.box}>
        <AppText bold>{area}</AppText>
        {!rent && <AppText tKey="exact_location_after_booking" small lighter />}
      </View>
    </>
  );
}

const PIN = <PictureView picture={Images.pickup_purple} size={40} />;

const ExactLocationMap = ({ place }: { place: Point }) => (
  <MapFrame
    isFixed
    firstRegion={useRegionAround(place, 0.02)}
    markers={[{ id: 'car', ...place, anchor: 'bottom', view: PIN }]}
  />
);

const styles = StyleSheet.create({
  frame: {
    height: 250,
    overflow: 'hidden',
    borderRadius: Metrics.borderRadius,
    backgroundColor: Colors.lightGreyLight,
  },
  box: {
    position: 'absolute',
    top: Metrics.section,
    left: Metrics.section,
    right: 50 - Metrics.section,
    padding: Metrics.halfSection,
    borderRadius: 8,
    backgroundColor: Colors.background,
  },
});
