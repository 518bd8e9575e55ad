import { storage } from 'App/platform/storage';
import { readAs, type Shape } from './shape';

/** A record from its JSON text; null when there is none, or none that can be used. */
export function parseRecord<T>(text: string | null, shape: Shape<T>): T | null {
  try {
    const reading = readAs(shape, JSON.parse(text ?? 'null'));
    return reading.ok ? reading.data : null;
  } catch {
    return null;
  }
}

/** One that lies on the device. */
export const storedRecord = async <T>(key: string, shape: Shape<T>): Promise<T | null> =>
  parseRecord(await storage.get(key), shape);
