/*
 * Lets a member put both ends of a trip on a map, then hands them on with the trip's times. The
 * two points are kept by useTripPoints, and the markers, the drawn way and the panel under the map
 * follow from them. While an end is missing the choosing panel stands there; once both are set,
 * the confirming panel takes its place and leads through confirm to carStep. The search form
 * writes its results back into the same points.
 */
import { useT } from 'App/base/translations/Translator';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import type { MapHandle, Region } from 'App/platform/map/types';
import { useLoaded } from 'App/requests/useLoaded';
import { logEvent } from 'App/services/analytics';
import { api } from 'App/services/api';
import type { WheelMateAddress } from 'App/services/records/chauffeur';
import { useAppSelector } from 'App/state';
import { MapFrame } from 'App/ui/pages/MapFrame';
import { TitledPage } from 'App/ui/pages/TitledPage';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { useEffect, useRef, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { CarSourceDialog } from './CarSourceDialog';
import { CentreButton } from './CentreButton';
import { LocationNotAvailableModal } from './LocationNotAvailableModal';
import { ChoosingPanel, ConfirmingPanel } from './MapPanels';
import { lineOf, pointOf } from './mapLines';
import type { MapParams, TripEnd } from './params';
import { tripMarkers } from './tripMarkers';
import { useCarStep } from './useCarStep';
import { useTripPoints } from './useTripPoints';
import { isSameZone } from './zones';

/** Kuala Lumpur, until the device's position is known. */
const START: Region = { latitude: 3.139, longitude: 101.6869, latitudeDelta: 0.1, longitudeDelta: 0.05 };
const SPAN = 0.02;
const MARGIN = 80;
const RECENT_PLACES = 2;

/**
 * Coordinates are stored longitude first, so index 1 is the latitude. Swapping them would ask for
 * directions between two quite different places.
 */
const positionOf = ({ geo: { coordinates } }: WheelMateAddress) => ({
  lat: coordinates[1],
  lng: coordinates[0],
});

/** The way between the two points, which the map shows whole. */
function useWay(
  map: React.RefObject<MapHandle | null>,
  pickup?: WheelMateAddress,
  dropoff?: WheelMateAddress,
) {
  const ends = pickup && dropoff ? { pickup, dropoff } : null;
  // Only the positions make up the key, so a change to another part of an address does not change
  // it. It is null while an end is missing, the case in which the casts below would be untrue.
  const key = ends && JSON.stringify([ends.pickup.geo, ends.dropoff.geo]);
  const { data } = useLoaded(
    () =>
      api.getDirections(
        positionOf(ends?.pickup as WheelMateAddress),
        positionOf(ends?.dropoff as WheelMateAddress),
      ),
    key,
  );
  // Without a key the loaded line is dropped, so clearing one end also takes the old way off the
  // map.
  const points = key && data ? lineOf(data) : [];
  // Until a line of two or more points is there, the map fits the two ends themselves. `points` is
  // a new array whenever data is read again, so the effect depends on its length and not on the
  // array, which would move the map after every render.
  useEffect(() => {
    if (!ends) return;
    const bothEnds = [ends.pickup, ends.dropoff].map(({ geo }) => pointOf(geo.coordinates));
    map.current?.fitPoints(points.length > 1 ? points : bothEnds, MARGIN, 1000);
  }, [key, points.length]);
  return points;
}

/** Asks where the driver is to come, and where the trip ends. */
export default function WheelMateMapLocationScreen({ route: { params } }: ScreenProps<MapParams>) {
  const { startDate: pickupTime, endDate: dropoffTime } = params.selectedDate;
  const t = useT();
  const map = useRef<MapHandle>(null);
  const window = useWindowDimensions();
  const goBack = useGoBack();
  const [isUnavailable, setUnavailable] = useState(false);
  const [notes, setNotes] = useState('');
  // State keeps the value from the first render: the recent places shown here do not change while
  // the screen stays mounted, even if the store does.
  const [recent] = useState(useAppSelector(({ places }) => places.payload)?.predictions ?? []);
  const carStep = useCarStep();
  const points = useTripPoints(() => setUnavailable(true));
  const { pickup, dropoff, own } = points;
  const way = useWay(map, pickup, dropoff);

  const showOwnPosition = () => {
    if (!own) return;
    // Scaled by the window's shape: a window of 400 by 800 gives 0.02 * 400 / 800 = 0.01 degrees
    // of longitude.
    const longitudeDelta = (SPAN * window.width) / window.height;
    map.current?.showRegion({ ...pointOf(own.geo.coordinates), latitudeDelta: SPAN, longitudeDelta }, 1000);
  };
  // The position may arrive after the map is ready, so its arrival moves the map too. With both
  // ends set the map is left alone, since it then shows the whole way.
  useEffect(() => {
    if (!pickup || !dropoff) showOwnPosition();
  }, [own]);

  const search = (focus?: TripEnd) =>
    openRoute('WheelMatePickupDropoffForm', {
      pickupLocation: pickup,
      dropoffLocation: dropoff,
      focus,
      // The form gets setters instead of returning a result, so each choice goes through
      // `points.place` and its rules about the other end.
      setPickupLocation: (address) => points.place('pickup', address),
      setDropoffLocation: (address) => points.place('dropoff', address),
    });
  // Going back takes two steps once a dropoff is set: the first only clears it and returns to
  // choosing, the next leaves the screen.
  const leave = () => {
    if (!dropoff) return goBack?.();
    points.clearDropoff();
    showOwnPosition();
  };
  const confirm = () => {
    // No driver goes from one area to another, whichever way the two places were chosen.
    if (!pickup || !dropoff || !isSameZone(pickup, dropoff)) return;
    logEvent({ key: 'WM_Address_Set' }, ['leanplum', 'appsflyer']);
    // The notes belong to the pickup alone. They are spread in last, so they replace any the
    // address already had, even when left empty.
    carStep.goOn({
      pickupAddress: { ...pickup, notes },
      dropoffAddress: dropoff,
      pickupTime,
      dropoffTime,
    });
  };
  return (
    <TitledPage title="wm_location" onBack={leave}>
      <KeyboardAvoidingView behavior="padding" style={styles.page}>
        <View style={styles.page}>
          <MapFrame
            ref={map}
            firstRegion={START}
            markers={tripMarkers({ own, pickup, dropoff, onPress: search })}
            route={way.length > 1 ? { points: way, color: '#8743EC', width: 3 } : undefined}
            onReady={showOwnPosition}
          />
          {pickup && !dropoff && <CentreButton label={t('my_position_label')} onPress={showOwnPosition} />}
        </View>
        {pickup && dropoff ? (
          <ConfirmingPanel notes={notes} onNotes={setNotes} onConfirm={confirm} />
        ) : (
          <ChoosingPanel
            {...{ pickup, dropoff }}
            recent={recent.slice(0, RECENT_PLACES)}
            onSearch={search}
            onChoose={points.placeNext}
          />
        )}
      </KeyboardAvoidingView>
      <CarSourceDialog {...carStep} />
      <LocationNotAvailableModal isVisible={isUnavailable} handleClose={setUnavailable} />
    </TitledPage>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
});
