/*
 * Offers `SystemWindow` unchanged as the modal window, without any queue.
 */
import { SystemWindow } from './SystemWindow';
import type { ModalPort } from './types';

const port: ModalPort = { ModalWindow: SystemWindow };

export const { ModalWindow } = port;
