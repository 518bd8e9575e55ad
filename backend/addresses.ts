/** Alone, or as a picture in a page. */
const OWN = /(?<=^|src=")(?=\/(?:picture|map|media|pay|site|translations)\/)/g;

/**
 * The JSON text of an answer. Records hold the addresses of this server's own files without its name, because the
 * same world may be reached under several: they are completed with the one that the caller used.
 */
export const jsonWithAddresses = (value: unknown, origin: string): string =>
  JSON.stringify(value, (_, part) => {
    // As many services write what is missing: the app has to stand it.
    if (part === undefined) return null;
    return typeof part === 'string' ? part.replace(OWN, origin) : part;
  });
