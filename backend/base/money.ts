/** Rounds to whole sen, as sums and shares of amounts may have more digits. */
export const toCents = (amount: number): number => Math.round(amount * 100) / 100;
