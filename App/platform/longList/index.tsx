import { type ReactNode, startTransition, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { type Rows, rowsBetween, towards } from './rows';
import type { LongListPort, LongListProps } from './types';

/** Of a row that was not there yet. */
const GUESSED_HEIGHT = 300;
const FIRST_ROWS: Rows = { first: 0, last: 3 };

const sum = (heights: readonly number[]) => heights.reduce((total, height) => total + height, 0);

function List<T>({ data, keyOf, renderRow, header, footer, contentStyle }: LongListProps<T>) {
  const scroller = useRef<HTMLDivElement>(null);
  const list = useRef<HTMLDivElement>(null);
  const [rows, setRows] = useState(FIRST_ROWS);
  const shown = useRef({ rows, isChanging: false });
  const heights = useMemo(() => data.map(() => GUESSED_HEIGHT), [data]);

  const follow = useCallback(() => {
    const [view, content] = [scroller.current, list.current];
    if (!view || !content || shown.current.isChanging) return;
    const from = view.scrollTop - content.offsetTop;
    const to = from + view.clientHeight;
    const wanted = rowsBetween(heights, from - view.clientHeight, to + view.clientHeight);
    const next = towards(shown.current.rows, rowsBetween(heights, from, to), wanted);
    if (next === shown.current.rows) return;
    shown.current.isChanging = true;
    // A transition: the browser may scroll and paint while a row is being made.
    startTransition(() => setRows(next));
  }, [heights]);
  useEffect(() => {
    shown.current = { rows, isChanging: false };
    follow();
  }, [follow, rows]);

  const sizes = useMemo(
    () =>
      new ResizeObserver((entries) => {
        for (const { target, contentRect } of entries) {
          const { row } = (target as HTMLElement).dataset;
          if (row && contentRect.height > 0) heights[Number(row)] = contentRect.height;
        }
        follow();
      }),
    [heights, follow],
  );
  useEffect(() => {
    if (scroller.current) sizes.observe(scroller.current);
    return () => sizes.disconnect();
  }, [sizes]);

  return (
    <div ref={scroller} onScroll={follow} style={styles.scroller}>
      <View style={contentStyle}>
        {header}
        <div ref={list}>
          <div style={{ height: sum(heights.slice(0, rows.first)) }} />
          {data.slice(rows.first, rows.last + 1).map((item, position) => (
            <Row key={keyOf(item)} index={rows.first + position} sizes={sizes}>
              {renderRow(item, rows.first + position)}
            </Row>
          ))}
          <div style={{ height: sum(heights.slice(rows.last + 1)) }} />
        </div>
        {footer}
      </View>
    </div>
  );
}

function Row({ index, sizes, children }: { index: number; sizes: ResizeObserver; children: ReactNode }) {
  const row = useRef<HTMLDivElement>(null);
  useEffect(() => {
    const element = row.current;
    if (!element) return;
    sizes.observe(element);
    return () => sizes.unobserve(element);
  }, [sizes]);
  return (
    <div ref={row} data-row={index} style={styles.row}>
      {children}
    </div>
  );
}

const styles = {
  scroller: { flex: 1, minHeight: 0, overflowY: 'auto', position: 'relative' },
  row: { display: 'flex', flexDirection: 'column' },
} as const;

const port: LongListPort = { LongList: List };

export const { LongList } = port;
