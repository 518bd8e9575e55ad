/*
 * Draws an arrow on a band that fades from transparent to white along the bottom edge of its
 * parent.
 */
import { GradientView } from 'App/ui/pages/GradientView';
import { PictureView } from 'App/ui/photos/Picture';
import { Images } from 'App/ui/theme/images';
import { scale } from 'App/ui/theme/Metrics';
import { StyleSheet } from 'react-native';

/** Over the end of a list: there is more below. */
export function ScrollMoreHint() {
  return (
    <GradientView colors={['rgba(255,255,255,0)', 'white']} style={styles.band}>
      <PictureView picture={Images.downAngleGrey} size={scale(30)} />
    </GradientView>
  );
}

/**
 * The band is placed absolutely, so it takes no room from the list, and `pointerEvents` leaves
 * presses and scrolling to what lies beneath.
 */
const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    paddingTop: scale(20),
    paddingBottom: 10,
    pointerEvents: 'none',
  },
});
