/*
 * Checks which rights a frame gets for texts and pages, and how a missing page is looked for
 * without opening it twice.
 */
import { contentOf, isMissing, textContent } from './frameContent';

test.each([
  ['https://example.test/x', 'https://example.test/x'],
  ['javascript:alert(1)', null],
  ['data:text/html,x', null],
])('a text opens %s outside as %s', (href, expected) => {
  const { srcDoc = '', sandbox } = textContent(`<p>Read <a href="${href}">this</a>`);
  const link = new DOMParser().parseFromString(srcDoc, 'text/html').querySelector('a');
  // A link with another scheme stays in the text but loses its `href`, so it leads nowhere.
  expect(link?.getAttribute('href')).toBe(expected);
  expect(link?.target).toBe('_blank');
  expect(sandbox).not.toMatch(/allow-(scripts|same-origin)/);
});

// No `rights` means no `sandbox` at all, which is less strict than an empty one. The PDF is known
// by its path in any case of letters, despite the query.
test.each([
  ['another server', 'https://pay.example.test/page', /allow-scripts/],
  ['a PDF', 'https://files.example.test/Terms.PDF?x=1', undefined],
  ['the own server', '/site/my', undefined],
])('the rights of a page of %s', async (_, uri, rights) => {
  const { src, sandbox } = (await contentOf({ uri })) ?? {};
  expect(src).toBe(uri);
  if (rights) expect(sandbox).toMatch(rights);
  else expect(sandbox).toBeUndefined();
});

test.each([
  ['https://pay.example.test/once', 'HEAD'],
  ['/files/terms.pdf', 'GET'],
  ['https://', 'HEAD'],
])('the page %s is looked for by %s, so that only the frame opens a payment', async (uri, method) => {
  const fetch = jest.fn().mockRejectedValue(new TypeError('Failed to fetch'));
  Object.assign(globalThis, { fetch });
  expect(await isMissing(uri)).toBe(true);
  expect(fetch).toHaveBeenCalledWith(uri, expect.objectContaining({ method }));
});
