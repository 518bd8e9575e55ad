import type { OtherTabsPort } from './types';

const port: OtherTabsPort = {
  onStoredElsewhere: (listener) => {
    const hear = ({ key, newValue, oldValue }: StorageEvent) => {
      if (key !== null) listener({ key, value: newValue, before: oldValue });
    };
    window.addEventListener('storage', hear);
    return () => window.removeEventListener('storage', hear);
  },
  // Pages that are not served over https have no locks.
  oneTabAtATime: async (name, job) => (navigator.locks ? navigator.locks.request(name, job) : job()),
};

export const { onStoredElsewhere, oneTabAtATime } = port;
