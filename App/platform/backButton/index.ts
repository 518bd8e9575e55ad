/*
 * Connects onBackButton to the browser's Escape key listeners.
 */
import { addListener } from './listeners';
import type { BackButtonPort } from './types';

const port: BackButtonPort = { onBackButton: addListener };

export const { onBackButton } = port;
