/** An outside service that fails must not hold up the next one, let alone the sign-in. */
export function inTurn(...steps: (() => unknown)[]): void {
  for (const step of steps) {
    try {
      step();
    } catch (error) {
      console.warn('An outside service failed', error);
    }
  }
}
