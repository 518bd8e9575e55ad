import { useEffect, useRef, useState } from 'react';
import { FlatList, type FlatListProps } from 'react-native';

/** Milliseconds after the finger has gone: browsers look only then what lies under it. */
const TAP_TIME = 400;

/** The rows as they are, or were when a finger came down on them. */
function useHeldRows<T>(rows: T) {
  const [held, setHeld] = useState<{ rows: T }>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const hold = () => {
    clearTimeout(timer.current);
    setHeld((now) => now ?? { rows });
  };
  const release = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setHeld(undefined), TAP_TIME);
  };
  return { rows: held ? held.rows : rows, hold, release };
}

type SteadyListProps<T> = Omit<FlatListProps<T>, 'keyExtractor'>;

/**
 * A list of what other people add to and take from while somebody uses it. No row moves away under a finger, and those
 * in view stay where they are when others come or go above them.
 */
export function SteadyList<T extends { id: string | number }>({ data, ...props }: SteadyListProps<T>) {
  const { rows, hold, release } = useHeldRows(data);
  return (
    <FlatList
      {...props}
      data={rows}
      keyExtractor={({ id }) => String(id)}
      // Who is at the top of the list sees what is new there.
      maintainVisibleContentPosition={{ minIndexForVisible: 0, autoscrollToTopThreshold: 0 }}
      onTouchStart={hold}
      onTouchEnd={release}
      onTouchCancel={release}
      // Android takes the finger of whoever scrolls for gone.
      onScrollBeginDrag={hold}
      onScrollEndDrag={release}
    />
  );
}
