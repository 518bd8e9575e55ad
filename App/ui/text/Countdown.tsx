import { useEffect, useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { Colors } from '../theme/Colors';
import { AppText } from './AppText';

interface CountdownProps {
  /** Seconds left. A new value restarts the countdown. */
  seconds: number;
  style?: StyleProp<TextStyle>;
}

const twoDigits = (count: number) => String(count).padStart(2, '0');

const clock = (seconds: number) =>
  [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60].map(twoDigits).join(':');

/** Runs down to 00:00:00 and stays there. */
export function Countdown({ seconds, style }: CountdownProps) {
  const [left, setLeft] = useState(seconds);

  useEffect(() => {
    // Reads the clock instead of counting ticks: no timer runs while the app is in the background.
    const end = Date.now() + seconds * 1000;
    const show = () => {
      const rest = Math.max(0, Math.round((end - Date.now()) / 1000));
      setLeft(rest);
      if (rest === 0) clearInterval(timer);
    };
    const timer = setInterval(show, 1000);
    show();
    return () => clearInterval(timer);
  }, [seconds]);

  return (
    <AppText
      accessibilityRole="timer"
      subheader
      bold
      color={Colors.green}
      style={[{ fontVariant: ['tabular-nums'] }, style]}
    >
      {clock(left)}
    </AppText>
  );
}
