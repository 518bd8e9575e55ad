import { storage } from 'App/platform/storage';
import { readAs, type Shape } from './shape';

/** A record that lies on the device as JSON text; null when there is none, or none that can be used. */
export async function storedRecord<T>(key: string, shape: Shape<T>): Promise<T | null> {
  try {
    const reading = readAs(shape, JSON.parse((await storage.get(key)) ?? 'null'));
    return reading.ok ? reading.data : null;
  } catch {
    return null;
  }
}
