import { settings } from 'App/base/settings';
import { number, type Of, readAs, record, text } from 'App/base/shape';
import { createClient } from 'App/platform/http';
import { storage } from 'App/platform/storage';
import { readTables, tablesInUse } from './catalogue';

export const STORED_VERSION = 'version';
export const STORED_TABLES = 'translations';

/** Milliseconds. The first screen waits for the answer, and must not wait long when the server is silent. */
const CHECK_TIMEOUT = 5000;

const Announcement = record({ latestVersion: number, url: text });
type Announcement = Of<typeof Announcement>;

/** Answers with the newer version that the translation service announces, if there is one. */
export async function findNewerTables(): Promise<Announcement | null> {
  const stored = Number.parseInt((await storage.get(STORED_VERSION)) ?? '', 10);
  if (Number.isNaN(stored)) return null;
  const service = createClient({ baseAddress: settings.TRANSLATION_URL, timeout: CHECK_TIMEOUT });
  const answer = await service.get('/app', { type: 'app' });
  if (!answer.ok) {
    console.log('No answer from the translation service:', answer.problem);
    return null;
  }
  const news = readAs(Announcement, answer.data);
  return news.ok && news.data.url && news.data.latestVersion > stored ? news.data : null;
}

/** Downloads newer texts and shows them. The version is stored last, so that the next start repeats a failed download. */
export async function downloadTables({ latestVersion, url }: Announcement): Promise<void> {
  const answer = await createClient({ baseAddress: url }).get('');
  const tables = answer.ok ? readTables(answer.data) : null;
  if (!tables) {
    console.log('The new translation tables could not be taken:', answer.problem ?? 'not as expected');
    return;
  }
  try {
    await storage.set(STORED_TABLES, JSON.stringify(tables));
    await storage.set(STORED_VERSION, String(latestVersion));
  } finally {
    // Also when they could not be stored: then they serve until the app is closed.
    tablesInUse.set(tables);
  }
}
