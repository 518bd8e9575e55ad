import type { Point, Region } from 'App/platform/map/types';
import type { ListingLocation } from 'App/services/records';
import { MapFrame } from 'App/ui/pages/MapFrame';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

interface ApproximateLocationMapProps {
  /** The radius is in metres. */
  circle: { center: Point; radius: number };
  region: Region;
  /** Its `addressLine2` names the area. */
  location: ListingLocation;
  /** The car is booked, or the viewer's own: nothing more will be told after a booking. */
  rent?: boolean;
}

/** Roughly where a car is whose host does not show the exact place. */
export const ApproximateLocationMap = ({ circle, region, location, rent }: ApproximateLocationMapProps) => (
  <View style={styles.area}>
    <MapFrame isFixed firstRegion={region} circle={{ ...circle, fill: '#D4C9E9', outline: Colors.primary }} />
    <View style={styles.box}>
      <AppText bold>{location.addressLine2}</AppText>
      {!rent && <AppText tKey="exact_location_after_booking" small lighter />}
    </View>
  </View>
);

const styles = StyleSheet.create({
  area: { height: 250, overflow: 'hidden' },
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
