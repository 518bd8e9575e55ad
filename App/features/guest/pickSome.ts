/** `count` different items in random order. */
export function pickSome<T>(items: readonly T[], count: number, random: () => number = Math.random): T[] {
  const left = [...items];
  return Array.from({ length: Math.min(count, left.length) }, () =>
    left.splice(Math.floor(random() * left.length), 1),
  ).flat();
}
