/** Points that the mouse may move during a click. */
const CLICK_REACH = 6;
/** Milliseconds that a row of slides takes to come to rest at one of them. */
const REST_TIME = 400;

interface Pull {
  row: HTMLElement;
  x: number;
  scrolled: number;
  isMoving: boolean;
}

const isField = (element: Element) => element.matches('input, textarea');

/** Pages that fill the view have tabs or buttons to turn them. */
const isPager = ({ firstElementChild, clientWidth }: HTMLElement) =>
  firstElementChild?.firstElementChild?.clientWidth === clientWidth;

/** The innermost row below the mouse that has more to show sideways. */
function findRow(target: EventTarget | null): HTMLElement | undefined {
  for (let element = target as HTMLElement | null; element; element = element.parentElement) {
    if (isField(element)) return undefined;
    const isRow = element.scrollWidth > element.clientWidth + 1 && !isPager(element);
    if (isRow && ['auto', 'scroll'].includes(getComputedStyle(element).overflowX)) return element;
  }
  return undefined;
}

/** Where a row has places to stop at, it glides to the next one in the direction of the pull. */
function comeToRest({ row, scrolled }: Pull): void {
  const edge = row.getBoundingClientRect().left;
  const stops = [...(row.firstElementChild?.children ?? [])]
    .filter((slide) => getComputedStyle(slide).scrollSnapAlign !== 'none')
    .map((slide) => slide.getBoundingClientRect().left - edge + row.scrollLeft);
  const wanted = row.scrollLeft + Math.sign(row.scrollLeft - scrolled) * row.clientWidth * 0.3;
  const left = stops.sort((one, other) => Math.abs(one - wanted) - Math.abs(other - wanted))[0];
  // React Native has put a function of its own in place of the element's `scrollTo`.
  if (left !== undefined) row.scroll({ left, behavior: 'smooth' });
  setTimeout(() => row.style.removeProperty('scroll-snap-type'), REST_TIME);
}

/** Lets a mouse pull what scrolls sideways, as fingers do. The click at the end of a pull presses nothing. */
export function watchMousePulls(signal: AbortSignal): void {
  let pull: Pull | undefined;
  let hasPulled = false;
  const end = () => {
    if (pull?.isMoving) comeToRest(pull);
    pull = undefined;
  };
  const options = { capture: true, signal };

  window.addEventListener(
    'pointerdown',
    ({ pointerType, button, target, clientX }) => {
      hasPulled = false;
      const row = pointerType === 'mouse' && button === 0 ? findRow(target) : undefined;
      pull = row && { row, x: clientX, scrolled: row.scrollLeft, isMoving: false };
    },
    options,
  );
  window.addEventListener(
    'pointermove',
    ({ buttons, clientX }) => {
      if (!pull) return;
      // The button was released outside the window.
      if (buttons === 0) return end();
      const distance = clientX - pull.x;
      if (!pull.isMoving) {
        if (Math.abs(distance) <= CLICK_REACH) return;
        pull.isMoving = true;
        hasPulled = true;
        pull.row.style.setProperty('scroll-snap-type', 'none');
      }
      pull.row.scrollLeft = pull.scrolled - distance;
    },
    options,
  );
  window.addEventListener('pointerup', end, options);
  window.addEventListener(
    'click',
    (event) => {
      if (hasPulled && event.detail > 0) event.stopImmediatePropagation();
    },
    options,
  );
  // Else the browser would take the picture below the mouse along, or select texts.
  for (const name of ['dragstart', 'selectstart'])
    window.addEventListener(name, (event) => pull && event.preventDefault(), options);
}
