import branch from 'react-native-branch';
import type { LinkData } from '../push/types';
import type { LinksPort } from './types';

const port: LinksPort = {
  onLink: (listener) =>
    branch.subscribe(({ error, params }) =>
      listener(error ? { error } : { params: (params ?? {}) as LinkData }),
    ),
};

export const { onLink } = port;
