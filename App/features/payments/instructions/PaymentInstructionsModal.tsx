/*
 * Shows a list of payment texts in a modal window, each with a heading and its web addresses as
 * links, above one button that closes it. The list scrolls inside a limited height. Its measured
 * height and the first scroll together decide whether an arrow hints at more below. Both are kept
 * in the modal's state, while the box keeps its own value for the opening animation.
 */
import { openAddress } from 'App/platform/address';
import { ModalWindow } from 'App/platform/modal';
import { Button } from 'App/ui/buttons/Button';
import { GradientView } from 'App/ui/pages/GradientView';
import { useArrival } from 'App/ui/pages/useArrival';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { COLUMN_WIDTH } from 'App/ui/theme/scale';
import { type ReactNode, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import type { PaymentInstruction } from './texts';

/**
 * Serves twice, as the list's greatest height and as the measure of whether the content overflows
 * it. With content 350 high nothing is hidden and no hint shows; at 351 it does. Change both uses
 * together.
 */
const MAX_HEIGHT = 350;

interface PaymentInstructionsModalProps {
  /**
   * Titles must differ within one list, as they are the React keys. The first one also labels the
   * window, and an empty list leaves it without a label.
   */
  instructions: readonly PaymentInstruction[];
  visible: boolean;
  toggle: () => void;
}

/**
 * Explains how to pay by one bank, card or wallet. A press beside the box doesn't close it, as the thumb may land there
 * while it scrolls.
 */
export function PaymentInstructionsModal({ instructions, visible, toggle }: PaymentInstructionsModalProps) {
  // Set from the height of the content, not of the visible list, so it is measured again when
  // other texts are shown.
  const [isTall, setTall] = useState(false);
  /** The texts that the guest has scrolled. For these, the hint that there is more below is gone. */
  const [scrolled, setScrolled] = useState<readonly PaymentInstruction[]>();

  // The hint compares `scrolled` with `instructions` by identity. Another list brings the hint
  // back without any reset, but a caller that builds a new array at each render would bring it
  // back too. Pass a constant list.
  return (
    <ModalWindow visible={visible} onClose={toggle} label={instructions[0]?.title} maxWidth={COLUMN_WIDTH}>
      <Box>
        <View style={styles.texts}>
          <ScrollView
            style={styles.list}
            scrollEventThrottle={16}
            onContentSizeChange={(_, height) => setTall(height > MAX_HEIGHT)}
            onScroll={() => setScrolled(instructions)}
          >
            {instructions.map(({ title, content }) => (
              <View key={title} style={styles.entry}>
                <AppText accessibilityRole="header" centered bold title primaryColor>
                  {title}
                </AppText>
                <LinkedText text={content} />
              </View>
            ))}
          </ScrollView>
          {isTall && scrolled !== instructions && <ScrollMoreHint />}
        </View>
        <Button small title="understood_btn" onPress={toggle} />
      </Box>
    </ModalWindow>
  );
}

/**
 * Calls `useArrival` in a component of its own, so that the animation belongs to the mounting of
 * the box and not to that of the whole modal. One value drives both opacity and scale: at 0.5 the
 * box is half transparent and half its size.
 */
function Box({ children }: { children: ReactNode }) {
  const arrival = useArrival(250);
  return (
    <View style={styles.area}>
      <Animated.View style={[styles.box, { opacity: arrival, transform: [{ scale: arrival }] }]}>
        {children}
      </Animated.View>
    </View>
  );
}

/**
 * Without the `g` flag `test` keeps no position between calls, so the same expression can split
 * the text and then check each part.
 */
const ADDRESS = /(https?:\/\/[^\s,]+)/;

/** Shows the web addresses in a text as links. */
function LinkedText({ text }: { text: string }) {
  return (
    <AppText dark lh={21}>
      {text.split(ADDRESS).map((part) =>
        ADDRESS.test(part) ? (
          <AppText
            key={part}
            accessibilityRole="link"
            primaryColor
            underline
            onPress={() => void openAddress(part).catch(() => undefined)}
          >
            {part}
          </AppText>
        ) : (
          part
        ),
      )}
    </AppText>
  );
}

/** An arrow over the end of the texts, to say that there is more below. */
function ScrollMoreHint() {
  return (
    <GradientView colors={['rgba(255,255,255,0)', 'white']} style={styles.band}>
      <PictureView picture={Images.downAngleGrey} size={scale(30)} />
    </GradientView>
  );
}

/**
 * `texts` may shrink, so that the button keeps its place when room is short. `band` lies over the
 * end of `texts` and lets touches through, or the list couldn't be scrolled from there.
 */
const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  box: {
    width: scale(320),
    padding: Metrics.section,
    gap: Metrics.section,
    borderRadius: 5,
    backgroundColor: Colors.background,
  },
  texts: { flexShrink: 1 },
  list: { flexGrow: 0, maxHeight: MAX_HEIGHT },
  entry: { gap: Metrics.baseMargin, paddingTop: 20 },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    paddingTop: scale(20),
    paddingBottom: 10,
    pointerEvents: 'none',
  },
});
