export const HEADLESS: string;
export function findChromium(names?: string[]): string | undefined;
