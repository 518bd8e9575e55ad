/*
 * Shows promotion banners as a strip that is swiped sideways, with a row of dots below it.
 * useSlides gets the number of banners and the distance between two slides, and gives back the
 * current index, a goTo function for the dots and the props that tie it to the scroll view. With
 * more than one banner, a copy of the first follows the last; it has no dot, can't be pressed and
 * is hidden from screen readers.
 */
import { useT } from 'App/base/translations/Translator';
import { openRoute } from 'App/navigation/openRoute';
import type { Banner } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { useColumnWidth } from 'App/ui/theme/scale';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SectionTitle } from './SectionTitle';
import { useSlides } from './useSlides';

interface MarketingBannerCarouselProps {
  data: readonly Banner[];
  style?: StyleProp<ViewStyle>;
}

export function MarketingBannerCarousel({ data, style }: MarketingBannerCarouselProps) {
  const t = useT();
  const column = useColumnWidth();
  // Example with a column of 375, a section of 16 and a halfSection of 8: the slide is 343 wide
  // and the step is 351. The next slide then starts at 351 + 16 = 367, so 8 of it can be seen.
  const width = column - 2 * Metrics.section;
  /** How far the strip moves from one slide to the next. The edge of the next slide stays in view. */
  const step = width + Metrics.halfSection;
  const { index, goTo, props } = useSlides(data.length, step);
  const slot = { width: step };
  const slide = [styles.slide, { width }];
  // The return for an empty list has to stay below the hooks, because React needs them to run in
  // the same order on each render. After it, first is certain to exist for the copy at the end.
  const [first] = data;
  if (!first) return null;
  const open = (banner: Banner) => openRoute('BannerDetailsScreen', { data: banner });
  // Positions count from 0, so the second of three banners is read out as 2 / 3.
  const nameOf = (position: number) => `${t('setting_promotions')} ${position + 1} / ${data.length}`;
  // The right padding lets the last slot scroll all the way to the left edge. With three banners
  // there are four slots, and the furthest offset is 4 × step + (column − step) − column = 3 ×
  // step, exactly where the copy begins.
  return (
    <View style={style}>
      <SectionTitle tKey="guest_home_menu_promo" />
      <ScrollView
        {...props}
        horizontal
        pagingEnabled
        snapToInterval={step}
        decelerationRate="fast"
        disableIntervalMomentum
        scrollEventThrottle={50}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{ paddingRight: column - step }}
      >
        {data.map((banner, position) => (
          <View key={banner.id ?? position} style={slot}>
            <Tappable accessibilityLabel={nameOf(position)} onPress={() => open(banner)} style={slide}>
              <PictureView picture={banner.url} fit="cover" width="100%" height="100%" />
            </Tappable>
          </View>
        ))}
        {data.length > 1 && (
          <View aria-hidden style={slot}>
            <View style={slide}>
              <PictureView picture={first.url} fit="cover" width="100%" height="100%" />
            </View>
          </View>
        )}
      </ScrollView>
      <View style={styles.dots}>
        {data.map((banner, position) => (
          <Tappable
            key={banner.id ?? position}
            reach={10}
            accessibilityLabel={nameOf(position)}
            aria-current={position === index}
            onPress={() => goTo(position)}
            style={styles.dotArea}
          >
            <View style={[styles.dot, position === index && styles.active]} />
          </Tappable>
        ))}
      </View>
    </View>
  );
}

/**
 * Each dot sits in an area of fixed size, so the row doesn't shift when the active dot becomes
 * wider. An inactive dot is 8 wide but drawn at 0.6 of that, about 5.
 */
const styles = StyleSheet.create({
  // The strip stops where a slot begins: the margin keeps the slide away from the edge of the screen.
  slide: {
    aspectRatio: 343 / 160,
    marginLeft: Metrics.section,
    overflow: 'hidden',
    borderRadius: scale(12),
    backgroundColor: Colors.lightGreyLight,
  },
  dots: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    marginTop: Metrics.halfSection,
    marginBottom: -Metrics.halfSection,
    paddingHorizontal: Metrics.section,
  },
  dotArea: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center' },
  dot: {
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: Colors.primary,
    opacity: 0.4,
    transform: [{ scale: 0.6 }],
  },
  active: { width: 12, height: 6, opacity: 1, transform: [{ scale: 1 }] },
});
