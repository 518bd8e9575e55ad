const MANY = 200;

/** "57 cars", but "1200+" where nobody counts any more. */
export const carCount = (count: number, word: string) =>
  count < MANY ? `${count} ${word}` : `${Math.floor(count / 100) * 100}+`;
