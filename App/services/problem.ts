import type { HttpProblem, HttpResponse } from 'App/platform/http/types';

export interface ApiProblem {
  kind:
    | 'cannot-connect'
    | 'timeout'
    | 'server'
    | 'unknown'
    | 'unauthorized'
    | 'forbidden'
    | 'not-found'
    | 'rejected';
  /** The same request may work a moment later. */
  temporary?: true;
}

const REFUSALS: Record<number, ApiProblem['kind']> = {
  401: 'unauthorized',
  403: 'forbidden',
  404: 'not-found',
};

const PROBLEMS: Partial<Record<HttpProblem, ApiProblem>> = {
  CONNECTION_ERROR: { kind: 'cannot-connect', temporary: true },
  NETWORK_ERROR: { kind: 'cannot-connect', temporary: true },
  TIMEOUT_ERROR: { kind: 'timeout', temporary: true },
  SERVER_ERROR: { kind: 'server' },
  UNKNOWN_ERROR: { kind: 'unknown', temporary: true },
  ODD_ANSWER: { kind: 'unknown', temporary: true },
};

/** Null for an answer that is ok and for a cancelled request: there is nothing to tell the person. */
export function getProblemKind({ problem, status }: Pick<HttpResponse<unknown>, 'problem' | 'status'>) {
  if (problem === 'CLIENT_ERROR') return { kind: REFUSALS[status ?? 0] ?? 'rejected' } as ApiProblem;
  return (problem && PROBLEMS[problem]) ?? null;
}
