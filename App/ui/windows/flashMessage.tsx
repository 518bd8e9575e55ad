import { sharedValue, useSharedValue } from 'App/base/sharedValue';
import { useEffect, useId } from 'react';
import { AccessibilityInfo, Animated, StyleSheet, View } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { Tappable } from '../buttons/Tappable';
import { useArrival } from '../pages/useArrival';
import { PictureView } from '../photos/Picture';
import { AppText } from '../text/AppText';
import { Colors } from '../theme/Colors';
import { Images } from '../theme/images/firstPage';
import type { Picture } from '../theme/images/picture';
import { Metrics } from '../theme/Metrics';
import { Shadows } from '../theme/shadows';

export type FlashMessageType = 'success' | 'danger' | 'warning' | 'info';

export interface FlashContent {
  message: string;
  description?: string;
  type?: FlashMessageType;
  icon?: Picture;
  /** Milliseconds. Without it, long texts stay longer. */
  duration?: number;
  onHide?: () => void;
  /** Said while leaving a screen: the message goes along to the next one, and ends there. */
  isForNextScreen?: boolean;
}

interface Shown extends FlashContent {
  id: number;
  /** When the screen opened for which the message is. */
  cameAt?: number;
}

/** Milliseconds. Opening a tab from another screen changes the screen in view twice, one change right after the other. */
const ONE_CHANGE = 1000;

let count = 0;
const shown = sharedValue<Shown | undefined>(undefined);
let timer: ReturnType<typeof setTimeout> | undefined;
/** Ids of the mounted `FlashMessage`s. Only the latest shows messages, as an open window covers the others. */
const hosts = sharedValue<readonly string[]>([]);

function replaceShown(next: Shown | undefined): void {
  const last = shown.get();
  clearTimeout(timer);
  shown.set(next);
  last?.onHide?.();
}

const hide = (content: Shown) => {
  if (shown.get() === content) replaceShown(undefined);
};

/**
 * Shows a banner below the page's header, in place of the one that is there. It goes after some seconds, or when
 * another screen opens. The function that it answers with hides it earlier: when somebody tries again what has
 * failed, for example.
 */
export function showMessage(content: FlashContent): () => void {
  const text = [content.message, content.description].filter(Boolean).join('. ');
  count += 1;
  const next: Shown = { ...content, id: count };
  replaceShown(next);
  timer = setTimeout(() => hide(next), content.duration ?? 2500 + 40 * text.length);
  AccessibilityInfo.announceForAccessibility(text);
  return () => hide(next);
}

export function showFlashMessage(message: string, type?: FlashMessageType, onHide?: () => void): void {
  showMessage({ message, type, onHide });
}

/** For whoever speaks while leaving a screen. */
export const tellNextScreen = (message: string, type?: FlashMessageType) =>
  showMessage({ message, type, isForNextScreen: true });

/** To be called when another screen comes into view. */
export function endMessageOfLastScreen(): void {
  const current = shown.get();
  if (current?.isForNextScreen) current.cameAt ??= Date.now();
  if (current && Date.now() - (current.cameAt ?? 0) > ONE_CHANGE) hide(current);
}

/** Where messages appear: mounted once, over the whole app. */
export function FlashMessage() {
  const id = useId();
  useEffect(() => {
    hosts.set([...hosts.get(), id]);
    return () => hosts.set(hosts.get().filter((host) => host !== id));
  }, [id]);
  const isOnTop = useSharedValue(hosts).at(-1) === id;
  const current = useSharedValue(shown);
  const content = isOnTop ? current : undefined;
  return (
    <View accessibilityLiveRegion="polite" style={styles.host}>
      {content && <Banner key={content.id} content={content} />}
    </View>
  );
}

function Banner({ content }: { content: Shown }) {
  const { message, description, type = 'success', icon } = content;
  const look = looks[type];
  const arrival = useArrival(200);
  const translateY = arrival.interpolate({ inputRange: [0, 1], outputRange: [-24, 0] });

  return (
    <Animated.View style={[styles.arriving, { opacity: arrival, transform: [{ translateY }] }]}>
      <Tappable onPress={() => hide(content)} style={[styles.banner, { backgroundColor: look.fill }]}>
        <PictureView picture={icon ?? look.icon} tint={icon ? undefined : look.text} />
        <View style={styles.texts}>
          <AppText semiBold subheader color={look.text}>
            {message}
          </AppText>
          {description ? <AppText color={look.text}>{description}</AppText> : null}
        </View>
      </Tappable>
    </Animated.View>
  );
}

const looks = {
  success: { fill: Colors.greenDark, text: Colors.snow, icon: Images.tickCircle },
  danger: { fill: '#D3001F', text: Colors.snow, icon: Images.warningIconWhite },
  info: { fill: Colors.primaryDark, text: Colors.snow, icon: Images.hint },
  warning: { fill: Colors.statusWarning, text: Colors.darkGreyDarker, icon: Images.warningIconWhite },
} as const;

const styles = StyleSheet.create({
  host: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, pointerEvents: 'box-none' },
  arriving: { pointerEvents: 'box-none' },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: Metrics.section,
    // Leaves the buttons of the page's header free.
    marginTop: Metrics.header + (initialWindowMetrics?.insets.top ?? 0),
    padding: 16,
    borderRadius: 12,
    boxShadow: Shadows.floating,
  },
  texts: { flex: 1, gap: 2 },
});
