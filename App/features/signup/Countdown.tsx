/*
 * Draws the time left until a fixed moment and reports when that moment is reached. Every tick
 * works the rest out from the clock again, so late timers don't add up to a drift.
 */
import { AppText } from 'App/ui/text/AppText';
import { useEffect, useState } from 'react';

/** 100000 ms as "1:40" */
export function remainingTime(milliseconds: number): string {
  const seconds = Math.round(milliseconds / 1000);
  return `${Math.floor(seconds / 60) % 60}:${String(seconds % 60).padStart(2, '0')}`;
}

interface CountdownProps {
  /** The moment of its end, in milliseconds: whatever is drawn anew, the clock goes on. */
  until: number;
  /** Called once. */
  onExpiry: () => void;
}

export function Countdown({ until, onExpiry }: CountdownProps) {
  const [remaining, setRemaining] = useState(() => until - Date.now());

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const tick = () => {
      const left = Math.max(0, until - Date.now());
      setRemaining(left);
      // The last wait is cut short: with 400 ms left, the next tick comes after 400 ms, not after
      // a full second.
      if (left > 0) timer = setTimeout(tick, Math.min(left, 1000));
      else onExpiry();
    };
    tick();
    return () => clearTimeout(timer);
  }, [until]);

  return <AppText accessibilityRole="timer">{remainingTime(remaining)}</AppText>;
}
