import type { OtherTabsPort } from './types';

/** Milliseconds until other tabs surely read what this one has stored. */
const ARRIVAL = 1000;

const port: OtherTabsPort = {
  onStoredElsewhere: (listener) => {
    const hear = ({ key, newValue, oldValue }: StorageEvent) => {
      if (key !== null) listener({ key, value: newValue, before: oldValue });
    };
    window.addEventListener('storage', hear);
    return () => window.removeEventListener('storage', hear);
  },
  oneTabAtATime: (name, job) => {
    // Pages that are not served over https have no locks.
    if (!navigator.locks) return job();
    return new Promise((resolve, reject) => {
      const runAndRest = async () => {
        await job().then(resolve, reject);
        await new Promise((end) => setTimeout(end, ARRIVAL));
      };
      navigator.locks.request(name, runAndRest).catch(reject);
    });
  },
};

export const { onStoredElsewhere, oneTabAtATime } = port;
