import type { FastifyRequest } from 'fastify';
import { refuse } from './refusal';

/** One part of a form, in the order in which it was sent. */
export type Part = { name: string; text: string } | { name: string; file: UploadedFile };

export interface UploadedFile {
  name: string;
  type: string;
  bytes: Buffer;
}

export interface RequestBody {
  raw: Buffer;
  /** The JSON record, or the text fields of a form. */
  body: Record<string, unknown>;
  parts: Part[];
}

/** The form's bytes come by twice: once to be taken apart, once to be kept as they are. */
async function readForm(request: FastifyRequest): Promise<RequestBody> {
  const chunks: Buffer[] = [];
  request.raw.on('data', (chunk: Buffer) => chunks.push(chunk));
  const parts: Part[] = [];
  for await (const part of request.parts()) {
    const name = part.fieldname;
    if (part.type === 'field') parts.push({ name, text: String(part.value) });
    else
      parts.push({ name, file: { name: part.filename, type: part.mimetype, bytes: await part.toBuffer() } });
  }
  const fields = parts.flatMap((part) => ('text' in part ? [[part.name, part.text]] : []));
  return { raw: Buffer.concat(chunks), body: Object.fromEntries(fields), parts };
}

/** A sent `toString` would take the place of the record's own, and break whatever makes a text of it. */
const withoutMethods = (key: string, value: unknown) => (key in Object.prototype ? undefined : value);

function readJson(raw: Buffer): RequestBody {
  if (raw.length === 0) return { raw, body: {}, parts: [] };
  try {
    const value: unknown = JSON.parse(raw.toString('utf8'), withoutMethods);
    const body = value && typeof value === 'object' ? (value as Record<string, unknown>) : {};
    return { raw, body, parts: [] };
  } catch {
    throw refuse(400, 'The body is not JSON');
  }
}

export async function readBody(request: FastifyRequest): Promise<RequestBody> {
  if (request.isMultipart()) return readForm(request);
  return readJson(Buffer.isBuffer(request.body) ? request.body : Buffer.alloc(0));
}
