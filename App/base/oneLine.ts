/** What people have typed may hold enough line breaks to push everything else off the screen. */
export const oneLine = (typed: string | null | undefined): string =>
  (typed ?? '').replace(/\s+/g, ' ').trim();
