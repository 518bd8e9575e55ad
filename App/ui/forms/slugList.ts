const split = (text: unknown): string[] => (typeof text === 'string' && text ? text.split(',') : []);

export const holdsSlug = (text: unknown, slug: string) => split(text).includes(slug);

/** Takes the slug out of the joined text, or puts it at the end. Unknown slugs stay. */
export function toggleSlug(text: unknown, slug: string): string {
  const slugs = split(text);
  return (slugs.includes(slug) ? slugs.filter((one) => one !== slug) : [...slugs, slug]).join(',');
}
