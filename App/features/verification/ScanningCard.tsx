/*
 * Draws a document in a round card with a beam moving over it. One animated value runs between 0
 * and 1 in an endless loop, and its position is mapped to a distance from the top of the card.
 */
import { PictureView } from 'App/ui/photos/Picture';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { scale } from 'App/ui/theme/scale';
import { useEffect, useRef } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

/**
 * The card's side, from which the picture, the beam's path and the corner radius are derived. It
 * must stand above the styles, which read it while the module loads.
 */
const SIDE = scale(200);
/**
 * Milliseconds for one direction, so a full trip down and up takes 3200.
 */
const SWEEP = 1600;

/** A beam runs up and down over a document for as long as it is looked at. */
export function ScanningCard() {
  const way = useRef(new Animated.Value(0)).current;
  // Starts once on mount, so a new render does not restart the beam. The cleanup stops the loop,
  // which would otherwise go on after the card is gone.
  useEffect(() => {
    const run = (toValue: number) =>
      Animated.timing(way, {
        toValue,
        duration: SWEEP,
        easing: Easing.inOut(Easing.quad),
        useNativeDriver: false,
      });
    const sweep = Animated.loop(Animated.sequence([run(1), run(0)]));
    sweep.start();
    return () => sweep.stop();
  }, []);
  const translateY = way.interpolate({ inputRange: [0, 1], outputRange: [SIDE * 0.2, SIDE * 0.8] });
  return (
    <View style={styles.circle}>
      <PictureView picture={Images.icMykad} size={SIDE * 0.84} />
      <Animated.View style={[styles.beam, { transform: [{ translateY }] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: SIDE,
    height: SIDE,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: SIDE / 2,
    backgroundColor: Colors.snow,
  },
  beam: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 4,
    backgroundColor: Colors.greenLighter,
    boxShadow: `0 0 16px 6px ${Colors.greenLighter}`,
  },
});
