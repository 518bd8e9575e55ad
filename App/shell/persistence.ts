import { record } from 'App/base/shape';
import { parseRecord } from 'App/base/storedRecord';
import { onAppPhase } from 'App/platform/appState';
import { secureStorage, storage } from 'App/platform/storage';
import { addMemberNotes, LAST_FEEDS, STATE_VERSION } from 'App/services/signInStore';
import { type RootState, reducers, type SliceName } from 'App/state';
import type { AnyAction } from 'App/state/kit';
import { initialSlice, PersistedStateTransform } from 'App/state/stored';
import type { Store } from 'redux';
import { restore } from './restore';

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

const { key: COPY_KEY, slices: persisted } = PersistConfig.storeConfig;

/** Stored in place of the version after something could not be drawn. */
const DISTRUSTED = 'distrusted';

/** Milliseconds after the last change. */
const WRITE_DELAY = 300;

/** These tell who the member is and where the pictures of their papers lie: the system has to encipher them. */
const secret: readonly SliceName[] = ['user', 'kyc', 'registration'];

/**
 * Characters. A longer list is not stored and comes from the service again: a browser takes 5 million in all, and what the
 * member has typed needs room there, too. Android can't read an entry of more than 2 MB.
 */
const LONGEST_LIST = 500_000;

const keyOf = (name: SliceName) => `${COPY_KEY}.${name}`;
const placeOf = (name: SliceName) => (secret.includes(name) ? secureStorage : storage);
const removeSlice = (name: SliceName) => placeOf(name).remove(keyOf(name));

addMemberNotes(...persisted.filter((name) => name !== 'setting').map(keyOf));

type Slices = Partial<RootState>;
const StoredSlice = record({});

async function readSlices(): Promise<Slices> {
  const read = async (name: SliceName) => {
    const stored = parseRecord(await placeOf(name).get(keyOf(name)), StoredSlice);
    return stored ? [[name, PersistedStateTransform.read(name, stored)]] : [];
  };
  return Object.fromEntries((await Promise.all(persisted.map(read))).flat());
}

/** The JSON text of each slice, so that only those that have changed are turned into text again. */
const texts = new WeakMap<object, string>();

function textOf<Name extends SliceName>(name: Name, slice: RootState[Name]): string {
  const text = texts.get(slice) ?? JSON.stringify(PersistedStateTransform.write(name, slice));
  texts.set(slice, text);
  return text;
}

async function writeSlice<Name extends SliceName>(name: Name, slice: RootState[Name]): Promise<void> {
  const text = textOf(name, slice);
  const isTooLong = name !== 'car' && text.length > LONGEST_LIST;
  await (isTooLong ? removeSlice(name) : placeOf(name).set(keyOf(name), text));
}

const warn = (error: unknown) => console.warn('The state could not be stored', error);

/**
 * Stores each slice that this tab has changed since it read or wrote it last. So no tab undoes what was entered in another.
 * `known` are the slices as they were read.
 */
function storeChanges(store: Store<RootState, AnyAction>, known: Slices): void {
  let seen = store.getState();
  let isInView = true;
  let timer: ReturnType<typeof setTimeout> | undefined;

  async function storeSlice<Name extends SliceName>(name: Name, slice: RootState[Name]) {
    const initial = initialSlice(name);
    const before: RootState[Name] = known[name] ?? initial;
    if (slice === before) return;
    // After a sign-out the slice is empty and its entry removed. By now somebody else may have entered something in another
    // tab, and the entry holds that.
    if (slice !== initial && textOf(name, slice) !== textOf(name, before)) await writeSlice(name, slice);
    known[name] = slice;
  }

  const write = () => {
    clearTimeout(timer);
    timer = undefined;
    const state = store.getState();
    Promise.all(persisted.map((name) => storeSlice(name, state[name]))).catch(warn);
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
  const version = await storage.get(STATE_VERSION);
  const isCurrent = version === reducerVersion;
  const stored = isCurrent || version === DISTRUSTED ? await readSlices() : {};
  const slices = isCurrent ? stored : pickIrreplaceable(stored);
  storeChanges(store, slices);
  store.dispatch(restore(slices));
  if (!isCurrent) {
    // The version last: if the app is closed in between, the old slices must not count as current.
    await Promise.all(persisted.filter((name) => !slices[name]).map(removeSlice))
      .then(() => storage.set(STATE_VERSION, reducerVersion))
      .catch(warn);
  }
  store.dispatch(startup());
}
