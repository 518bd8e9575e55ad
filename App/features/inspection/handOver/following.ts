import type { BookingInspection } from 'App/services/records';

/** Milliseconds from the end of one reading to the next one. */
const PAUSE = 10_000;

interface Following {
  /** Null when it could not be read. */
  read: () => Promise<BookingInspection | null>;
  /** The host has accepted or rejected it. */
  onAnswer: (inspection: BookingInspection) => void;
}

/** Reads an inspection again and again until its host has answered. What arrives after `stop` is passed over. */
export function following({ read, onAnswer }: Following) {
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
      const inspection = await read();
      if (mine !== round) return;
      if (inspection && inspection.status !== 'pending') onAnswer(inspection);
      else timer = setTimeout(next, PAUSE);
    };
    if (wait) timer = setTimeout(next, wait);
    else void next();
  };
  return { start, stop };
}
