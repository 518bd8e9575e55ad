/**
 * Many people have a browser of 2022 or an iPhone that gets no newer one. The browser tests start with this file, which takes
 * away what those browsers lack, so that code which would fail there fails in a test.
 */
{
  const missing = [
    [AbortSignal, ['timeout', 'any']],
    [URL, ['canParse', 'parse']],
    [Response, ['json']],
    [HTMLElement.prototype, ['showPopover', 'hidePopover', 'togglePopover']],
    [Document.prototype, ['startViewTransition']],
    [globalThis, ['structuredClone', 'requestIdleCallback', 'cancelIdleCallback', 'navigation']],
  ];
  for (const [owner, names] of missing) for (const name of names) delete owner[name];
}
