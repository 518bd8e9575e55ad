import type { LinkData } from 'App/platform/push/types';

const textOf = (value: unknown) => (value === undefined || value === null ? undefined : String(value));

/** The attribution service names the page in a field of its own. */
export function campaignLink({ id, deep_link_value: page }: Record<string, unknown>): LinkData {
  return { ...(id ? { id: textOf(id) } : null), ...(page ? { page: textOf(page) } : null) };
}
