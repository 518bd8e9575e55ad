/**
 * tsconfig.json ends at ES2022, so that the compiler refuses what phones lack, such as `toSorted` and `Object.groupBy`.
 * What phones have of later editions, and the code uses, is named here.
 */
interface Array<T> {
  findLast(isWanted: (value: T, index: number) => unknown): T | undefined;
}
interface ReadonlyArray<T> {
  findLast(isWanted: (value: T, index: number) => unknown): T | undefined;
}
