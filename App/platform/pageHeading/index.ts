import type { PageHeadingPort } from './types';

/** Also to screen readers, which don't see the steps beside the present one. */
const isVisible = (element: Element) =>
  element.getClientRects().length > 0 &&
  getComputedStyle(element).visibility === 'visible' &&
  !element.closest('[aria-hidden="true"]');

/** The text of a heading or, where the whole page is another site's, the frame's name. */
// biome-ignore lint/performance/useDomNodeTextContent: it writes the lines of a heading without a space between them.
const nameOf = (heading: HTMLElement) => (heading.innerText || heading.title).replace(/\s+/g, ' ').trim();

/** The pages below the one in view are still in the document, but hidden. Windows over the page have headings of their own. */
const findHeading = () =>
  [...document.querySelectorAll<HTMLElement>('h1, h2, iframe[title]')].find(
    (heading) => isVisible(heading) && nameOf(heading) && !heading.closest('[aria-modal="true"]'),
  );

/** What had the focus on each page, by the page's heading. It gets the focus again when somebody comes back. */
const lastFocus = new WeakMap<HTMLElement, HTMLElement>();

/** Without a focus, screen readers would go on from the top. A field that the page has focused itself keeps the focus. */
function moveFocus(heading: HTMLElement): void {
  const { activeElement } = document;
  if (activeElement && activeElement !== document.body && isVisible(activeElement)) return;
  const last = lastFocus.get(heading);
  if (last?.isConnected && isVisible(last)) {
    last.focus({ preventScroll: true });
    return;
  }
  // A frame can have the focus anyway. With this, the Tab key would pass over what it holds.
  if (!heading.matches('iframe')) heading.tabIndex = -1;
  heading.style.outline = 'none';
  heading.focus({ preventScroll: true });
}

const setTitle = (title: string | undefined) => {
  document.title = title ? `${title} · Korvi` : 'Korvi';
};

/** Milliseconds. While a list scrolls, the document changes all the time. */
const LOOKS_EVERY = 200;

let isFirstPage = true;
let stopFollowing = () => {};

/** The heading may have to load first, and may change: the results of a search name their number. */
function announce(title: string | undefined): void {
  const isFirst = isFirstPage;
  isFirstPage = false;
  let shown: HTMLElement | undefined;
  const showHeading = () => {
    const heading = findHeading();
    if (!heading) return;
    setTitle(title || nameOf(heading));
    if (heading === shown) return;
    // All others are of the second level.
    shown?.setAttribute('aria-level', '2');
    heading.setAttribute('aria-level', '1');
    // Browsers read out the first page by themselves.
    if (!shown && !isFirst) moveFocus(heading);
    shown = heading;
  };

  stopFollowing();
  setTitle(title);
  showHeading();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const changes = new MutationObserver(() => {
    timer ??= setTimeout(() => {
      timer = undefined;
      showHeading();
    }, LOOKS_EVERY);
  });
  changes.observe(document.body, { childList: true, subtree: true, characterData: true });
  const noteFocus = ({ target }: FocusEvent) => {
    if (shown && target instanceof HTMLElement && isVisible(shown)) lastFocus.set(shown, target);
  };
  document.addEventListener('focusin', noteFocus);
  stopFollowing = () => {
    document.removeEventListener('focusin', noteFocus);
    changes.disconnect();
    clearTimeout(timer);
  };
}

const port: PageHeadingPort = { announcePage: announce };

export const { announcePage } = port;
