import { type LinkData, linkData } from 'App/shell/linkData';

/** The attribution service names the page in a field of its own. */
export function campaignLink(data: unknown): LinkData {
  const { id, deep_link_value: page } = linkData(data);
  return { ...(id && { id }), ...(page && { page }) };
}
