import { onAppPhase } from 'App/platform/appState';
import { secureStorage, storage } from 'App/platform/storage';
import { LAST_FEEDS, STATE_VERSION } from 'App/services/signInStore';
import { type RootState, reducers, type SliceName } from 'App/state';
import { type AnyAction, freeze } from 'App/state/kit';
import { readStored } from 'App/state/stored';
import type { Store } from 'redux';
import { restore } from './restore';

type StoredFields = { [Name in SliceName]?: (slice: RootState[Name]) => Partial<RootState[Name]> };

/** What is stored of slices that hold tokens, passwords or forms. All others are stored whole. */
const storedFields: StoredFields = {
  auth: ({ socialLogin }) => ({ socialLogin: socialLogin && 'earlier' }),
  user: ({ data: _form, ...profile }) => profile,
  registration: ({ lostEmail, draft }) => ({ lostEmail, draft }),
  payment: ({ blacklist: _request, ...methods }) => methods,
};

/** Requests end with the app: a slice that was stored as "fetching" would show a spinner for ever. */
const isRunningFlag = (field: string) => /fetching$/i.test(field);

function fieldsToStore<Name extends SliceName>(name: Name, slice: RootState[Name]): object {
  const fields = storedFields[name]?.(slice) ?? slice;
  return Object.fromEntries(Object.entries(fields).filter(([field]) => !isRunningFlag(field)));
}

export const PersistedStateTransform = {
  write: fieldsToStore,
  /** Drops the same fields as `write`: an older version of the app may have stored them. */
  read: <Name extends SliceName>(name: Name, stored: RootState[Name]) =>
    freeze({ ...reducers[name](undefined, { type: '' }), ...readStored(name, fieldsToStore(name, stored)) }),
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

/** Stored in place of the version after something could not be drawn. */
const DISTRUSTED = 'distrusted';

/** Milliseconds after the last change. */
const WRITE_DELAY = 300;

const { key: COPY_KEY, slices: persisted } = PersistConfig.storeConfig;

/** These tell who the member is and where the pictures of their papers lie: the system has to encipher them. */
const secret: readonly SliceName[] = ['user', 'kyc', 'registration'];

/** The two entries in storage that the slices are written to. */
const entries = [
  { key: COPY_KEY, place: storage, slices: persisted.filter((name) => !secret.includes(name)) },
  { key: `${COPY_KEY}Member`, place: secureStorage, slices: secret },
];
type Entry = (typeof entries)[number];

async function readEntry({ key, place }: Entry) {
  try {
    const copy = JSON.parse((await place.get(key)) ?? '{}');
    const found = persisted.filter((name) => typeof (copy[name] ?? 0) === 'object');
    return found.map((name) => [name, PersistedStateTransform.read(name, copy[name])]);
  } catch {
    return [];
  }
}

async function readSlices(): Promise<Partial<RootState>> {
  return Object.fromEntries((await Promise.all(entries.map(readEntry))).flat());
}

/** The JSON text of each slice, so that only those that have changed are turned into text again. */
const texts = new WeakMap<object, string>();

function textOf<Name extends SliceName>(name: Name, slice: RootState[Name]): string {
  const text = texts.get(slice) ?? JSON.stringify(PersistedStateTransform.write(name, slice));
  texts.set(slice, text);
  return text;
}

/** What each entry holds in storage, so that it is not written again without a change. */
const written = new Map<string, string>();

async function writeEntry({ key, place, slices }: Entry, state: RootState) {
  const text = `{${slices.map((name) => `"${name}":${textOf(name, state[name])}`).join()}}`;
  if (written.get(key) === text) return;
  await place.set(key, text);
  written.set(key, text);
}

const writeSlices = (state: RootState) => Promise.all(entries.map((entry) => writeEntry(entry, state)));

const warn = (error: unknown) => console.warn('The state could not be stored', error);

function storeChanges(store: Store<RootState, AnyAction>): void {
  let seen = store.getState();
  let isInView = true;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const write = () => {
    clearTimeout(timer);
    timer = undefined;
    writeSlices(store.getState()).catch(warn);
  };
  store.subscribe(() => {
    const state = store.getState();
    const isChanged = persisted.some((name) => state[name] !== seen[name]);
    seen = state;
    if (!isChanged) return;
    clearTimeout(timer);
    if (isInView) timer = setTimeout(write, WRITE_DELAY);
    // When the app is out of view, the system may run a timer a minute late, or never.
    else write();
  });
  onAppPhase((phase) => {
    isInView = phase === 'active';
    if (!isInView && timer !== undefined) write();
  });
}

/** The slices that no service could give back: how the member signs in, and what was typed and not sent yet. */
export const pickIrreplaceable = ({
  auth,
  registration,
  otp,
  car,
}: Partial<RootState>): Partial<RootState> => {
  const listing = car && PersistedStateTransform.read('car', car);
  const slices = Object.entries({ auth, registration, otp, car: listing });
  return Object.fromEntries(slices.filter(([, slice]) => slice));
};

/**
 * To be called when something could not be drawn: what is stored may be the cause. The next start takes only what can't be
 * replaced, so that the app does not fail at each start.
 */
export function distrustStoredState(): void {
  storage.remove(LAST_FEEDS).catch(warn);
  storage.set(STATE_VERSION, DISTRUSTED).catch(warn);
}

/** Marks the moment from which the slices hold what was stored. */
export const startup = () => ({ type: 'STARTUP' });

/** Brings back the stored slices, unless another version of the app stored them, and stores all changes from then on. */
export async function updateReducers(store: Store<RootState, AnyAction>): Promise<void> {
  const { reducerVersion } = PersistConfig;
  written.clear();
  const version = await storage.get(STATE_VERSION);
  const isCurrent = version === reducerVersion;
  const stored = isCurrent || version === DISTRUSTED ? await readSlices() : {};
  const slices = isCurrent ? stored : pickIrreplaceable(stored);
  storeChanges(store);
  store.dispatch(restore(slices));
  if (!isCurrent) {
    // The version last: if the app is closed in between, the old slices must not count as current.
    await writeSlices(store.getState())
      .then(() => storage.set(STATE_VERSION, reducerVersion))
      .catch(warn);
  }
  store.dispatch(startup());
}
