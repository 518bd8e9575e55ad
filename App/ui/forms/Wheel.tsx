import { useEffect, useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { AppText } from '../text/AppText';
import { arrowKeys } from './arrowKeys';

const ROW = 40;
const ROWS_AROUND = 2;
/** Without a turn for so many milliseconds, the wheel has stopped. */
const REST = 120;

interface WheelProps {
  label: string;
  rows: readonly string[];
  chosen: number;
  onTurn: (row: number) => void;
}

/** A column of texts that turns behind a window; for keyboards and screen readers, one value to move up and down. */
export function Wheel({ label, rows, chosen, onTurn }: WheelProps) {
  const list = useRef<ScrollView>(null);
  const shown = useRef(-1);
  const wanted = useRef(chosen);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** Lists also scroll by themselves, when they are opened, closed or resized: that must not change a date. */
  const isTurnedByHand = useRef(false);
  const turnTo = (row: number, animated: boolean) => {
    shown.current = row;
    list.current?.scrollTo({ y: row * ROW, animated });
  };

  useEffect(() => {
    if (shown.current !== chosen) turnTo(chosen, false);
    wanted.current = chosen;
  }, [chosen]);
  useEffect(() => () => clearTimeout(rest.current), []);

  const step = (by: number) => {
    const row = chosen + by;
    if (row >= 0 && row < rows.length) onTurn(row);
  };
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const row = Math.max(0, Math.min(rows.length - 1, Math.round(nativeEvent.contentOffset.y / ROW)));
    clearTimeout(rest.current);
    // It may have stopped between two rows, or on one that the owner does not take.
    rest.current = setTimeout(() => {
      isTurnedByHand.current = false;
      turnTo(wanted.current, row === wanted.current);
    }, REST);
    if (!isTurnedByHand.current || row === shown.current) return;
    shown.current = row;
    onTurn(row);
  };
  const takeInHand = () => {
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
        decelerationRate="fast"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={follow}
        onScrollBeginDrag={takeInHand}
        {...mouseWheel(takeInHand)}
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

/** Browsers only: they report neither a mouse's wheel nor a finger as the start of a drag. */
const mouseWheel = (takeInHand: () => void) => ({ onWheel: takeInHand, onTouchMove: takeInHand });

const styles = StyleSheet.create({
  wheel: { flex: 1, height: ROW * (2 * ROWS_AROUND + 1) },
  space: { height: ROW * ROWS_AROUND },
  row: { height: ROW, lineHeight: ROW, textAlign: 'center' },
});
