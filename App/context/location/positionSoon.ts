import type { Position } from 'App/services/records';
import { getUserLocation } from './';

const WAIT = 1500;

/**
 * Where the member is now. The position of the last time does where the device finds none soon: it may look for long,
 * or wait for the person to allow it.
 */
export const positionSoon = (last: Position | null): Promise<Position | null> =>
  Promise.race([
    getUserLocation().catch(() => last),
    new Promise<Position | null>((done) => setTimeout(() => done(last), WAIT)),
  ]);
