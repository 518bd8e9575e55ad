/*
 * Shows a row of tabs that scrolls sideways, with optional counts and news dots. The strip doesn't
 * remember which tab is selected: a press reports the key, and the underline moves once the parent
 * passes that key back as `selectedKey`.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Tappable } from '../buttons/Tappable';
import { AppText } from '../text/AppText';
import { Colors } from '../theme/Colors';
import { Metrics } from '../theme/Metrics';

export interface HorizontalTab {
  key: string;
  name: TextKey;
  /** The text itself, in place of that of `name`. */
  text?: string;
  /**
   * Undefined counts as 0. With `hideCount` both 0 and undefined show nothing, while 2 still shows
   * as " (2)".
   */
  count?: number;
  /** Shows a red dot beside the name. The translation key of what screen readers say of it. */
  news?: TextKey;
}

interface HorizontalTabsProps {
  tabs: readonly HorizontalTab[];
  /**
   * If it matches no tab, none is underlined.
   */
  selectedKey?: string;
  onTabPress: (key: string) => void;
  /** Leaves out the " (0)" of tabs without a count. */
  hideCount?: boolean;
  hideTabs?: readonly string[];
}

export function HorizontalTabs({ tabs, selectedKey, onTabPress, hideCount, hideTabs }: HorizontalTabsProps) {
  const t = useT();
  const strip = useRef<ScrollView>(null);
  // Scrolls by an estimate of 50 points for each tab, not by measured widths: the tab at index 2
  // scrolls the strip to 100. This brings later tabs into view without a layout pass.
  const press = (key: string, position: number) => {
    strip.current?.scrollTo({ x: 50 * position, animated: true });
    onTabPress(key);
  };
  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.content}
    >
      <View accessibilityRole="tablist" style={styles.tabs}>
        {tabs.map(({ key, name, text, count, news }, position) => {
          // Skips a tab at drawing time, so `tabs` itself stays as the caller gave it.
          if (hideTabs?.includes(key)) return null;
          const selected = key === selectedKey;
          return (
            <Tappable
              key={key}
              accessibilityRole="tab"
              aria-selected={selected}
              reach={10}
              onPress={() => press(key, position)}
              style={[styles.tab, selected && styles.selected]}
            >
              <AppText tKey={text ? undefined : name} bold primaryColor={selected}>
                {text}
              </AppText>
              {count || !hideCount ? (
                <AppText bold caption primaryColor={selected}>{` (${count ?? 0})`}</AppText>
              ) : null}
              {news && <View accessibilityRole="image" aria-label={t(news)} style={styles.dot} />}
            </Tappable>
          );
        })}
      </View>
    </ScrollView>
  );
}

/** Points above and below the strip that its tabs take touches on, without moving what stands there. */
const REACH = 10;

/**
 * The strip is 25 + 2 * 10 = 45 points high, but its negative margins give back 10 above and 10
 * below, so it takes up 25 in the page. The padding of the content puts the tabs back in the
 * middle. `REACH` has to agree with the `reach` of the tabs, or touches at the edge fall outside
 * the strip.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0, height: 25 + 2 * REACH, marginVertical: -REACH },
  content: { paddingLeft: Metrics.section, paddingVertical: REACH },
  tabs: { flexDirection: 'row' },
  tab: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 25,
    marginRight: Metrics.section,
    borderBottomWidth: 1.5,
    borderBottomColor: Colors.transparent,
  },
  dot: { width: 10, height: 10, marginLeft: 6, borderRadius: 5, backgroundColor: Colors.statusNegative },
  selected: { borderBottomColor: Colors.primary },
});
