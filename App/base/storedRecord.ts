import { storage } from 'App/platform/storage';
import { readAs, type Shape } from './shape';

/** Reads a record from its JSON text. Null when there is no text, or it does not fit the shape. */
export function parseRecord<T>(text: string | null, shape: Shape<T>): T | null {
  try {
    const reading = readAs(shape, JSON.parse(text ?? 'null'));
    return reading.ok ? reading.data : null;
  } catch {
    return null;
  }
}

/** Reads a record that was stored on the device, as `parseRecord` does. */
export const storedRecord = async <T>(key: string, shape: Shape<T>): Promise<T | null> =>
  parseRecord(await storage.get(key), shape);
