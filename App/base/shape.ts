/**
 * Shapes check what comes from outside, such as answers, stored copies and links, before the app uses it. They repair what
 * they can: a missing list becomes an empty one, a row that does not fit is left out, members that the app does not know
 * stay. A value is odd, and not taken, only when it lacks something that the screens can't do without, or is a list none of
 * whose rows can be read.
 */
const ODD = Symbol('odd');

type Read<T> = (value: unknown) => T | typeof ODD;

export interface Shape<T> {
  read: Read<T>;
  /** See `mainList`. */
  isMain?: boolean;
}

export type Of<S> = S extends Shape<infer T> ? T : never;

type Optional<T> = { [Key in keyof T]: undefined extends T[Key] ? Key : never }[keyof T];
/** Makes editors and compile errors list the members of a record, and not the types that it was put together from. */
type Flat<T> = T extends infer Plain ? { [Key in keyof Plain]: Plain[Key] } : never;
type Fields = Record<string, Shape<unknown>>;
type Types<F extends Fields> = { [Name in keyof F]: Of<F[Name]> };
type RecordOf<F extends Fields> = Flat<
  Omit<Types<F>, Optional<Types<F>>> & Partial<Pick<Types<F>, Optional<Types<F>>>>
>;

/** The names of the members that lead to the last odd value, the innermost first. */
let trail: string[] = [];
/** What each row that was left out of the present value lacks. */
let leftOut: string[] = [];

const shape = <T>(read: Read<T>): Shape<T> => ({ read });

const odd = (): typeof ODD => {
  trail = [];
  return ODD;
};

const oddAt = (place: string): typeof ODD => {
  trail.push(place);
  return ODD;
};

const nameOddMember = () => `.${[...trail].reverse().join('.')}`;

const isMissing = (value: unknown): value is null | undefined => value === null || value === undefined;

export const text = shape<string>((value) => {
  if (typeof value === 'string') return value;
  return typeof value === 'number' ? String(value) : odd();
});

/** Some services write numbers as texts. */
export const number = shape<number>((value) => {
  const read = typeof value === 'string' && value.trim() !== '' ? Number(value) : value;
  return typeof read === 'number' && Number.isFinite(read) ? read : odd();
});

const FLAGS = new Map<unknown, boolean>([
  [true, true],
  [false, false],
  [1, true],
  [0, false],
  ['1', true],
  ['0', false],
  ['true', true],
  ['false', false],
]);

export const flag = shape<boolean>((value) => FLAGS.get(value) ?? odd());

/** Some services use numbers as ids, others texts. An id stays as it came. */
export const id = shape<string | number>((value) =>
  typeof value === 'string' || typeof value === 'number' ? value : odd(),
);

/**
 * One of a few texts that the app knows. A newer service may send others, and they are taken too: a table with an entry for
 * each word needs a default.
 */
export const word = <Word extends string>() => text as Shape<Word>;

/** Takes any value, unchecked. */
export const anything = <T = unknown>(): Shape<T> => shape((value) => value as T);

/** Puts `instead` in the place of a missing or odd value, so that screens need not ask whether it is there. */
export const or = <T>({ read }: Shape<T>, instead: T): Shape<T> =>
  shape((value) => {
    const found = isMissing(value) ? ODD : read(value);
    return found === ODD ? instead : found;
  });

/** A value that may be missing. Null and odd values become undefined, so that the defaults of parameters work. */
export const maybe = <T>(given: Shape<T>) => or<T | undefined>(given, undefined);

/** Reads the value by the first of two shapes that fits. */
export const either = <A, B>(one: Shape<A>, other: Shape<B>): Shape<A | B> =>
  shape<A | B>((value) => {
    const found = one.read(value);
    return found === ODD ? other.read(value) : found;
  });

/** Reads a value and writes it in another form: `as(text, (slug) => ({ slug }))`. */
export const as = <A, B>({ read }: Shape<A>, change: (found: A) => B): Shape<B> =>
  shape((value) => {
    const found = read(value);
    return found === ODD ? ODD : change(found);
  });

