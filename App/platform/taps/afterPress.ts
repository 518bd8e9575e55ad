/** Functions to call as soon as the mouse button or the finger is up again. Undefined while nobody presses. */
let waiting: (() => void)[] | undefined;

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
  // Browsers send no "mouseup" over a disabled button or after a text was dragged. Without this line, whoever goes on by keyboard
  // then would see no error below any field until their next click.
  window.addEventListener('keydown', endPress, options);
}
