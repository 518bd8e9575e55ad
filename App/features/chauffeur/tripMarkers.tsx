/*
 * Builds the markers of the trip map as plain data with a small view in each. The device's
 * position comes first, then the ends of the trip, whose presses are reported through one onPress
 * with the name of the end. Nothing is kept between calls: the list follows from the arguments
 * alone.
 */
import type { MapMarker } from 'App/platform/map/types';
import type { Place } from 'App/services/records';
import type { WheelMateAddress } from 'App/services/records/chauffeur';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import type { Picture } from 'App/ui/theme/images/picture';
import { Shadows } from 'App/ui/theme/shadows';
import { StyleSheet, View } from 'react-native';
import { pointOf } from './mapLines';
import type { TripEnd } from './params';

const OwnPosition = () => (
  <View style={styles.disc}>
    <View style={styles.dot} />
  </View>
);

/**
 * The address stands in a box above the picture, so the picture's lower edge marks the place.
 */
const PointLabel = ({ text, picture }: { text: string; picture: Picture }) => (
  <View style={styles.point}>
    <View style={styles.label}>
      <AppText small dark numberOfLines={1} style={styles.text}>
        {text}
      </AppText>
      <PictureView picture={Images.rightAngle} size={16} />
    </View>
    <PictureView picture={picture} size={40} />
  </View>
);

interface TripMarkers {
  own?: Place;
  pickup?: WheelMateAddress;
  dropoff?: WheelMateAddress;
  onPress: (end: TripEnd) => void;
}

const PICTURES = { pickup: Images.wm_dropoff_point, dropoff: Images.pickup_point };

/** The device's position and, once both are chosen, the ends of the trip. A press on an end changes it. */
export function tripMarkers({ own, pickup, dropoff, onPress }: TripMarkers): MapMarker[] {
  const markers: MapMarker[] = [];
  if (own) {
    // Anchored at its centre, because the dot in the middle of the disc is the position.
    markers.push({ id: 'own', ...pointOf(own.geo.coordinates), anchor: 'center', view: <OwnPosition /> });
  }
  // A drop-off gets a marker even without a pick-up, but a pick-up only beside a drop-off. With a
  // pick-up alone, the object stays empty and the loop adds nothing.
  const ends = { ...(dropoff && { dropoff }), ...(pickup && dropoff && { pickup }) };
  // Object.entries types its keys as plain strings; the cast restores the names of the ends, which
  // PICTURES and onPress need.
  for (const [end, address] of Object.entries(ends) as [TripEnd, WheelMateAddress][]) {
    const text = [address.addressLine1, address.addressLine2].join(',');
    markers.push({
      id: end,
      label: text,
      anchor: 'bottom',
      ...pointOf(address.geo.coordinates),
      view: <PointLabel text={text} picture={PICTURES[end]} />,
      onPress: () => onPress(end),
    });
  }
  return markers;
}

/**
 * The disc is wide, so it lets presses through to what lies below it. The text may shrink, which
 * cuts a long address within the 150 of the label and leaves room for the small picture beside it.
 */
const styles = StyleSheet.create({
  disc: {
    width: 100,
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 50,
    backgroundColor: 'rgba(133, 82, 242, 0.2)',
    pointerEvents: 'none',
  },
  dot: { width: 14, height: 14, borderRadius: 7, backgroundColor: Colors.primary },
  point: { alignItems: 'center', gap: 4 },
  label: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: 150,
    paddingVertical: 6,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: Colors.snow,
    boxShadow: Shadows.floating,
  },
  text: { flexShrink: 1 },
});
