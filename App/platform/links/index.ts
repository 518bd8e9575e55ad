import { listen } from 'App/platform/standIn';
import type { LinkEvent, LinksPort } from './types';

/** An address that has one of these is a link into the app; others, such as "?panel", only steer the page. */
const LINK_FIELDS = [
  'page',
  'referralCode',
  'dealUUID',
  'utm',
  'utm_business',
  'dodiPayment',
  '+non_branch_link',
];

/**
 * The link that the page was opened with. It is taken out of the address bar, so that a reload doesn't follow
 * it again and a one-time token doesn't stay in the browser's history.
 */
function takeStartLink(): object | null {
  const query = new URLSearchParams(window.location.search);
  if (!LINK_FIELDS.some((field) => query.has(field))) return null;
  const rest = query.has('panel') ? '?panel' : '';
  window.history.replaceState(
    window.history.state,
    '',
    `${window.location.pathname}${rest}${window.location.hash}`,
  );
  query.delete('panel');
  return Object.fromEntries(query);
}

let startLink = takeStartLink();

const port: LinksPort = {
  onLink: (listener) => {
    const stop = listen<LinkEvent>('link', listener);
    // Later, as a real link would come. If the listener has ended by then, the link waits for the next one.
    const timer = setTimeout(() => {
      const params = startLink;
      startLink = null;
      if (params) listener({ params });
    });
    return () => {
      clearTimeout(timer);
      stop();
    };
  },
};

export const { onLink } = port;
