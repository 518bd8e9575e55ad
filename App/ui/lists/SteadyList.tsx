import { useEffect, useRef, useState } from 'react';
import { FlatList, type FlatListProps } from 'react-native';

/** Milliseconds that rows stay in place after a touch: browsers only then find out which row was tapped. */
const TAP_TIME = 400;

/** Answers with the newest rows or, while a finger touches the list, with those that it came down on. */
function useFrozenRows<T>(rows: T) {
  const [frozen, setFrozen] = useState<{ rows: T }>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const freeze = () => {
    clearTimeout(timer.current);
    setFrozen((now) => now ?? { rows });
  };
  const release = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setFrozen(undefined), TAP_TIME);
  };
  return { rows: frozen ? frozen.rows : rows, freeze, release };
}

type SteadyListProps<T> = Omit<FlatListProps<T>, 'keyExtractor'>;

/**
 * A list to which other people add rows, or from which they take some, while it is open. No row moves away under a
 * finger, and the rows in view stay in place when others come or go above them.
 */
export function SteadyList<T extends { id: string | number }>({ data, ...props }: SteadyListProps<T>) {
  const { rows, freeze, release } = useFrozenRows(data);
  return (
    <FlatList
      {...props}
      data={rows}
      keyExtractor={({ id }) => String(id)}
      // Whoever has not scrolled down sees new rows at the top at once.
      maintainVisibleContentPosition={{ minIndexForVisible: 0, autoscrollToTopThreshold: 0 }}
      onTouchStart={freeze}
      onTouchEnd={release}
      onTouchCancel={release}
      // Android calls `onTouchEnd` when scrolling begins, although the finger is still there.
      onScrollBeginDrag={freeze}
      onScrollEndDrag={release}
    />
  );
}
