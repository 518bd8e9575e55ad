/**
 * The compiler knows the language up to ES2022 (tsconfig.json), so that it refuses what phones lack, such as `toSorted` and
 * `Object.groupBy`. Newer methods that phones do have, and the code uses, are named here.
 */
interface Array<T> {
  findLast(isWanted: (value: T, index: number) => unknown): T | undefined;
}
interface ReadonlyArray<T> {
  findLast(isWanted: (value: T, index: number) => unknown): T | undefined;
}
