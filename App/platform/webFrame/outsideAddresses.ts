/**
 * What to open for a link that leaves the web view: the first address, and if no app takes that, the next. Pages made for
 * Android write the address of another app into an "intent:" address, which only browsers understand.
 */
export function outsideAddresses(url: string): [address: string, fallback?: string] {
  const [, path, details = ''] = /^intent:(.*)#Intent;(.*)$/i.exec(url) ?? [];
  const named = new URLSearchParams(details.replace(/;/g, '&'));
  const scheme = named.get('scheme');
  if (!scheme) return [url];
  const fallback = named.get('S.browser_fallback_url') ?? '';
  return /^https?:/i.test(fallback) ? [`${scheme}:${path}`, fallback] : [`${scheme}:${path}`];
}
