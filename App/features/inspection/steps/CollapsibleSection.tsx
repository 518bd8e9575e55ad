/*
 * Draws a header that folds its children away and shows them again on a press. The open state
 * lives in the section itself: the parent sets how it starts and can push it open later, but isn't
 * told when the person folds it. The chevron follows that state with a short turn of its own.
 * Children are unmounted while the section is closed, so state they keep in themselves is lost on
 * closing.
 */
import type { TextKey } from 'App/base/translations/en';
import { Tappable } from 'App/ui/buttons/Tappable';
import { Divider } from 'App/ui/lists/Divider';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface CollapsibleSectionProps {
  /** Translation key. */
  tKey: TextKey;
  /** Starts open. */
  isOpen?: boolean;
  /** Opens when this becomes true: there is something in it that the person has to see. */
  opensItself?: boolean;
  haveDivider?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function CollapsibleSection(props: CollapsibleSectionProps) {
  const { tKey, opensItself, haveDivider = true, containerStyle, children } = props;
  // `props.isOpen` is read for the first render alone. A parent that changes it later neither
  // opens nor closes the section.
  const [isOpen, setOpen] = useState(props.isOpen ?? false);
  // Runs on mount and when `opensItself` changes, so a person can close the section while it stays
  // true. Going back to false closes nothing; the next change to true opens it again.
  useEffect(() => {
    if (opensItself) setOpen(true);
  }, [opensItself]);
  return (
    <View>
      {haveDivider && <Divider />}
      <Tappable
        onPress={() => setOpen(!isOpen)}
        aria-expanded={isOpen}
        style={[styles.header, containerStyle]}
      >
        <AppText tKey={tKey} bold dark />
        <ExpandChevron isOpen={isOpen} />
      </Tappable>
      {isOpen && children}
    </View>
  );
}

function ExpandChevron({ isOpen }: { isOpen: boolean }) {
  // Starts at the end that fits the first render, so a section that is open from the start shows
  // its chevron turned without a visible spin. The ref keeps this one value across renders.
  const turn = useRef(new Animated.Value(isOpen ? 1 : 0)).current;
  useEffect(() => {
    Animated.timing(turn, { toValue: isOpen ? 1 : 0, duration: 150, useNativeDriver: false }).start();
  }, [isOpen]);
  // Halfway through the 150 ms range of values, at 0.5, the chevron stands at 90 degrees.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  return (
    <Animated.View style={[styles.chevron, { transform: [{ rotate }] }]}>
      <PictureView picture={Images.downAngleGrey} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  header: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: Metrics.halfSection,
  },
  chevron: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center', borderRadius: 15 },
});
