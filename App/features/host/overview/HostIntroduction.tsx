/*
 * Shows three slides with a row of dots above and the invitation to share a car below. One `index`
 * ties dots and pager together: a press on a dot sets it and moves the pager, and the pager
 * reports its own moves through `onIndexChanged`, which marks the right dot.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { useCountry } from 'App/context/country';
import { Tappable } from 'App/ui/buttons/Tappable';
import { SlidePager } from 'App/ui/pages/SlidePager';
import { StepDot } from 'App/ui/pages/StepDot';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { chooseSumText } from 'App/ui/text/formatPrice';
import { type ImageKey, Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HostInvitation } from './HostInvitation';

/**
 * The third text depends on the country, the pictures do not. There are three slides for each
 * country, so an index from 0 to 2 stays valid when the country changes. The texts also serve as
 * React keys and must differ from one another.
 */
const slidesFor = (country: string | undefined): { text: TextKey; picture: ImageKey }[] => [
  { text: 'host_slider_one', picture: 'carPark' },
  { text: 'host_slider_two', picture: 'time' },
  { text: chooseSumText('host_slider_three', country), picture: 'insurance' },
];

/** For members without a car: why to share one, and how to begin. */
export function HostIntroduction() {
  const [index, setIndex] = useState(0);
  const t = useT();
  const slides = slidesFor(useCountry().code);
  // A dot has no text of its own, so it is announced by the text of its slide, and `aria-current`
  // tells which one is open.
  return (
    <View style={styles.page}>
      <View style={styles.dots}>
        {slides.map(({ text }, position) => (
          <Tappable
            key={text}
            reach={8}
            accessibilityLabel={t(text)}
            aria-current={position === index}
            onPress={() => setIndex(position)}
          >
            <StepDot active={position === index} />
          </Tappable>
        ))}
      </View>
      <AppText tKey="host_did_you_know" accessibilityRole="header" headline bold dark centered />
      <SlidePager index={index} onIndexChanged={setIndex}>
        {slides.map(({ text, picture }) => (
          <View key={text} style={styles.slide}>
            <AppText tKey={text} subheader centered lh={22} />
            <PictureView picture={Images[picture]} width="100%" style={styles.picture} />
          </View>
        ))}
      </SlidePager>
      <HostInvitation />
    </View>
  );
}

/**
 * Page, slide and picture all stretch: the picture gets the height that the text leaves over.
 */
const styles = StyleSheet.create({
  page: { flex: 1, gap: Metrics.section, paddingVertical: Metrics.section * 1.5 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  slide: { flex: 1, gap: Metrics.section, paddingHorizontal: Metrics.doubleSection },
  picture: { flex: 1 },
});
