/*
 * Loops a film that shows how to take the selfie, and plays it only while its screen is focused,
 * so it does not run on beneath another screen.
 */
import { useT } from 'App/base/translations/Translator';
import { Video } from 'App/platform/video';
import { Metrics } from 'App/ui/theme/Metrics';
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

const guide = require('../../Assets/Videos/onboarding-kyc-selfie.mp4');

export function SelfieGuideVideo() {
  const label = useT()('kyc_selfie_guide_label');
  return <Video source={guide} playing={useIsFocused()} loop fit="cover" label={label} style={styles.film} />;
}

/**
 * The height follows from the width: 300 wide gives 400 high. The hidden overflow lets the rounded
 * corners cut the film.
 */
const styles = StyleSheet.create({
  film: {
    width: '100%',
    aspectRatio: 3 / 4,
    marginTop: Metrics.section,
    overflow: 'hidden',
    borderRadius: Metrics.borderRadius,
  },
});
