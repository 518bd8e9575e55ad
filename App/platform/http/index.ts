import { networkState } from 'App/platform/network';
import type { Body, HttpPort, HttpProblem, HttpResponse } from './types';
import { watchUpload } from './watchUpload';

const DEFAULT_TIMEOUT = 15_000;
const JSON_TYPE = 'application/json';

/** The system gives no reason for a lost request. The device's own state tells whether there is a network at all. */
async function findLossReason(): Promise<HttpProblem> {
  const { connected } = await networkState().catch(() => ({ connected: true }));
  return connected ? 'CONNECTION_ERROR' : 'NETWORK_ERROR';
}

/** A body that isn't JSON is taken as a text, an empty one as nothing. */
function readBody(text: string): unknown {
  try {
    return text === '' ? null : JSON.parse(text);
  } catch {
    return text;
  }
}

/** Such as the log-in page of a hotel's network: the request has not reached the back end, whatever the status says. */
const isWebPage = (data: unknown) => typeof data === 'string' && /^\s*<(!doctype )?html/i.test(data);

const refusals: Record<string, HttpProblem> = { 4: 'CLIENT_ERROR', 5: 'SERVER_ERROR' };

const failWithoutAnswer = (problem: HttpProblem) =>
  ({ ok: false, status: null, data: null, problem }) as const;

function readResponse<T, E>({ status, responseText }: XMLHttpRequest): HttpResponse<T, E> {
  const data = readBody(responseText);
  if (status >= 200 && status < 300) {
    if (isWebPage(data)) return { ok: false, status, data: null, problem: 'ODD_ANSWER' };
    return { ok: true, status, data: data as T, problem: null };
  }
  const problem = refusals[String(status).charAt(0)] ?? 'UNKNOWN_ERROR';
  return { ok: false, status, data: data as E, problem };
}

interface Request {
  method: string;
  address: string;
  headers: ReadonlyMap<string, string>;
  body?: Body;
  timeout: number;
  signal?: AbortSignal;
}

function send<T, E>({ method, address, headers, body, timeout, signal }: Request) {
  return new Promise<HttpResponse<T, E>>((resolve) => {
    const request = new XMLHttpRequest();
    const fail = (problem: HttpProblem) => resolve(failWithoutAnswer(problem));
    const end = (problem: HttpProblem) => {
      fail(problem);
      request.abort();
    };
    const cancel = () => end('CANCEL_ERROR');
    if (signal?.aborted) return cancel();

    request.onload = () => resolve(readResponse(request));
    request.onerror = () => findLossReason().then(fail);
    request.ontimeout = () => fail('TIMEOUT_ERROR');
    request.onabort = () => fail('CANCEL_ERROR');
    request.open(method, address);
    const isForm = body instanceof FormData;
    // The system's timeout counts from the start of the request: on a slow line no photo would ever arrive.
    request.timeout = isForm ? 0 : timeout;
    if (body && !isForm && !headers.has('content-type')) request.setRequestHeader('content-type', JSON_TYPE);
    for (const [name, value] of headers) {
      // The system sets the type of a form itself, with the boundary between its parts.
      if (!(isForm && name === 'content-type')) request.setRequestHeader(name, value);
    }

    const stopWatching = isForm && watchUpload(request.upload, timeout, () => end('TIMEOUT_ERROR'));
    signal?.addEventListener('abort', cancel);
    request.onloadend = () => {
      if (stopWatching) stopWatching();
      signal?.removeEventListener('abort', cancel);
    };
    request.send(isForm || body === undefined ? (body ?? null) : JSON.stringify(body));
  });
}

/** Lists repeat their name; what is null or undefined is left out. */
function writeQuery(query: Record<string, unknown>): string {
  return Object.entries(query)
    .flatMap(([name, value]) => [value].flat().map((single) => [name, single] as const))
    .filter(([, value]) => value !== null && value !== undefined)
    .map((pair) => pair.map((part) => encodeURIComponent(String(part))).join('='))
    .join('&');
}

/** Even a path that looks like a whole address is added to the base: the token must not go to another server. */
function join(baseAddress: string, path: string, query: object = {}): string {
  const address =
    path === '' ? baseAddress : `${baseAddress.replace(/\/+$/, '')}/${path.replace(/^\/+/, '')}`;
  const written = writeQuery({ ...query });
  return written === '' ? address : `${address}${address.includes('?') ? '&' : '?'}${written}`;
}

const port: HttpPort = {
  createClient: ({ baseAddress, headers: given = {}, timeout = DEFAULT_TIMEOUT }) => {
    const entries = Object.entries(given).map(([name, value]) => [name.toLowerCase(), value] as const);
    const headers = new Map([['accept', 'application/json, text/plain, */*'], ...entries]);
    const request = async <T, E>(
      method: string,
      path: string,
      { query, ...rest }: Pick<Request, 'body' | 'signal'> & { query?: object },
    ) => {
      try {
        return await send<T, E>({
          method,
          address: join(baseAddress, path, query),
          headers,
          timeout,
          ...rest,
        });
      } catch (error) {
        // An address that can't be encoded: half an emoji in a search is enough.
        console.error(`${method} could not be sent:`, error);
        return failWithoutAnswer('UNKNOWN_ERROR');
      }
    };
    return {
      setHeader: (name, value) => {
        if (value === null) headers.delete(name.toLowerCase());
        else headers.set(name.toLowerCase(), value);
      },
      get: (path, query, signal) => request('GET', path, { query, signal }),
      delete: (path, signal) => request('DELETE', path, { signal }),
      post: (path, body, signal) => request('POST', path, { body, signal }),
      put: (path, body, signal) => request('PUT', path, { body, signal }),
      patch: (path, body, signal) => request('PATCH', path, { body, signal }),
    };
  },
};

export const { createClient } = port;
