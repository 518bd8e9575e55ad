/** "26h 30m"; what is none is left out. */
export const lengthText = (minutes: number): string =>
  [
    [Math.floor(minutes / 60), 'h'],
    [minutes % 60, 'm'],
  ]
    .filter(([count]) => count)
    .map((part) => part.join(''))
    .join(' ');
