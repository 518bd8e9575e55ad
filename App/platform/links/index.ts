import { listen } from 'App/platform/standIn';
import { takeStartLink } from './startLink';
import type { LinkEvent, LinksPort } from './types';

let startLink = takeStartLink();

const port: LinksPort = {
  onLink: (listener) => {
    const stop = listen<LinkEvent>('link', listener);
    // Later, as a real link: a root that is taken away before then leaves it to the next one.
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
