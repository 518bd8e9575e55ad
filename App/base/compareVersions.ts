/** Only the numbers are compared: in "2.8.0-beta" the rest is left out. */
const VERSION = /^(\d+(?:\.\d+)*)(?:[-+].*)?$/;

const numbersOf = (version: string | null | undefined) =>
  VERSION.exec(version ?? '')?.[1]
    ?.split('.')
    .map(Number);

export type Order = 1 | 0 | -1;
type VersionText = string | null | undefined;

/**
 * 1 when the first version is higher, -1 when it is lower; with ">", whether it is higher. A version that can't be read
 * counts as equal: the app is blocked when its version is too low, and a faulty setting must not do that.
 */
export function compare(first: VersionText, second: VersionText): Order;
export function compare(first: VersionText, second: VersionText, operator: '>'): boolean;
export function compare(first: VersionText, second: VersionText, operator?: '>'): Order | boolean {
  const order = orderOf(numbersOf(first), numbersOf(second));
  return operator ? order === 1 : order;
}

function orderOf(first: number[] | undefined, second: number[] | undefined): Order {
  if (!first || !second) return 0;
  for (let place = 0; place < Math.max(first.length, second.length); place += 1) {
    const difference = (first[place] ?? 0) - (second[place] ?? 0);
    if (difference !== 0) return difference > 0 ? 1 : -1;
  }
  return 0;
}
