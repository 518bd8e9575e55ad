import { onAppPhase } from 'App/platform/appState';
import { secureStorage, storage } from 'App/platform/storage';
import { LAST_FEEDS, STATE_VERSION } from 'App/services/signInStore';
import { type RootState, reducers, type SliceName } from 'App/state';
import { type AnyAction, freeze } from 'App/state/kit';
import { readStored } from 'App/state/stored';
import type { Store } from 'redux';
import { restore } from './restore';

type LastingRules = { [Name in SliceName]?: (slice: RootState[Name]) => Partial<RootState[Name]> };

/** Tokens, passwords and forms never reach the stored copy, but for a sign-up's names and number. */
const lastingRules: LastingRules = {
  auth: ({ socialLogin }) => ({ socialLogin: socialLogin && 'earlier' }),
  user: ({ data: _form, ...profile }) => profile,
  registration: ({ lostEmail, draft }) => ({ lostEmail, draft }),
  payment: ({ blacklist: _request, ...methods }) => methods,
};

/** A request doesn't outlive the app: stored as running, it would never end. */
const isRunningFlag = (field: string) => /fetching$/i.test(field);

function lastingFields<Name extends SliceName>(name: Name, slice: RootState[Name]): object {
  const kept = lastingRules[name]?.(slice) ?? slice;
  return Object.fromEntries(Object.entries(kept).filter(([field]) => !isRunningFlag(field)));
}

/** Reading drops the same fields as writing, whatever a copy holds. */
export const PersistedStateTransform = {
  write: lastingFields,
  read: <Name extends SliceName>(name: Name, stored: RootState[Name]) =>
    freeze({ ...reducers[name](undefined, { type: '' }), ...readStored(name, lastingFields(name, stored)) }),
};

const notPersisted: readonly SliceName[] = ['places', 'listing', 'badge', 'otp'];

export const PersistConfig = {
  active: true,
  /** Raise it when a slice changes its form: older copies are then dropped. */
  reducerVersion: '5',
  storeConfig: {
    key: 'primary',
    slices: (Object.keys(reducers) as SliceName[]).filter((name) => !notPersisted.includes(name)),
  },
};

/** Stands in place of the version after something could not be drawn. */
const DISTRUSTED = 'distrusted';
const WRITE_DELAY = 300;
const { key: COPY_KEY, slices: persisted } = PersistConfig.storeConfig;

/** Who the member is, and where their papers' pictures lie, is kept apart, where the system enciphers it. */
const secret: readonly SliceName[] = ['user', 'kyc', 'registration'];

const copies = [
  { key: COPY_KEY, place: storage, slices: persisted.filter((name) => !secret.includes(name)) },
  { key: `${COPY_KEY}Member`, place: secureStorage, slices: secret },
];

async function readOne({ key, place }: (typeof copies)[number]) {
  try {
    const copy = JSON.parse((await place.get(key)) ?? '{}');
    const found = persisted.filter((name) => typeof (copy[name] ?? 0) === 'object');
    return found.map((name) => [name, PersistedStateTransform.read(name, copy[name])]);
  } catch {
    return [];
  }
}

async function readCopy(): Promise<Partial<RootState>> {
  return Object.fromEntries((await Promise.all(copies.map(readOne))).flat());
}

/** A slice that didn't change is not written out anew. */
const texts = new WeakMap<object, string>();

function textOf<Name extends SliceName>(name: Name, slice: RootState[Name]): string {
  const text = texts.get(slice) ?? JSON.stringify(PersistedStateTransform.write(name, slice));
  texts.set(slice, text);
  return text;
}

/** What lies in storage already is not written again. */
const written = new Map<string, string>();

async function writeOne({ key, place, slices }: (typeof copies)[number], state: RootState) {
  const text = `{${slices.map((name) => `"${name}":${textOf(name, state[name])}`).join()}}`;
  if (written.get(key) === text) return;
  await place.set(key, text);
  written.set(key, text);
}

const writeCopy = (state: RootState) => Promise.all(copies.map((copy) => writeOne(copy, state)));

const warn = (error: unknown) => console.warn('The state could not be stored', error);

function keepCopy(store: Store<RootState, AnyAction>): void {
  let seen = store.getState();
  let isInView = true;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const write = () => {
    clearTimeout(timer);
    timer = undefined;
    writeCopy(store.getState()).catch(warn);
  };
  store.subscribe(() => {
    const state = store.getState();
    const isChanged = persisted.some((name) => state[name] !== seen[name]);
    seen = state;
    if (!isChanged) return;
    clearTimeout(timer);
    if (isInView) timer = setTimeout(write, WRITE_DELAY);
    // Out of view a timer may come a minute late, or never.
    else write();
  });
  onAppPhase((phase) => {
    isInView = phase === 'active';
    if (!isInView && timer !== undefined) write();
  });
}

/** What no service could give back: how the member signs in, and what was typed and not yet sent. */
export const irreplaceable = ({ auth, registration, otp, car }: Partial<RootState>): Partial<RootState> => {
  const listing = car && PersistedStateTransform.read('car', car);
  const slices = Object.entries({ auth, registration, otp, car: listing });
  return Object.fromEntries(slices.filter(([, slice]) => slice));
};

/** Something could not be drawn. It must not outlive this start: the next one takes only what can't be replaced. */
export function distrustCopy(): void {
  storage.remove(LAST_FEEDS).catch(warn);
  storage.set(STATE_VERSION, DISTRUSTED).catch(warn);
}

/** Marks the moment from which the slices hold what was stored. */
export const startup = () => ({ type: 'STARTUP' });

/** Brings back the stored slices, unless another version of the app stored them. */
export async function updateReducers(store: Store<RootState, AnyAction>): Promise<void> {
  const { reducerVersion } = PersistConfig;
  written.clear();
  const version = await storage.get(STATE_VERSION);
  const isCurrent = version === reducerVersion;
  const copy = isCurrent || version === DISTRUSTED ? await readCopy() : {};
  const slices = isCurrent ? copy : irreplaceable(copy);
  keepCopy(store);
  store.dispatch(restore(slices));
  if (!isCurrent) {
    // The copy first: an old one must never stand beside the new version.
    await writeCopy(store.getState())
      .then(() => storage.set(STATE_VERSION, reducerVersion))
      .catch(warn);
  }
  store.dispatch(startup());
}
