/*
 * Carries the app's requests and web sockets over Node's `fetch` and the ws package. Both systems'
 * ways of sending end in one `send`, which reports progress as events with the request's id in
 * front. Sockets work likewise, with the id inside each event.
 */
import WebSocket from 'ws';
import type { NativeModule } from './modules';
import type { Phone } from './phone';

type Headers = [name: string, value: string][];

/**
 * With a `uri` the part is a file, which needs a `type`; otherwise `string` is its value.
 */
interface Part {
  fieldName: string;
  string?: string;
  uri?: string;
  name?: string;
  type?: string;
}

interface Body {
  string?: string;
  formData?: Part[];
}

interface Request {
  id: number;
  method: string;
  url: string;
  headers: Headers;
  body: Body;
  /** Milliseconds; 0 waits for ever. */
  timeout: number;
}

type IosQuery = Pick<Request, 'method' | 'url' | 'timeout'> & { headers: Record<string, string>; data: Body };

type ReadFile = (address: string) => Buffer;

function writeForm(parts: Part[], readFile: ReadFile): FormData {
  const form = new FormData();
  for (const { fieldName, string = '', uri, name, type } of parts) {
    if (uri === undefined) form.append(fieldName, string);
    else if (type) form.append(fieldName, new Blob([new Uint8Array(readFile(uri))], { type }), name);
    else throw new Error('Android sends no file without a type');
  }
  return form;
}

/**
 * These checks hold for iOS as well, since both systems' requests pass through here. A GET loses
 * its text, because `fetch` refuses a body there.
 */
function writeBody({ method, headers, body }: Request, readFile: ReadFile) {
  if (body.formData) return writeForm(body.formData, readFile);
  if (body.string === undefined || method === 'GET') return undefined;
  const hasType = headers.some(([name]) => name.toLowerCase() === 'content-type');
  if (!hasType) throw new Error('Android sends no text without a type');
  return body.string;
}

export function playNetwork(phone: Phone, readFile: ReadFile): Record<string, NativeModule> {
  // An id stays here for as long as the app may hear of its request; `tell` is silent for any
  // other.
  const running = new Map<number, AbortController>();

  async function send(request: Request): Promise<void> {
    const { id, method, url, headers, timeout } = request;
    const controller = new AbortController();
    // The timer runs until the whole text has been read, not just until the headers arrive.
    const timer = timeout > 0 ? setTimeout(() => controller.abort('timeout'), timeout) : undefined;
    running.set(id, controller);
    const tell = (event: string, ...values: unknown[]) => {
      if (running.has(id)) phone.tell(event, [id, ...values]);
    };
    try {
      // Inside the `try`, so a body that can't be written reaches the app as a failed request.
      const body = writeBody(request, readFile);
      const answer = await fetch(url, { method, headers, body, signal: controller.signal });
      const text = await answer.text();
      if (!answer.ok) phone.note(`${method} ${url}: ${answer.status} ${text.slice(0, 200)}`);
      if (body) tell('didSendNetworkData', 1, 1);
      tell('didReceiveNetworkResponse', answer.status, Object.fromEntries(answer.headers), url);
      tell('didReceiveNetworkData', text);
      // A 404 also completes with null: the app learns of it from the status. Only a request that
      // broke off brings an error text.
      tell('didCompleteNetworkResponse', null);
    } catch (error) {
      phone.note(`${method} ${url}: ${error}`);
      // `fetch` rejects with the very reason given to `abort`, so the text "timeout" tells a
      // timeout from other failures.
      tell('didCompleteNetworkResponse', String(error), error === 'timeout');
    } finally {
      clearTimeout(timer);
      running.delete(id);
    }
  }

  let lastId = 0;
  // iOS lets the native side choose the id. The app gets it before the request starts, so that it
  // can match the events to come.
  const sendFromIos = ({ data, headers, ...query }: IosQuery, answer: (id: number) => void) => {
    lastId += 1;
    answer(lastId);
    send({ ...query, id: lastId, headers: Object.entries(headers), body: data });
  };
  const sendFromAndroid = (
    method: string,
    url: string,
    id: number,
    headers: Headers,
    body: Body,
    _responseType: string,
    _isInParts: boolean,
    timeout: number,
  ) => send({ method, url, id, headers, body, timeout });

  return {
    Networking: {
      sendRequest: phone.os === 'ios' ? sendFromIos : sendFromAndroid,
      // Forgets the id before it aborts. In the other order the error that follows could still be
      // told to the app.
      abortRequest: (id: number) => {
        const controller = running.get(id);
        running.delete(id);
        controller?.abort();
      },
    },
    WebSocketModule: playSockets(phone),
    BlobModule: { getConstants: () => ({}) },
    FileReaderModule: {},
  };
}

/**
 * Each socket is kept under the id that the app chose in `connect`. `send` and `close` do nothing
 * for an id that was never connected.
 */
function playSockets({ tell }: Phone): NativeModule {
  const sockets = new Map<number, WebSocket>();
  return {
    connect: (url: string, protocols: string[] | null, _options: object, id: number) => {
      const socket = new WebSocket(url, protocols ?? []);
      sockets.set(id, socket);
      socket.on('open', () => tell('websocketOpen', { id, protocol: socket.protocol }));
      // Whatever arrives is handed over as text, even binary data.
      socket.on('message', (data) => tell('websocketMessage', { id, type: 'text', data: String(data) }));
      socket.on('close', (code, reason) => tell('websocketClosed', { id, code, reason: String(reason) }));
      socket.on('error', ({ message }) => tell('websocketFailed', { id, message }));
    },
    send: (text: string, id: number) => sockets.get(id)?.send(text),
    close: (_code: number, _reason: string, id: number) => sockets.get(id)?.close(),
  };
}
