/** Android still reports Indonesian by the tag that it had before 1989. */
const RENAMED: Record<string, string> = { in: 'id' };

function languageOf(tag: string): string {
  const language = tag.split(/[-_]/)[0]?.toLowerCase() ?? '';
  return RENAMED[language] ?? language;
}

/** The first of the preferred languages that is supported. */
export const bestMatch = <T extends string>(preferred: readonly string[], supported: readonly T[]) =>
  preferred
    .map((tag) => supported.find((candidate) => languageOf(candidate) === languageOf(tag)))
    .find((match) => match !== undefined);
