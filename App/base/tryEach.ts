/** Runs all steps, even if one fails: an outside service that is broken must not hold up the others, or the log-in. */
export function tryEach(...steps: (() => unknown)[]): void {
  for (const step of steps) {
    try {
      step();
    } catch (error) {
      console.warn('An outside service failed', error);
    }
  }
}
