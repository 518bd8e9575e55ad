import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import type { FastifyReply, FastifyRequest } from 'fastify';

/** In bytes. A shorter answer fits into one packet of the network as it is. */
const WORTH_IT = 1400;

/** 11 would be smallest, but far too slow to do at each request. */
const QUALITY = { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } };

const packers = {
  br: (content: string | Buffer) => promisify(brotliCompress)(content, QUALITY),
  gzip: (content: string | Buffer) => promisify(gzip)(content),
};

const SHRINKS = /^(text\/|application\/(json|x-protobuf)|image\/svg)/;

/** Compresses records, pages and drawings. Photos are compressed already, and so are the files of the web build. */
export async function compress(request: FastifyRequest, reply: FastifyReply, payload: unknown) {
  const isWhole = typeof payload === 'string' || Buffer.isBuffer(payload);
  if (!isWhole || payload.length < WORTH_IT) return payload;
  if (!SHRINKS.test(String(reply.getHeader('content-type')))) return payload;
  const accepted = String(request.headers['accept-encoding'] ?? '').split(/[\s,;]+/);
  const encoding = (['br', 'gzip'] as const).find((name) => accepted.includes(name));
  if (!encoding) return payload;
  reply.header('content-encoding', encoding);
  return packers[encoding](payload);
}
