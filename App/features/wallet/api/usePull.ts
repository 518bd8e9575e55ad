import { useState } from 'react';

const PAUSE = 1000;

/** Reads again when somebody pulls the page down. */
export function usePull(read: () => Promise<unknown>) {
  const [refreshing, setRefreshing] = useState(false);
  const onRefresh = async () => {
    setRefreshing(true);
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
    await read();
    setRefreshing(false);
  };
  return { refreshing, onRefresh };
}
