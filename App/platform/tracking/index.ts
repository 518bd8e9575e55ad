/*
 * Answers from `readAnswer`, and asks the person nothing itself.
 */
import { readAnswer } from 'App/platform/standIn';
import type { TrackingPort } from './types';

const port: TrackingPort = { askForTracking: async () => readAnswer('trackingAllowed') };

export const { askForTracking } = port;
