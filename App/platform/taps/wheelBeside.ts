/** What the mouse is over beside the app's column: nothing of its own. */
const isBeside = (target: EventTarget | null) =>
  target === document.body || target === document.documentElement || target instanceof HTMLDialogElement;

/** The innermost list or page at that height of the column that has more to show. */
function findScroller(height: number): Element | undefined {
  const middle = document.documentElement.clientWidth / 2;
  for (let element = document.elementFromPoint(middle, height); element; element = element.parentElement) {
    const isLonger = element.scrollHeight > element.clientHeight;
    if (isLonger && ['auto', 'scroll'].includes(getComputedStyle(element).overflowY)) return element;
  }
  return undefined;
}

/** On wide windows, a mouse wheel beside the app's column scrolls what stands there. With Ctrl it enlarges the page. */
export function watchWheelBeside(signal: AbortSignal): void {
  const scroll = ({ target, clientY, deltaY, ctrlKey }: WheelEvent) => {
    const scroller = !ctrlKey && isBeside(target) ? findScroller(clientY) : undefined;
    if (scroller) scroller.scrollTop += deltaY;
  };
  window.addEventListener('wheel', scroll, { passive: true, signal });
}
