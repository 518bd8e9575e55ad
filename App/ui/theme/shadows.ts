/** From flat to floating. */
export const Shadows = {
  none: 'none',
  button: '0px 2px 2px rgba(0, 0, 0, 0.10)',
  box: '0px 2px 2px rgba(0, 0, 0, 0.08)',
  card: '0px 6px 12px rgba(0, 0, 0, 0.14)',
  /** For a bar at the bottom, under which the page scrolls. */
  above: '0px -3px 8px rgba(0, 0, 0, 0.08)',
  floating: '0px 3px 5px rgba(0, 0, 0, 0.27)',
} as const;
