import encodeQR from 'qr';
import { StyleSheet, View } from 'react-native';

interface QrCodeProps {
  value: string;
  /** The most that its side may measure. */
  size: number;
  /** What it is, for screen readers. */
  label: string;
}

interface Stretch {
  top: number;
  left: number;
  length: number;
}

/** Neighbouring dark squares are drawn as one view: one view for each square would be four times as many. */
function darkStretchesOf(rows: readonly boolean[][]): Stretch[] {
  const stretches: Stretch[] = [];
  rows.forEach((row, top) => {
    row.forEach((isDark, left) => {
      if (!isDark) return;
      const last = stretches.at(-1);
      if (last?.top === top && last.left + last.length === left) last.length += 1;
      else stretches.push({ top, left, length: 1 });
    });
  });
  return stretches;
}

/** To be shown on white ground: readers need a light edge around it. */
export function QrCode({ value, size, label }: QrCodeProps) {
  const rows = encodeQR(value, 'raw', { ecc: 'medium', border: 1 });
  // Parts of a pixel would leave light lines between the rows.
  const unit = Math.floor(size / rows.length);
  const side = unit * rows.length;
  return (
    <View role="img" accessibilityLabel={label} style={{ width: side, height: side }}>
      {darkStretchesOf(rows).map(({ top, left, length }) => (
        <View
          key={`${top}/${left}`}
          style={[styles.dark, { top: top * unit, left: left * unit, width: length * unit, height: unit }]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ dark: { position: 'absolute', backgroundColor: 'black' } });
