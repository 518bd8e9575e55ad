import { readAs, table, text } from 'App/base/shape';

/** What a link, a campaign or a push carries. */
export type LinkData = Partial<Record<string, string>>;

/** Leaves out all that is no text: screens use the members as texts without looking. */
export function linkData(given: unknown): LinkData {
  const reading = readAs(table(text), given);
  return reading.ok ? reading.data : {};
}

/** The same for the attribution service, which names the page in a field of its own. */
export function campaignLink(data: unknown): LinkData {
  const { id, deep_link_value: page } = linkData(data);
  return { ...(id && { id }), ...(page && { page }) };
}
