/*
 * Shows how a document photo should look before one is taken. With samples it draws a tips picture
 * above a right and a wrong example, and without samples it plays the selfie film instead. Image
 * keys travel down as names and are turned into pictures only where they are drawn.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { Video } from 'App/platform/video';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { type ImageKey, Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { Samples } from './captureGuide';

interface CaptureSamplesProps {
  /**
   * Null chooses the film, so a caller without example pictures must pass null explicitly.
   */
  samples: Samples | null;
  marks?: Record<'right' | 'wrong', ImageKey>;
}

/**
 * Used when the caller gives no marks. The tips windows pass their own pair, tick and bigCross.
 */
const CIRCLES = { right: 'tickCircle', wrong: 'crossCircle' } as const;

export function CaptureSamples({ samples, marks = CIRCLES }: CaptureSamplesProps) {
  if (!samples) return <SelfieGuideVideo />;
  return (
    <View style={styles.samples}>
      <PictureView picture={Images[samples.tips]} width="100%" height={200} />
      <View style={styles.pair}>
        <Sample picture={samples.right} mark={marks.right} text="kyc_correct" />
        <Sample picture={samples.wrong} mark={marks.wrong} text="kyc_wrong" />
      </View>
    </View>
  );
}

interface SampleProps {
  picture: ImageKey;
  mark: ImageKey;
  text: TextKey;
}

function Sample({ picture, mark, text }: SampleProps) {
  return (
    <View style={styles.sample}>
      <PictureView picture={Images[picture]} width="100%" height={120} />
      <View style={styles.caption}>
        <PictureView picture={Images[mark]} size={20} />
        <AppText tKey={text} bold primaryColor />
      </View>
    </View>
  );
}

/**
 * The path must be a literal, as Metro resolves asset requires when it bundles.
 */
const guide = require('../../Assets/Videos/onboarding-kyc-selfie.mp4');

/**
 * Playback follows the focus of the screen: the film pauses when another screen covers this one
 * and goes on when the member returns.
 */
function SelfieGuideVideo() {
  const label = useT()('kyc_selfie_guide_label');
  return <Video source={guide} playing={useIsFocused()} loop fit="cover" label={label} style={styles.film} />;
}

const styles = StyleSheet.create({
  samples: { gap: Metrics.doubleSection, marginTop: Metrics.section },
  pair: { flexDirection: 'row', gap: Metrics.section },
  sample: { flex: 1, gap: Metrics.halfSection },
  caption: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Metrics.halfSection },
  film: {
    width: '100%',
    aspectRatio: 3 / 4,
    marginTop: Metrics.section,
    overflow: 'hidden',
    borderRadius: Metrics.borderRadius,
  },
});
