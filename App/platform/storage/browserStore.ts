/** Holds what the browser refuses to keep (private mode, full quota), so that the app works until it is closed. */
const unsaved = new Map<string, string>();

export function readText(key: string): string | null {
  try {
    return unsaved.get(key) ?? localStorage.getItem(key);
  } catch {
    return null;
  }
}

export function writeText(key: string, value: string): void {
  try {
    localStorage.setItem(key, value);
    unsaved.delete(key);
  } catch {
    unsaved.set(key, value);
  }
}

export function removeText(key: string): void {
  unsaved.delete(key);
  try {
    localStorage.removeItem(key);
  } catch {
    // A browser that allows no storage has nothing to remove.
  }
}
