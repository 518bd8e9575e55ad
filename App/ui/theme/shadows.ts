/** Shadows by the height at which a view seems to float. */
export const Shadows = {
  none: 'none',
  button: '0px 2px 2px rgba(0, 0, 0, 0.10)',
  box: '0px 2px 2px rgba(0, 0, 0, 0.08)',
  card: '0px 6px 12px rgba(0, 0, 0, 0.14)',
  /** Of a bar that the page runs under. */
  above: '0px -3px 8px rgba(0, 0, 0, 0.08)',
  floating: '0px 3px 5px rgba(0, 0, 0, 0.27)',
} as const;
