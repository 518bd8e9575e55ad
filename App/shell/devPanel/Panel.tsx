/*
 * Shows the developers' panel at the right edge of the browser window, or only a button for it
 * while it is closed. F2 switches it at any width, and the button appears just where there is
 * room. When open, the panel is one scrolling list of calls with the event and answer controls as
 * its header.
 */
import { Colors, Fonts } from 'App/ui/theme';
import { type CSSProperties, useEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Answers } from './Answers';
import { CallList } from './CallList';
import { Chip } from './Chip';
import { Events } from './Events';
import { Section } from './Section';

const KEY = 'F2';

/** The button that opens the panel stands beside the app. In a narrow window it would cover the app, so it is not shown. */
const roomBeside = window.matchMedia('(min-width: 600px)');

/**
 * Follows the media query, so the button comes and goes as the window is resized across 600
 * pixels.
 */
const useRoomBeside = () =>
  useSyncExternalStore(
    (listener) => {
      roomBeside.addEventListener('change', listener);
      return () => roomBeside.removeEventListener('change', listener);
    },
    () => roomBeside.matches,
  );

/**
 * The prop only sets the first state; changing it later neither opens nor closes the panel.
 */
export default function Panel({ isAskedFor }: { isAskedFor: boolean }) {
  const [isOpen, setOpen] = useState(isAskedFor);
  const hasRoom = useRoomBeside();
  useEffect(() => {
    // The listener is added once, so it would keep seeing the first isOpen; the updater form gets
    // the present one.
    const toggle = ({ key }: KeyboardEvent) => key === KEY && setOpen((open) => !open);
    window.addEventListener('keydown', toggle);
    return () => window.removeEventListener('keydown', toggle);
  }, []);
  // Kept here, above the early return, so it outlasts closing the panel. The filter and the event
  // data live in components that are unmounted then, and start afresh.
  const [hasAnswers, showAnswers] = useState(false);
  if (!isOpen) {
    if (!hasRoom) return null;
    return (
      <aside style={corner}>
        <Chip text="⚙" label="Open the developers' panel" onPress={() => setOpen(true)} />
      </aside>
    );
  }
  // The width is half the window less 256, held between 320 and 440: a window of 1200 gives 344,
  // one of 1000 gives 320 and not 244, one of 1600 gives 440 and not 544.
  return (
    <aside style={side} aria-label="Developers' panel">
      <CallList>
        <View style={styles.header}>
          <Text accessibilityRole="header" style={styles.title}>
            Developers' panel
          </Text>
          <Chip text="✕" label="Close the developers' panel" onPress={() => setOpen(false)} />
        </View>
        <Events />
        <Section title="Answer for the device">
          <Chip
            text={hasAnswers ? 'Hide' : 'Platform, location, country …'}
            onPress={() => showAnswers(!hasAnswers)}
          />
        </Section>
        {hasAnswers && <Answers />}
      </CallList>
    </aside>
  );
}

const corner: CSSProperties = { position: 'fixed', zIndex: 1000, right: 8, bottom: 8 };

/** As wide as the room beside the phone-sized column, where there is any. */
const side: CSSProperties = {
  position: 'fixed',
  zIndex: 1000,
  top: 0,
  right: 0,
  bottom: 0,
  display: 'flex',
  width: 'clamp(320px, calc(50vw - 256px), 440px)',
  background: Colors.background,
  boxShadow: `0 0 16px ${Colors.shadowColor}`,
};

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { ...Fonts.style.title, color: Colors.darkGreyDarker },
});
