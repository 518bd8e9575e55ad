import { readAs, table, text } from 'App/base/shape';

/** What a link, a campaign or a push carries. */
export type LinkData = Partial<Record<string, string>>;

/** Texts only, as screens read them without a second look; all else that came along is left out. */
export function linkData(given: unknown): LinkData {
  const reading = readAs(table(text), given);
  return reading.ok ? reading.data : {};
}
