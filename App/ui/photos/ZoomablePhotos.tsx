import { isPdf } from 'App/services/photoUpload';
import { type ReactNode, useRef, useState } from 'react';
import { Animated, StyleSheet, View, type ViewStyle } from 'react-native';
import { Images } from '../theme/images';
import { PictureView } from './Picture';
import { usePhotoGestures } from './usePhotoGestures';

interface ZoomablePhotosProps {
  /** Addresses. Documents show as an icon. */
  photos: readonly string[];
  /** Position of the photo in view. */
  index: number;
  onIndex: (index: number) => void;
  /** What screen readers say of the photo in view. */
  label: string;
  /** Buttons over the photos. A swipe may begin on them, too. */
  children?: ReactNode;
}

/** Photos to swipe through, one at a time, and to enlarge by a pinch or a double tap. Fills its parent. */
export function ZoomablePhotos({ photos, index, onIndex, label, children }: ZoomablePhotosProps) {
  const area = useRef<View>(null);
  const [window, setWindow] = useState({ left: 0, top: 0, width: 0, height: 0 });
  const { panHandlers, strip, zoom } = usePhotoGestures({ window, index, count: photos.length, onIndex });
  const measure = () =>
    area.current?.measureInWindow((left, top, width, height) => setWindow({ left, top, width, height }));

  return (
    <View ref={area} onLayout={measure} style={styles.window} {...panHandlers}>
      {photos.map((photo, position) => {
        if (Math.abs(position - index) > 1) return null;
        const inView = position === index;
        const x = Animated.add(strip, position * window.width);
        const transform = inView
          ? [{ translateX: Animated.add(x, zoom.x) }, { translateY: zoom.y }, { scale: zoom.scale }]
          : [{ translateX: x }];
        return (
          <Animated.View key={photo} style={[StyleSheet.absoluteFill, { transform }]}>
            <PictureView
              picture={isPdf(photo) ? Images.pdfFile : photo}
              width="100%"
              height="100%"
              label={inView ? label : undefined}
            />
          </Animated.View>
        );
      })}
      {children}
    </View>
  );
}

// Browsers would take the drag for scrolling and the pinch for the page's own zoom.
const ownGestures = { touchAction: 'none', userSelect: 'none' } as ViewStyle;

const styles = StyleSheet.create({ window: { flex: 1, overflow: 'hidden', ...ownGestures } });
