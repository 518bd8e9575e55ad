/** For texts that people have typed: with many line breaks one of them would push all else off the screen. */
export const oneLine = (typed: string | null | undefined): string =>
  (typed ?? '').replace(/\s+/g, ' ').trim();
