/*
 * Builds windows that fill the screen, with content in the middle and a button bar at the bottom.
 * `FullWindow` is the general frame and `RefusalWindow` fills it with the insurer's reason.
 * `ThanksWindow` uses `Modal` directly, so that its gradient lies behind both content and bar.
 * None of them keeps track of being open: the caller decides that through the props, and has to
 * react to the button.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { Button } from 'App/ui/buttons/Button';
import { GradientView } from 'App/ui/pages/GradientView';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { Modal } from 'App/ui/windows/Modal';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface FullWindowProps {
  visible: boolean;
  /** Translation key of what the window is about, for screen readers. */
  label: TextKey;
  color?: string;
  /**
   * Without it there is no bar, and the window itself offers no way to close it.
   */
  button?: ReactNode;
  children: ReactNode;
}

/** Covers the whole screen. Only its button closes it. */
export function FullWindow({ visible, label, color = Colors.background, button, children }: FullWindowProps) {
  const t = useT();
  // The window also covers the status bar and the bottom edge, so these insets are added to the
  // padding. `paddingTop` overrides the general padding of 32 in `content` at the top only.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Modal visible={visible} isFirm label={t(label)} panelStyle={[styles.panel, { backgroundColor: color }]}>
      <View style={[styles.content, { paddingTop: top + Metrics.section }]}>{children}</View>
      {button && <View style={[styles.bar, { paddingBottom: bottom + Metrics.section }]}>{button}</View>}
    </Modal>
  );
}

interface RefusalWindowProps {
  /** What the insurance service says. The window is open as long as there is one. */
  reason: string | undefined;
  button: TextKey;
  onPress: () => void;
}

/**
 * Compares with undefined, so even an empty reason opens the window. Pressing the button doesn't
 * clear the reason: `onPress` has to do that or leave the screen.
 */
export const RefusalWindow = ({ reason, button, onPress }: RefusalWindowProps) => (
  <FullWindow
    visible={reason !== undefined}
    label="insurance_oops"
    button={<Button large title={button} onPress={onPress} />}
  >
    <PictureView picture={Images.verificationReject} size={180} />
    <AppText tKey="insurance_oops" accessibilityRole="header" headline bold primaryColor />
    <AppText tKey="insurance_oops_text" centered />
    <View style={styles.reason}>
      <PictureView picture={Images.redWarning} />
      <AppText error shrink lh={20}>
        {reason}
      </AppText>
    </View>
  </FullWindow>
);

interface ThanksWindowProps {
  /**
   * Set by the caller alone; `onPress` must lead to false or to another screen.
   */
  visible: boolean;
  /** What has happened, and what comes next. */
  texts: readonly TextKey[];
  onPress: () => void;
}

const PURPLE = ['#8075FF', '#892AE2'] as const;

/**
 * Each text is also its own React key, so the same translation key must not occur twice in
 * `texts`.
 */
export function ThanksWindow({ visible, texts, onPress }: ThanksWindowProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Modal visible={visible} isFirm label={useT()('insurance_thanks')} panelStyle={styles.panel}>
      <GradientView colors={PURPLE} style={styles.panel}>
        <View style={styles.content}>
          <PictureView picture={Images.sent} size={180} />
          <AppText tKey="insurance_thanks" accessibilityRole="header" headline bold white />
          {texts.map((text) => (
            <AppText key={text} tKey={text} centered white lh={20} />
          ))}
        </View>
        <View style={[styles.bar, { paddingBottom: bottom + Metrics.section }]}>
          <Button large title="okay_btn" onPress={onPress} />
        </View>
      </GradientView>
    </Modal>
  );
}

/**
 * `panel` serves both the modal's panel and the gradient within it: each has to stretch for the
 * color to reach the edges. `content` takes all the height that `bar` leaves, which keeps the
 * button at the bottom.
 */
const styles = StyleSheet.create({
  panel: { flex: 1 },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Metrics.section, padding: 32 },
  bar: { padding: Metrics.section },
  reason: { flexDirection: 'row', alignItems: 'center', gap: Metrics.halfSection },
});
