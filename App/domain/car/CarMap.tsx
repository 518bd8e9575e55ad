import type { ListingLocation } from 'App/services/records';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ApproximateLocationMap } from './ApproximateLocationMap';
import { CarLocationMap } from './CarLocationMap';
import { areaOf } from './carArea';

/** The page comes in smoothly first: a map is heavy. */
const WAIT = 800;

interface CarMapProps {
  location: ListingLocation;
  /** The guest has booked the car: nothing more will be told later. */
  rent?: boolean;
}

/** Where the car stands, as exactly as its host lets others know. */
export function CarMap({ location, rent }: CarMapProps) {
  const window = useWindowDimensions();
  const [isDue, setDue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setDue(true), WAIT);
    return () => clearTimeout(timer);
  }, []);
  const { latitude, longitude, disableLocation } = location;
  if (latitude === undefined || longitude === undefined) return null;
  const map = disableLocation ? (
    <ApproximateLocationMap location={location} rent={rent} {...areaOf({ latitude, longitude }, window)} />
  ) : (
    <CarLocationMap location={location} />
  );
  return <View style={styles.frame}>{isDue ? map : <LoadingIndicator />}</View>;
}

const styles = StyleSheet.create({
  frame: {
    height: 250,
    overflow: 'hidden',
    borderRadius: Metrics.borderRadius,
    backgroundColor: Colors.lightGreyLight,
  },
});
