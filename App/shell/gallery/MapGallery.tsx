/*
 * Shows two maps: a tall one with forty price bubbles that gather into clusters, and a low, fixed
 * one with a circle. Markers, clusters and circle are built once at module load around CENTRE, so
 * renders hand over the same objects. The button reaches the tall map through the ref and passes
 * it the marker array itself, as the markers carry their own latitude and longitude.
 */
import { sample } from 'App/base/translations/sample';
import type { MapHandle } from 'App/platform/map/types';
import { Button } from 'App/ui/buttons/Button';
import { MapFrame } from 'App/ui/pages/MapFrame';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Named, Section } from './Section';

const CENTRE = { latitude: 3.139, longitude: 101.687 };
const REGION = { ...CENTRE, latitudeDelta: 0.3, longitudeDelta: 0.3 };

const Bubble = ({ text }: { text: string }) => (
  <View style={styles.bubble}>
    <AppText caption bold white>
      {text}
    </AppText>
  </View>
);

/**
 * The index sets both angle and distance, so the markers wind outwards: number 0 lies on CENTRE,
 * number 1 about 0.0020 degrees north and 0.0022 west of it, number 39 at a distance of 0.117.
 * That is inside the 0.15 that REGION reaches to each side.
 */
const MARKERS = Array.from({ length: 40 }, (_, index) => ({
  id: String(index),
  latitude: CENTRE.latitude + Math.sin(index * 2.4) * 0.003 * index,
  longitude: CENTRE.longitude + Math.cos(index * 2.4) * 0.003 * index,
  label: `Car ${index}`,
  view: <Bubble text={`RM${90 + index}`} />,
  onPress: () => showFlashMessage(`Car ${index}`, 'success'),
}));
const CLUSTERS = {
  radius: 60,
  // A count of 12 gives a bubble reading 12, and the label gives "12 cars".
  badge: (count: number) => <Bubble text={String(count)} />,
  label: (count: number) => `${count} cars`,
};
const CIRCLE = { center: CENTRE, radius: 1000, fill: '#D4C9E9', outline: Colors.primary };

export function MapGallery() {
  const map = useRef<MapHandle>(null);
  return (
    <Section name="MapFrame">
      <Named name="Markers and clusters">
        <View style={styles.large}>
          <MapFrame
            ref={map}
            firstRegion={REGION}
            markers={MARKERS}
            clusters={CLUSTERS}
            ownPosition={CENTRE}
            onPress={() => showFlashMessage('Beside the markers', 'warning')}
          />
        </View>
        <Button small title={sample('Show all')} onPress={() => map.current?.fitPoints(MARKERS, 40)} />
      </Named>
      <Named name="Fixed, with a circle">
        <View style={styles.small}>
          <MapFrame
            isFixed
            firstRegion={{ ...CENTRE, latitudeDelta: 0.05, longitudeDelta: 0.05 }}
            circle={CIRCLE}
          />
        </View>
      </Named>
    </Section>
  );
}

const styles = StyleSheet.create({
  large: { height: 360 },
  small: { height: 200 },
  bubble: { paddingHorizontal: 8, paddingVertical: 4, borderRadius: 12, backgroundColor: Colors.primary },
});
