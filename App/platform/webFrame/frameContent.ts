import { ONLY_LIGHT, readableHtml } from './readableHtml';
import type { WebFrameProps } from './types';

export interface FrameContent {
  /** A secret that only the page fetched by the app knows. Messages without it come from pages opened later. */
  voice?: string;
  src?: string;
  srcDoc?: string;
  sandbox?: string;
}

const NEW_TAB = 'allow-popups allow-popups-to-escape-sandbox';
/** No scripts, and apart from the app's own origin. */
const TEXT = NEW_TAB;
/** For a page that the app has fetched: its scripts run, but can't reach the app's data. */
const FETCHED_PAGE = `${NEW_TAB} allow-scripts allow-forms allow-modals`;
/** Has its own cookies, but can't take the app's window to another address. */
const PAGE = `${FETCHED_PAGE} allow-same-origin allow-downloads`;

/** Makes `postMessage` in the page send to the app, as it does on phones. */
const bridge = (voice: string) =>
  `<script>window.postMessage = (text) => parent.postMessage(["${voice}", String(text)], "*")</script>`;

const newVoice = () => crypto.getRandomValues(new Uint32Array(4)).join('-');

/** Links open outside of the frame, and only web addresses do. */
export function textContent(html: string): FrameContent {
  const page = new DOMParser().parseFromString(readableHtml(html), 'text/html');
  for (const link of page.querySelectorAll<HTMLAnchorElement>('a[href], area[href]')) {
    if (!/^https?:$/.test(link.protocol)) link.removeAttribute('href');
    link.target = '_blank';
    link.rel = 'noopener noreferrer';
  }
  return { srcDoc: `<!doctype html>${page.documentElement.outerHTML}`, sandbox: TEXT };
}

/** For reading an address. `new URL` would throw where the text is none; here, its `origin` is empty. */
const linkTo = (uri: string) => Object.assign(document.createElement('a'), { href: uri });

/** Browsers show no PDF in a sandbox, and pages of the app's own server could leave theirs anyway. */
function pageContent(uri: string): FrameContent {
  const { origin, pathname } = linkTo(uri);
  const free = origin === location.origin || pathname.toLowerCase().endsWith('.pdf');
  return free ? { src: uri } : { src: uri, sandbox: PAGE };
}

/** Milliseconds */
const LONGEST_WAIT = 15_000;

/** Null without an answer. A service that never gives one must not leave a spinner for ever. */
function fetchInTime(uri: string, options: RequestInit): Promise<Response | null> {
  // `AbortSignal.timeout` does not exist in browsers of 2022.
  const waiting = new AbortController();
  setTimeout(() => waiting.abort(), LONGEST_WAIT);
  // Only the request is caught: a fault of the app itself doesn't mean that there is no page.
  return fetch(uri, { ...options, signal: waiting.signal }).catch(() => null);
}

/**
 * Whether a page can't be loaded. Of other servers one only learns whether they answer at all. They are not asked for the page:
 * the address of a payment may work only once, and then the frame would show that the link has expired.
 */
export async function isMissing(uri: string): Promise<boolean> {
  const method = linkTo(uri).origin === location.origin ? 'GET' : 'HEAD';
  const answer = await fetchInTime(uri, { mode: 'no-cors', method });
  return !answer || (answer.type !== 'opaque' && !answer.ok);
}

/**
 * Frames can't send headers, so the app fetches the page. Where it may not, the frame loads it without them. Null when there
 * is no page.
 */
async function fetchedContent(uri: string, headers: Record<string, string>): Promise<FrameContent | null> {
  const answer = await fetchInTime(uri, { headers });
  if (answer && !answer.ok) return null;
  const page = await answer?.text().catch(() => undefined);
  if (page === undefined) return (await isMissing(uri)) ? null : pageContent(uri);
  const base = Object.assign(document.createElement('base'), { href: answer?.url || uri }).outerHTML;
  const voice = newVoice();
  return { voice, srcDoc: `${ONLY_LIGHT}${base}${bridge(voice)}${page}`, sandbox: FETCHED_PAGE };
}

export async function contentOf(source: WebFrameProps['source']): Promise<FrameContent | null> {
  if ('html' in source) return textContent(source.html);
  return source.headers ? fetchedContent(source.uri, source.headers) : pageContent(source.uri);
}
