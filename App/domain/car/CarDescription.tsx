import { TitledSection } from 'App/ui/lists/TitledSection';
import { useUnfolding } from 'App/ui/pages/useUnfolding';
import { AppText } from 'App/ui/text/AppText';
import { MoreLink } from 'App/ui/text/MoreLink';
import { Fonts } from 'App/ui/theme/Fonts';
import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';

const LINES = 3;
const LINE_HEIGHT = Math.round(Fonts.size.body * 1.35);
const CUT_HEIGHT = LINES * LINE_HEIGHT;

/** The host's own words about the car: three lines, and a link that shows the rest. */
export function CarDescription({ text }: { text: string }) {
  const [isOpen, toggle] = useUnfolding();
  const [isLong, setLong] = useState(false);
  // The height of a text is known only after its layout. Until then `styles.cut` hides all below the third line.
  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    if (nativeEvent.layout.height > CUT_HEIGHT + 1) setLong(true);
  };
  return (
    <TitledSection title="description_title">
      <View style={!isOpen && styles.cut}>
        <View onLayout={measure} style={styles.text}>
          <AppText lh={LINE_HEIGHT} numberOfLines={isLong && !isOpen ? LINES : undefined}>
            {text}
          </AppText>
        </View>
      </View>
      {isLong && (
        <MoreLink
          tKey={isOpen ? 'car_detail_read_less' : 'car_detail_read_more'}
          isOpen={isOpen}
          onPress={toggle}
        />
      )}
    </TitledSection>
  );
}

const styles = StyleSheet.create({
  cut: { maxHeight: CUT_HEIGHT, overflow: 'hidden' },
  text: { flexShrink: 0 },
});
