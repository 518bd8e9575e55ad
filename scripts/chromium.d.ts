/**
 * Gives a browser's path, or ends the process without one.
 */
export function findChromium(): string;
