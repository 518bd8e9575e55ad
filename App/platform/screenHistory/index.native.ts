/*
 * Follows nothing, and returns a function to stop that does nothing either.
 */
import type { ScreenHistoryPort } from './types';

const port: ScreenHistoryPort = { followScreens: () => () => undefined };

export const { followScreens } = port;
