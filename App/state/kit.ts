/**
 * What all slices are made of: a table of action creators, whose names give the action types ("userRequest" →
 * "USER_REQUEST"), and handlers that answer with the fields to change. Tasks (`tasks.ts`) serve the request actions.
 */

export type TypeName<Name extends string> = Name extends `${infer First}${infer Rest}`
  ? First extends Lowercase<First>
    ? `${Uppercase<First>}${TypeName<Rest>}`
    : `_${First}${TypeName<Rest>}`
  : '';

type CreatorTable = Record<string, (...args: never[]) => object>;

type Action<Name extends string, Members> = { type: TypeName<Name> } & Members;

export type Creators<T extends CreatorTable> = {
  [Name in keyof T & string]: ((...args: Parameters<T[Name]>) => Action<Name, ReturnType<T[Name]>>) & {
    type: TypeName<Name>;
  };
};

type Types<T extends CreatorTable> = { [Name in keyof T & string as TypeName<Name>]: TypeName<Name> };

export type AnyAction = { type: string };

export const typeName = (creator: string) => creator.replace(/[A-Z]/g, '_$&').toUpperCase();

/** `table` maps a creator to a function of its arguments that returns the action's members. */
export function createActions<T extends CreatorTable>(table: T): { creators: Creators<T>; types: Types<T> } {
  const names = Object.keys(table);
  const creators = names.map((name) => {
    const members = table[name] as (...args: unknown[]) => object;
    const type = typeName(name);
    return [name, Object.assign((...args: unknown[]) => ({ type, ...members(...args) }), { type })];
  });
  return {
    creators: Object.fromEntries(creators) as Creators<T>,
    types: Object.fromEntries(names.map((name) => [typeName(name), typeName(name)])) as Types<T>,
  };
}

type AnyCreators = Record<string, (...args: never[]) => AnyAction>;

type Handlers<S, A extends AnyAction> = {
  [Type in A['type']]?: (state: S, action: Extract<A, { type: Type }>) => Partial<S>;
};

/** Makes a value unchangeable, with all lists and records in it. Forms and other live objects stay as they are. */
export function freeze<T>(value: T): T {
  if (typeof value !== 'object' || value === null || Object.isFrozen(value)) return value;
  const prototype = Object.getPrototypeOf(value);
  if (prototype !== Object.prototype && prototype !== Array.prototype && prototype !== null) return value;
  Object.freeze(value);
  for (const member of Object.values(value)) freeze(member);
  return value;
}

export function merge<S extends object>(state: S, changes: Partial<S>): S {
  const keys = Object.keys(changes) as (keyof S)[];
  if (keys.every((key) => key in state && Object.is(state[key], changes[key]))) return state;
  return freeze({ ...state, ...changes });
}

/** The handlers stand under their action types. `_creators` is there for the compiler only: it tells which types exist. */
export function createReducer<S extends object, C extends AnyCreators>(
  initial: S,
  _creators: C,
  handlers: Handlers<S, ReturnType<C[keyof C]>>,
): (state: S | undefined, action: AnyAction) => S {
  const table = handlers as Record<string, ((state: S, action: AnyAction) => Partial<S>) | undefined>;
  freeze(initial);
  return (state = initial, action) => {
    const handler = Object.hasOwn(table, action.type) ? table[action.type] : undefined;
    return handler ? merge(state, handler(state, action)) : state;
  };
}

/**
 * Each slice has these fields, though screens read about half of them: they are the record of its last request, and phones have
 * them stored.
 */
export interface StandardState<Data = unknown, Payload = unknown> {
  /** Argument of the last request. */
  data: Data | null | undefined;
  fetching: boolean | null;
  payload: Payload | null | undefined;
  error: boolean | null;
}

export const STANDARD = { data: null, fetching: null, payload: null, error: null } as const;

/** The fields that change when something is asked for, has come, or has failed. A slice adds its own. */
export const requested = <Data>(data?: Data) => ({ fetching: true, data, payload: null });
export const succeeded = <Payload>(payload: Payload) => ({ fetching: false, error: null, payload });
export const failed = { fetching: false, error: true, payload: null } as const;

/** Changes the entry whose `key` is the same as that of `changes`. */
export const patched = <T, Key extends keyof T>(list: readonly T[], key: Key, changes: Partial<T>): T[] =>
  list.map((entry) => (entry[key] === changes[key] ? { ...entry, ...changes } : entry));

export const without = <T, Key extends keyof T>(list: readonly T[], key: Key, value: T[Key]): T[] =>
  list.filter((entry) => entry[key] !== value);
