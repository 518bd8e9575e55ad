export type HttpProblem =
  | 'CLIENT_ERROR'
  | 'SERVER_ERROR'
  | 'TIMEOUT_ERROR'
  | 'CONNECTION_ERROR'
  | 'NETWORK_ERROR'
  | 'CANCEL_ERROR'
  | 'UNKNOWN_ERROR'
  /** An answer came, and what it holds can't be used. */
  | 'ODD_ANSWER';

export type Success<T> = { ok: true; status: number; data: T; problem: null };
export type Failure<E> = { ok: false; status: number | null; data: E | null; problem: HttpProblem };

/** An answer or a named problem; requests never reject. `data` of a failure is the error body, if one came. */
export type HttpResponse<T, E = unknown> = Success<T> | Failure<E>;

/** A JSON value or a form; a form gets its own content type with the right boundary. */
export type Body = FormData | object | undefined;

/** An aborted signal ends the request with "CANCEL_ERROR". */
export interface HttpClient {
  /** Null takes the header away. Other clients are not touched. */
  setHeader(name: string, value: string | null): void;
  get<T, E = unknown>(path: string, query?: object, signal?: AbortSignal): Promise<HttpResponse<T, E>>;
  delete<T, E = unknown>(path: string, signal?: AbortSignal): Promise<HttpResponse<T, E>>;
  post<T, E = unknown>(path: string, body?: Body, signal?: AbortSignal): Promise<HttpResponse<T, E>>;
  put<T, E = unknown>(path: string, body?: Body, signal?: AbortSignal): Promise<HttpResponse<T, E>>;
  patch<T, E = unknown>(path: string, body?: Body, signal?: AbortSignal): Promise<HttpResponse<T, E>>;
}

export interface ClientOptions {
  baseAddress: string;
  headers?: Readonly<Record<string, string>>;
  /** Milliseconds until the answer; for a form, milliseconds in which nothing moves. */
  timeout?: number;
}

export interface HttpPort {
  createClient(options: ClientOptions): HttpClient;
}
