/** Finds addresses of this server's own files, and links into the app, that lack its name, also in the pictures of a page. */
const OWN = /(?<=^|src=")(?=\/(?:(?:picture|map|media|pay|site|translations)\/|\?))/g;

/**
 * The JSON text of an answer. Records name this server's files without the server ("/media/…"), because callers reach
 * it under different names: each gets the addresses with the name that they have used.
 */
export const jsonWithAddresses = (value: unknown, origin: string): string =>
  JSON.stringify(value, (_, part) => {
    // Many services send null for what is missing, so the app has to cope with it.
    if (part === undefined) return null;
    return typeof part === 'string' ? part.replace(OWN, origin) : part;
  });
