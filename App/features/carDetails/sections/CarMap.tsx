/*
 * Puts a map on the car's page a moment after the rest, with an empty box of fixed height in its
 * place until then. Once due, `disableLocation` chooses between a map of an area around the car
 * and one of its location.
 */
import type { ListingLocation } from 'App/services/records';
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ApproximateLocationMap } from '../ApproximateLocationMap';
import { CarLocationMap } from '../CarLocationMap';
import { areaOf } from '../carArea';

/** The page comes first: a map is heavy. */
const WAIT = 800;

/** Where the car stands, as exactly as its host allows. */
export function CarMap({ location }: { location: ListingLocation }) {
  const window = useWindowDimensions();
  const [isDue, setDue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setDue(true), WAIT);
    // Leaving the page early cancels the timer, so no state is set after unmount.
    return () => clearTimeout(timer);
  }, []);
  const { latitude, longitude, disableLocation } = location;
  // Compared with undefined because 0 is a valid coordinate.
  if (latitude === undefined || longitude === undefined) return null;
  if (!isDue) return <View style={styles.place} />;
  return disableLocation ? (
    <ApproximateLocationMap {...areaOf({ latitude, longitude }, window)} location={location} rent={false} />
  ) : (
    <CarLocationMap location={location} />
  );
}

const styles = StyleSheet.create({ place: { height: 250 } });
