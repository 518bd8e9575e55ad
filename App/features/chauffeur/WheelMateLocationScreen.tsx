/*
 * Draws the trip's end and the driver's position on a map, with a progress band and the trip's
 * details below. The booking comes from useFreshBooking, and its job id feeds useTracking, which
 * supplies the driver, the way and the arrival. While following is on, each change of the driver
 * fits the map to the way again. Touching the map turns following off, and the centre button turns
 * it back on.
 */
import { useT } from 'App/base/translations/Translator';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import type { MapHandle, MapMarker } from 'App/platform/map/types';
import { MapFrame } from 'App/ui/pages/MapFrame';
import { TitledPage } from 'App/ui/pages/TitledPage';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CentreButton } from './CentreButton';
import { pointOf } from './mapLines';
import type { TrackingParams } from './params';
import { DriverRow, Section, TripPlaces } from './TripParts';
import { driverOf, isOver, statusLabel } from './tripRules';
import { useFreshBooking } from './useDriverBookings';
import { useTracking } from './useTracking';

/**
 * Height of the first region in degrees of latitude. The longitude is scaled by the window's
 * shape: 400 wide and 800 high gives 0.02 * 400 / 800 = 0.01.
 */
const SPAN = 0.02;
/**
 * Room that fitPoints is asked to leave around the way.
 */
const MARGIN = 50;
/**
 * Centre of the first region when the drop-off has no coordinates.
 */
const KUALA_LUMPUR = { latitude: 3.139, longitude: 101.6869 };

/**
 * The radius is half of the width, which makes the square a circle. The inner as const keeps the
 * two alignment values as literal types; as plain strings they would not fit a view style.
 */
const DRIVER_DISC = {
  width: 80,
  height: 80,
  borderRadius: 40,
  backgroundColor: 'rgba(133, 82, 242, 0.15)',
  ...({ alignItems: 'center', justifyContent: 'center' } as const),
};
const DRIVER = (
  <View style={DRIVER_DISC}>
    <PictureView picture={Images.WM_Icon} size={30} />
  </View>
);
const END = <PictureView picture={Images.pickup_point} size={40} />;

/** Follows the driver on the map. */
export default function WheelMateLocationScreen({ route: { params } }: ScreenProps<TrackingParams>) {
  // Both address texts arrive ready-made in the params, so they do not change if the booking is
  // loaded again.
  const { pickupAddressStr, dropoffAddressStr, dropoffAddress } = params;
  const booking = useFreshBooking(params);
  const t = useT();
  const window = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const map = useRef<MapHandle>(null);
  /** Until the member moves the map themselves. */
  const [isFollowing, setFollowing] = useState(true);
  // A booking that is over passes no job id, even if it still has a job.
  const { isUnderWay, way, arrival, driver } = useTracking(isOver(booking) ? undefined : booking.voskJob?.id);

  const showWay = () => {
    // An empty way leaves the map where it is, and the ref is null until the map is mounted.
    if (way.length > 0) map.current?.fitPoints(way, MARGIN);
  };
  // Depends on the driver alone, so turning following on does not fit the map by itself.
  useEffect(() => {
    if (isFollowing) showWay();
  }, [driver]);

  const { coordinates } = dropoffAddress.geo ?? {};
  const end = coordinates ? pointOf(coordinates) : undefined;
  // Rebuilt on each render, and holds nothing when neither point is known. The pin is anchored at
  // its bottom edge and the driver's disc at its centre.
  const markers: MapMarker[] = [];
  if (end) markers.push({ id: 'end', ...end, anchor: 'bottom', view: END, label: dropoffAddressStr });
  if (driver)
    markers.push({ id: 'driver', ...driver, anchor: 'center', view: DRIVER, label: t('wm_driver_here') });
  // A line needs at least two points, so a way of one point can be fitted but is not drawn.
  // onReady fits the way once the map can take it, as the effect may have run too early for that.
  // The band appears only with a driver, and a finished booking's status label takes precedence
  // over the on-the-way text.
  return (
    <TitledPage title="wm_location_title">
      <View style={styles.map}>
        <MapFrame
          ref={map}
          firstRegion={{
            ...(end ?? KUALA_LUMPUR),
            latitudeDelta: SPAN,
            longitudeDelta: (SPAN * window.width) / window.height,
          }}
          markers={markers}
          route={way.length > 1 ? { points: way, color: Colors.primary, width: 3 } : undefined}
          onReady={showWay}
          onTouch={() => setFollowing(false)}
        />
        {!isFollowing && (
          <CentreButton
            label={t('wm_follow')}
            onPress={() => {
              // Fits the map at once instead of waiting for the driver's next move, which is when
              // the effect would do it.
              showWay();
              setFollowing(true);
            }}
          />
        )}
      </View>
      {driverOf(booking) && (
        <View accessibilityLiveRegion="polite" style={styles.band}>
          <AppText
            tKey={
              isOver(booking) ? statusLabel(booking) : isUnderWay ? 'wm_on_the_way' : 'wm_not_arrived_yet'
            }
            caption
            white
            style={styles.progress}
          />
          {arrival && (
            <AppText caption bold white>
              {t('wm_arrival', { value: arrival })}
            </AppText>
          )}
        </View>
      )}
      <Section>
        <DriverRow booking={booking} isReachable={!isOver(booking)} />
      </Section>
      <View style={{ paddingBottom: bottom }}>
        <Section title="wm_tracking_details">
          <TripPlaces pickup={pickupAddressStr} dropoff={dropoffAddressStr} />
        </Section>
      </View>
    </TitledPage>
  );
}

/**
 * The progress text takes up the free width, which pushes the arrival time to the end of the band.
 */
const styles = StyleSheet.create({
  map: { flex: 1 },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 40,
    paddingHorizontal: Metrics.section,
    backgroundColor: Colors.statusPositive,
  },
  progress: { flex: 1 },
});
