/*
 * Shows a car's features as tiles, four to a row, with a button that unfolds the rest. The list is
 * split anew on each render, and one state decides whether the second group is mounted and what
 * the button says.
 */
import type { Feature } from 'App/services/records';
import { AppText } from 'App/ui/AppText';
import { Tappable } from 'App/ui/Tappable';
import { useArrival } from 'App/ui/useArrival';
import { useState } from 'react';
import { Animated, LayoutAnimation, StyleSheet, View } from 'react-native';
import { CarDetailsStyles } from './CarDetailsStyles';
import { splitFeatures } from './carFeatures';
import { FeatureTile } from './FeatureTile';

/**
 * In milliseconds. Both the layout change and the arrival of the unfolded tiles use it, which
 * keeps them in step.
 */
const DURATION = 300;

/** The main features of a car, and all others on demand. */
export function CarFeatures({ features }: { features: readonly Feature[] }) {
  const [expanded, setExpanded] = useState(false);
  // If `others` is empty, there is no button. The button's text is given the total: 8 main
  // features and 5 others make 13, not 5.
  const { main, others } = splitFeatures(features);
  const toggle = () => {
    // Has to precede the state change, as it applies to the next layout only; hence the call at
    // each press.
    LayoutAnimation.configureNext({ duration: DURATION, update: { type: 'easeInEaseOut' } });
    setExpanded(!expanded);
  };
  return (
    <View>
      <View style={CarDetailsStyles.featureContainer}>
        <Tiles features={main} />
      </View>
      {expanded && <OtherFeatures features={others} />}
      {others.length > 0 && (
        <Tappable
          reach={14}
          aria-expanded={expanded}
          onPress={toggle}
          style={CarDetailsStyles.viewMoreContainer}
        >
          <AppText
            tKey={expanded ? 'car_detail_view_less' : 'car_detail_view_features'}
            value={{ value: main.length + others.length }}
            caption
            bold
            primaryColor
          />
        </Tappable>
      )}
    </View>
  );
}

function OtherFeatures({ features }: { features: Feature[] }) {
  // Folding unmounts this component, so the arrival starts anew each time.
  const opacity = useArrival(DURATION);
  return (
    <Animated.View style={[CarDetailsStyles.otherFeatureContainer, { opacity }]}>
      <Tiles features={features} />
    </Animated.View>
  );
}

const Tiles = ({ features }: { features: Feature[] }) =>
  features.map((feature) => (
    <FeatureTile key={feature.slug} item={feature} disable customStyle={styles.tile} />
  ));

const styles = StyleSheet.create({
  tile: { width: '25%', borderWidth: 0, backgroundColor: 'transparent' },
});
