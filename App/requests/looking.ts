/** Milliseconds from the end of one reading to the next: on a slow line none may overtake the one before. */
export const NEXT_LOOK = 10_000;

interface Looking<T> {
  /** Null as long as there is nothing to act on. */
  read: () => Promise<T | null>;
  onFound?: (found: T) => void;
}

/** Reads again and again until something is found. What arrives after `stop` is passed over. */
export function looking<T>({ read, onFound }: Looking<T>) {
  let round = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const stop = () => {
    round += 1;
    clearTimeout(timer);
  };

  /** Its first reading comes after so many milliseconds. */
  const start = (wait = 0) => {
    stop();
    const mine = round;
    const next = async () => {
      const found = await read();
      if (mine !== round) return;
      if (found !== null) onFound?.(found);
      else timer = setTimeout(next, NEXT_LOOK);
    };
    if (wait) timer = setTimeout(next, wait);
    else void next();
  };
  return { start, stop };
}
