/** What waits for the end of the press that is under way. Undefined while nobody presses. */
let waiting: (() => void)[] | undefined;

/** Browsers take the focus from a field when the mouse button goes down, and for a finger just before the click. */
export function afterPress(job: () => void): void {
  if (waiting) waiting.push(job);
  else job();
}

function endPress(): void {
  const jobs = waiting ?? [];
  waiting = undefined;
  for (const job of jobs) job();
}

export function watchPresses(signal: AbortSignal): void {
  const options = { capture: true, signal };
  window.addEventListener(
    'mousedown',
    ({ button }) => {
      // Other buttons open menus, and the page may never hear that they are up again.
      if (button === 0) waiting ??= [];
    },
    options,
  );
  // The click follows this event at once.
  window.addEventListener('mouseup', () => setTimeout(endPress), options);
  // The page does not hear of a button that is released over a resting control, or after a text was dragged. Whoever goes on by
  // keyboard would see no fault any more.
  window.addEventListener('keydown', endPress, options);
}
