const KEYS: Record<string, number> = { ArrowUp: 1, ArrowRight: 1, ArrowDown: -1, ArrowLeft: -1 };

/** Lets the arrow keys change a control's value in a browser. On phones its accessibility actions do the same. */
export const arrowKeys = (onTurn: (steps: number) => void) => ({
  tabIndex: 0 as const,
  onKeyDown: (event: { key: string; preventDefault: () => void }) => {
    const steps = KEYS[event.key];
    if (!steps) return;
    event.preventDefault();
    onTurn(steps);
  },
});
