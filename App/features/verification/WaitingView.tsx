/*
 * Fills the wait for the machine's answer with a moving picture and a countdown. The seconds come
 * from outside, and no timer for them runs here. While some are left, a bar shows how much has
 * passed; at zero the bar gives way to a text and a skip button. The animation runs apart from the
 * countdown and goes on after the time is up.
 */
import { useT } from 'App/base/translations/Translator';
import { Button } from 'App/ui/buttons/Button';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { scale } from 'App/ui/theme/scale';
import { useEffect, useRef } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { WAIT_SECONDS } from './liveCheck';

/**
 * The wait itself does not end at zero: only the lower part changes, and the parent decides when
 * this view goes away.
 */
interface WaitingViewProps {
  secondsLeft: number;
  onSkip: () => void;
}

export function WaitingView({ secondsLeft, onSkip }: WaitingViewProps) {
  const t = useT();
  return (
    <View style={styles.page}>
      <ScanningCard />
      <AppText accessibilityLiveRegion="polite" white bold display centered>
        {`${t('kyc_please_wait')} ${t('kyc_verify_your_documents')}`}
      </AppText>
      <View style={styles.rest}>
        {secondsLeft > 0 ? <TimeLeft seconds={secondsLeft} /> : <TakingLonger onSkip={onSkip} />}
      </View>
    </View>
  );
}

/**
 * Drawn only while seconds is above zero, so the bar is replaced before it would be completely
 * full.
 */
function TimeLeft({ seconds }: { seconds: number }) {
  // Turns the time left into the share that has passed. If the full wait is 30 seconds, 24 left
  // gives 100 - 80 = 20 percent, and 30 left gives an empty bar. More seconds than WAIT_SECONDS
  // would make the width negative.
  const passed = 100 - (seconds / WAIT_SECONDS) * 100;
  return (
    <>
      <AppText tKey="kyc_time_left" value={{ value: seconds }} white caption alignRight />
      <View style={styles.track}>
        <View style={[styles.passed, { width: `${passed}%` }]} />
      </View>
    </>
  );
}

/**
 * Until this appears the member has no skip button. The live region lets a screen reader announce
 * the change.
 */
function TakingLonger({ onSkip }: { onSkip: () => void }) {
  return (
    <View accessibilityLiveRegion="polite" style={styles.longer}>
      <AppText tKey="kyc_processing_taking_longer" white centered />
      <Button small transparent whiteText title="kyc_skip_btn" onPress={onSkip} buttonStyles={styles.skip} />
    </View>
  );
}

/**
 * Sizes the card and everything in it. It has to be declared before the styles, which use it as
 * soon as the module loads.
 */
const SIDE = scale(200);
const SWEEP = 1600;

/** A beam that runs up and down over a document. */
function ScanningCard() {
  // Kept in a ref because this view renders again as the seconds change; a new value on each
  // render would cut the beam off from the running animation.
  const way = useRef(new Animated.Value(0)).current;
  // The empty dependency list keeps the countdown from restarting the sweep, and the cleanup ends
  // the loop on unmount. One run each way takes 1600 milliseconds, slower near both ends.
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
  // Keeps the beam away from the round edge: it moves between a fifth and four fifths of the side,
  // for example from 40 to 160 on a side of 200.
  const translateY = way.interpolate({ inputRange: [0, 1], outputRange: [SIDE * 0.2, SIDE * 0.8] });
  return (
    <View style={styles.circle}>
      <PictureView picture={Images.icMykad} size={SIDE * 0.84} />
      <Animated.View style={[styles.beam, { transform: [{ translateY }] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Metrics.doubleSection,
    padding: Metrics.doubleSection,
    backgroundColor: Colors.primary,
  },
  // High enough for the button, so that nothing moves when it replaces the bar.
  rest: { alignSelf: 'stretch', minHeight: 90 },
  track: { height: 6, marginTop: 6, overflow: 'hidden', borderRadius: 3, backgroundColor: Colors.snow },
  passed: { height: 6, borderRadius: 3, backgroundColor: Colors.greenLighter },
  longer: { alignItems: 'center', gap: Metrics.section },
  skip: { minWidth: 120, borderWidth: 1, borderColor: Colors.snow },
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
