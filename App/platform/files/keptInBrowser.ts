import type { FilesPort } from './types';

type Kept = Pick<FilesPort, 'keepFile' | 'keptFiles' | 'forgetFile'>;

const STORE = 'files';

const answerOf = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

/** Rejects where the browser keeps nothing, as in some private windows. */
async function inStore<T>(mode: IDBTransactionMode, ask: (store: IDBObjectStore) => IDBRequest<T>) {
  const opening = indexedDB.open('korvi');
  opening.onupgradeneeded = () => void opening.result.createObjectStore(STORE);
  const database = await answerOf(opening);
  try {
    const transaction = database.transaction(STORE, mode);
    // A browser without room takes the file at first, and drops it when the transaction ends.
    const isOver = new Promise((resolve, reject) => {
      transaction.oncomplete = resolve;
      transaction.onabort = () => reject(transaction.error);
    });
    const [answer] = await Promise.all([answerOf(ask(transaction.objectStore(STORE))), isOver]);
    return answer;
  } finally {
    database.close();
  }
}

/** Stores the bytes, as the browser forgets the files behind its addresses when the page is reloaded. */
export const keptInBrowser: Kept = {
  keepFile: async (name, { uri, ...file }) => {
    const bytes = await (await fetch(uri)).blob();
    await inStore('readwrite', (store) => store.put({ ...file, bytes }, name));
  },
  keptFiles: async () => {
    const names = await inStore('readonly', (store) => store.getAllKeys());
    const files = await inStore('readonly', (store) => store.getAll());
    return files.map(({ bytes, ...file }, index) => ({
      name: String(names[index]),
      file: { ...file, uri: URL.createObjectURL(bytes) },
    }));
  },
  forgetFile: (name) => inStore('readwrite', (store) => store.delete(name)),
};
