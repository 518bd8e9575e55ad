/*
 * Turns each Branch callback into either an error or params, where missing params become an empty
 * object.
 */
import branch from 'react-native-branch';
import type { LinksPort } from './types';

const port: LinksPort = {
  onLink: (listener) =>
    branch.subscribe(({ error, params }) => listener(error ? { error } : { params: params ?? {} })),
};

export const { onLink } = port;
