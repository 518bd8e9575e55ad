import { useEffect, useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { arrowKeys } from '../forms/arrowKeys';
import { AppText } from '../text/AppText';

const ROW = 40;
const ROWS_AROUND = 2;
/** Milliseconds without movement after which the wheel has stopped. */
const STOPPED_AFTER = 120;

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

interface WheelProps {
  label: string;
  rows: readonly string[];
  chosen: number;
  onTurn: (row: number) => void;
}

/** A column of texts to scroll through: the middle one is chosen. Keyboards and screen readers use it like a slider. */
export function Wheel({ label, rows, chosen, onTurn }: WheelProps) {
  const list = useRef<ScrollView>(null);
  const shown = useRef(-1);
  const latestChosen = useRef(chosen);
  const stopTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** Lists also scroll by themselves, when they are opened, closed or resized. Only a person may change the date. */
  const isTurnedByHand = useRef(false);
  /** A finger drags the wheel. Only phones tell. */
  const isHeld = useRef(false);
  const turnTo = (row: number, animated: boolean) => {
    shown.current = row;
    list.current?.scrollTo({ y: row * ROW, animated });
  };

  useEffect(() => {
    if (shown.current !== chosen) turnTo(chosen, false);
    latestChosen.current = chosen;
  }, [chosen]);
  useEffect(() => () => clearTimeout(stopTimer.current), []);

  const step = (by: number) => {
    const row = chosen + by;
    if (row >= 0 && row < rows.length) onTurn(row);
  };
  const rowAt = ({ nativeEvent }: ScrollEvent) =>
    Math.max(0, Math.min(rows.length - 1, Math.round(nativeEvent.contentOffset.y / ROW)));
  const waitForStop = (row: number) => {
    clearTimeout(stopTimer.current);
    // The finger may rest for a moment and then turn the wheel on. Otherwise the wheel would jump back to the chosen row
    // below the finger, and what it turns afterwards would not count on Android.
    if (isHeld.current) return;
    // The wheel may have stopped between two rows, or on a row that is outside of the allowed dates.
    stopTimer.current = setTimeout(() => {
      isTurnedByHand.current = false;
      turnTo(latestChosen.current, row === latestChosen.current);
    }, STOPPED_AFTER);
  };
  const onScroll = (event: ScrollEvent) => {
    // Somebody may confirm the date while the wheel still turns. Browsers report that movement only after the window has closed, as
    // one to the first row: without this line, the confirmed date would change to it.
    if (event.nativeEvent.layoutMeasurement.height === 0) return;
    const row = rowAt(event);
    waitForStop(row);
    if (!isTurnedByHand.current || row === shown.current) return;
    shown.current = row;
    onTurn(row);
  };
  const markTurnedByHand = () => {
    isTurnedByHand.current = true;
  };

  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={label}
      aria-valuemin={0}
      aria-valuemax={rows.length - 1}
      aria-valuenow={chosen}
      aria-valuetext={rows[chosen]}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1)}
      {...arrowKeys((steps) => step(-steps))}
      style={styles.wheel}
    >
      <ScrollView
        ref={list}
        contentOffset={{ x: 0, y: chosen * ROW }}
        snapToInterval={ROW}
        // Else a sheet that scrolls would take the finger away from the wheel on Android.
        nestedScrollEnabled
        decelerationRate="fast"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        onScrollBeginDrag={() => {
          isHeld.current = true;
          clearTimeout(stopTimer.current);
          markTurnedByHand();
        }}
        onScrollEndDrag={(event) => {
          isHeld.current = false;
          waitForStop(rowAt(event));
        }}
        {...byHandInBrowsers(markTurnedByHand)}
      >
        <View style={styles.space} />
        {rows.map((text, row) => (
          <AppText
            key={text}
            accessibilityRole="text"
            subheader
            bold={row === chosen}
            dark={row === chosen}
            light={row !== chosen}
            onPress={() => onTurn(row)}
            style={styles.row}
          >
            {text}
          </AppText>
        ))}
        <View style={styles.space} />
      </ScrollView>
    </View>
  );
}

/** For browsers, which report neither a mouse wheel nor a finger as the start of a drag. */
const byHandInBrowsers = (markTurnedByHand: () => void) => ({
  onWheel: markTurnedByHand,
  onTouchMove: markTurnedByHand,
});

const styles = StyleSheet.create({
  wheel: { flex: 1, height: ROW * (2 * ROWS_AROUND + 1) },
  space: { height: ROW * ROWS_AROUND },
  row: { height: ROW, lineHeight: ROW, textAlign: 'center' },
});
