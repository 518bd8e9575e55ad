/*
 * Shows a page whose photo header scrolls away under a bar that stays. A single animated value
 * holds the scroll offset, and the shift of the photo, the fading of the caption and both colour
 * covers are computed from it. Scrolling therefore needs no React state and no new render. The
 * safe area at the top is added to header and bar alike, so it doesn't change the distance between
 * them.
 */
import { type ReactNode, type Ref, useRef } from 'react';
import { Animated, type ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PressArea } from '../buttons/PressArea';
import { PictureView } from '../photos/Picture';
import { Colors } from '../theme/Colors';
import { Images } from '../theme/images';
import { scale } from '../theme/scale';

/**
 * Height of the photo without the safe area at the top. It must exceed `BAR` by more than a point,
 * or the ranges of the animations below would run backwards.
 */
const HEIGHT = scale(200);
const BAR = scale(45);

interface PhotoHeaderPageProps {
  /** Address of the photo at the top. */
  photo: string | null | undefined;
  /** Buttons that stay in reach at the top while the page scrolls. */
  bar: ReactNode;
  /** Stands on the lower edge of the photo and scrolls away with it. */
  caption?: ReactNode;
  /** Called by a press on the photo, but not on a button there. */
  onPhotoPress?: () => void;
  /**
   * Gives the caller the scroll view itself, for example to scroll it from outside.
   */
  scroller?: Ref<ScrollView>;
  children: ReactNode;
}

/** A page under a large photo, which shrinks to a bar as the page scrolls. */
export function PhotoHeaderPage(props: PhotoHeaderPageProps) {
  const { photo, bar, caption, onPhotoPress, scroller, children } = props;
  const { top } = useSafeAreaInsets();
  // Kept in a ref so that each render goes on with the same value; a new one would lose the scroll
  // position and the link to the scroll events.
  const scrolled = useRef(new Animated.Value(0)).current;
  // The offset at which the header's lower edge meets that of the bar. With heights of 200 and 45
  // that is 155.
  const travel = HEIGHT - BAR;
  // Maps the offset to a range and holds the end values outside it, so pulling the page down past
  // its top moves nothing. With a travel of 155 and an offset of 100, the photo is shifted down by
  // 50 and so seems to scroll at half speed; the caption is shifted by about 67 and has faded to
  // 0.35. The bar's own cover starts at `travel - 1`: it stays clear until the last point, then
  // turns solid just as the header has shrunk to the bar.
  const whileScrolling = (from: number, to: number, start = 0) =>
    scrolled.interpolate({ inputRange: [start, travel], outputRange: [from, to], extrapolate: 'clamp' });
  return (
    <View style={styles.page}>
      <View style={[styles.bar, { height: BAR + top, paddingTop: top }]}>
        <Animated.View
          style={[StyleSheet.absoluteFill, styles.cover, { opacity: whileScrolling(0, 1, travel - 1) }]}
        />
        {bar}
      </View>
      <Animated.ScrollView
        ref={scroller}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrolled } } }], {
          useNativeDriver: false,
        })}
      >
        <View style={[styles.header, { height: HEIGHT + top }]}>
          <Animated.View
            style={[StyleSheet.absoluteFill, { transform: [{ translateY: whileScrolling(0, travel / 2) }] }]}
          >
            <PictureView
              picture={photo}
              fallback={Images.noCarPlaceholder}
              width="100%"
              height="100%"
              fit="cover"
            />
          </Animated.View>
          <View style={[StyleSheet.absoluteFill, styles.shade]} />
          <Animated.View style={[StyleSheet.absoluteFill, styles.cover, { opacity: whileScrolling(0, 1) }]} />
          {onPhotoPress && <PressArea aria-hidden onPress={onPhotoPress} style={StyleSheet.absoluteFill} />}
          <Animated.View
            style={[
              styles.caption,
              {
                opacity: whileScrolling(1, 0),
                transform: [{ translateY: whileScrolling(0, (travel * 2) / 3) }],
              },
            ]}
          >
            {caption}
          </Animated.View>
        </View>
        {children}
      </Animated.ScrollView>
    </View>
  );
}

/**
 * The bar precedes the scroll view in the tree, so it needs its `zIndex` to lie above it. The
 * caption lies over the press area of the photo: `box-none` lets touches beside its children fall
 * through, while buttons in it still get theirs. The header clips the photo, which is shifted down
 * beyond the lower edge.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  bar: { position: 'absolute', zIndex: 1, top: 0, left: 0, right: 0, justifyContent: 'center' },
  header: { justifyContent: 'flex-end', overflow: 'hidden' },
  shade: { backgroundColor: 'rgba(0, 0, 0, 0.2)' },
  caption: { pointerEvents: 'box-none' },
  cover: { backgroundColor: Colors.primary },
});
