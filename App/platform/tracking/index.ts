import { answer } from 'App/platform/standIn';
import type { TrackingPort } from './types';

const port: TrackingPort = { askForTracking: async () => answer('trackingAllowed') };

export const { askForTracking } = port;
