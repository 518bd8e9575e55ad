import { AppText } from 'App/ui/text/AppText';
import { useEffect, useState } from 'react';

/** 100000 ms as "1:40" */
function remainingTime(milliseconds: number): string {
  const seconds = Math.round(milliseconds / 1000);
  return `${Math.floor(seconds / 60) % 60}:${String(seconds % 60).padStart(2, '0')}`;
}

interface CodeTimerProps {
  /** The moment when the code expires, in milliseconds: so the time runs on when the screen is drawn anew. */
  until: number;
  /** Called once. */
  onExpiry: () => void;
}

export function CodeTimer({ until, onExpiry }: CodeTimerProps) {
  const [remaining, setRemaining] = useState(() => until - Date.now());

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const tick = () => {
      const left = Math.max(0, until - Date.now());
      setRemaining(left);
      if (left > 0) timer = setTimeout(tick, Math.min(left, 1000));
      else onExpiry();
    };
    tick();
    return () => clearTimeout(timer);
  }, [until]);

  return <AppText accessibilityRole="timer">{remainingTime(remaining)}</AppText>;
}