export const list = <T>({ read }: Shape<T>): Shape<T[]> =>
  shape((value) => {
    if (isMissing(value)) return [];
    if (!Array.isArray(value)) return odd();
    let changed: T[] | null = null;
    for (let position = 0; position < value.length; position += 1) {
      const row = value[position];
      const found = read(row);
      if (found !== row) changed ??= value.slice(0, position);
      if (found === ODD) leftOut.push(nameOddMember());
      else changed?.push(found);
    }
    return changed?.length === 0 ? ODD : (changed ?? value);
  });

/**
 * The list that a record is there for, such as the cars of a page. A record takes any other odd list as an empty one. Here
 * the person would read that there is nothing, so the record is odd as well.
 */
export const mainList = <T>(row: Shape<T>): Shape<T[]> => ({ ...list(row), isMain: true });

/** The first two values of a list. */
export const pair = <T>(entry: Shape<T>): Shape<[T, T]> => {
  const { read } = list(entry);
  return shape((value) => {
    const found = read(value);
    return found !== ODD && found.length >= 2 ? (found as [T, T]) : odd();
  });
};

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Reads an odd member as if it were missing: some services write an empty list as "{}". */
function readMember(name: string, { read, isMain }: Shape<unknown>, given: unknown): unknown {
  const found = read(given);
  if (found !== ODD) return found;
  if (isMain && Array.isArray(given)) return oddAt(name);
  const where = trail;
  const without = read(undefined);
  trail = where;
  return without === ODD ? oddAt(name) : without;
}

export function record<F extends Fields>(fields: F): Shape<RecordOf<F>> {
  const rows = Object.entries(fields);
  return shape((value) => {
    if (!isRecord(value)) return odd();
    let changed: Record<string, unknown> | null = null;
    for (const [name, member] of rows) {
      const given = value[name];
      const found = readMember(name, member, given);
      if (found === ODD) return ODD;
      if (found !== given) {
        changed ??= { ...value };
        changed[name] = found;
      }
    }
    return (changed ?? value) as RecordOf<F>;
  });
}

/**
 * For a part of a record, which is merged with the whole one or sent back to the server: no missing member is filled in,
 * and an odd one is left out. Only `key`, which tells which record it is, has to be there.
 */
export function partial<F extends Fields, Key extends keyof F & string = never>(fields: F, key?: Key) {
  const rows = Object.entries(fields);
  type Known = Flat<Partial<RecordOf<F>> & Pick<RecordOf<F>, Key & keyof RecordOf<F>>>;
  return shape<Known>((value) => {
    if (!isRecord(value)) return odd();
    const known = { ...value };
    for (const [name, { read }] of rows) {
      if (name !== key && !Object.hasOwn(value, name)) continue;
      const found = read(value[name]);
      if (found !== ODD) known[name] = found;
      else if (name === key) return oddAt(name);
      else delete known[name];
    }
    return known as Known;
  });
}

/** A record of entries of one kind, under any names. Odd entries are left out. */
export const table = <T>({ read }: Shape<T>): Shape<Record<string, T>> =>
  shape((value) => {
    if (!isRecord(value)) return odd();
    const entries = Object.entries(value).map(([name, entry]) => [name, read(entry)] as const);
    return Object.fromEntries(entries.filter(([, entry]) => entry !== ODD)) as Record<string, T>;
  });

export type Reading<T> = { ok: true; data: T; leftOut: string[] } | { ok: false; where: string };

/**
 * `where` leads to the member that does not fit, such as ".data.model". `leftOut` has the same for each row that was left
 * out, seen from the row.
 */
export function readAs<T>({ read }: Shape<T>, value: unknown): Reading<T> {
  leftOut = [];
  const data = read(value);
  return data === ODD ? { ok: false, where: nameOddMember() } : { ok: true, data, leftOut };
}
