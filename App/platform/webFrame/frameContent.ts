import { readableHtml } from './readableHtml';
import type { WebFrameProps } from './types';

export interface FrameContent {
  /** Only the page that the app fetched knows it: by this its messages are told from those of pages that follow. */
  voice?: string;
  src?: string;
  srcDoc?: string;
  sandbox?: string;
}

const NEW_TAB = 'allow-popups allow-popups-to-escape-sandbox';
/** No scripts, and apart from the app's own origin. */
const TEXT = NEW_TAB;
/** A page that the app fetched itself: it may run, but as a stranger to the app. */
const FETCHED_PAGE = `${NEW_TAB} allow-scripts allow-forms allow-modals`;
/** Keeps its own cookies. It may not lead the app's window elsewhere. */
const PAGE = `${FETCHED_PAGE} allow-same-origin allow-downloads`;

/** Gives the page's own `postMessage` the way to the app that it has on phones. */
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

/** Browsers show no PDF inside of a sandbox, and one around pages of the app's own server would hold nothing back. */
function pageContent(uri: string): FrameContent {
  const { origin, pathname } = new URL(uri, location.href);
  const free = origin === location.origin || pathname.toLowerCase().endsWith('.pdf');
  return free ? { src: uri } : { src: uri, sandbox: PAGE };
}

/** A frame sends no headers of ours, so the app fetches such a page. Where it may not, the frame shows what it can. */
async function fetchedContent(uri: string, headers: Record<string, string>): Promise<FrameContent> {
  try {
    const answer = await fetch(uri, { headers });
    const base = Object.assign(document.createElement('base'), { href: answer.url || uri }).outerHTML;
    const voice = newVoice();
    return { voice, srcDoc: `${base}${bridge(voice)}${await answer.text()}`, sandbox: FETCHED_PAGE };
  } catch {
    return pageContent(uri);
  }
}

export async function contentOf(source: WebFrameProps['source']): Promise<FrameContent> {
  if ('html' in source) return textContent(source.html);
  return source.headers ? fetchedContent(source.uri, source.headers) : pageContent(source.uri);
}
