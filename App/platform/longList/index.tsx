/*
 * Scrolls a list in the browser while only the rows near the view are mounted; two empty blocks
 * take the height of the rest. Scrolling and size changes call `follow`, which compares the scroll
 * position with the row heights and moves the drawn range by one step. The effect after that draw
 * calls it again, until the wanted range is reached. The height array is shared: the observer
 * writes to it in place, and `follow` and the render read it.
 */
import { type ReactNode, startTransition, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { type Rows, rowsBetween, stepTowards } from './rows';
import type { LongListPort, LongListProps } from './types';
import { useNearEnd } from './useNearEnd';

/** In points, for a row that has not been drawn yet. */
const GUESSED_HEIGHT = 300;
const FIRST_ROWS: Rows = { first: 0, last: 3 };

const sum = (heights: readonly number[]) => heights.reduce((total, height) => total + height, 0);

function List<T>(props: LongListProps<T>) {
  const { data, keyOf, renderRow } = props;
  const scroller = useRef<HTMLDivElement>(null);
  const list = useRef<HTMLDivElement>(null);
  const [rows, setRows] = useState(FIRST_ROWS);
  // A ref, so that `follow` reads the current rows without being made anew for each step.
  // `isChanging` holds back further steps until the last one is drawn.
  const shown = useRef({ rows, isChanging: false });
  const heights = useHeights(data);

  const follow = useCallback(() => {
    const [view, content] = [scroller.current, list.current];
    if (!view || !content || shown.current.isChanging) return;
    // Another page covers the list. Its rows stay, and with them the focus.
    if (view.clientHeight === 0) return;
    // Counted from the top of the first row, below the header: scrolled to 500 under a header of
    // 200, a view 600 high spans 300 to 900, and the wanted rows span -300 to 1500.
    const from = view.scrollTop - content.offsetTop;
    const to = from + view.clientHeight;
    const wanted = rowsBetween(heights, from - view.clientHeight, to + view.clientHeight);
    const next = stepTowards(shown.current.rows, rowsBetween(heights, from, to), wanted);
    // `stepTowards` answers with the same object when nothing is left to do, which ends the chain
    // of steps.
    if (next === shown.current.rows) return;
    shown.current.isChanging = true;
    // In a transition, so that the browser can scroll and paint while React draws the rows.
    startTransition(() => setRows(next));
  }, [heights]);
  useEffect(() => {
    // The step is on the page now, so the next one may start.
    shown.current = { rows, isChanging: false };
    follow();
  }, [follow, rows]);

  const lookForEnd = useNearEnd(scroller, data, props.onNearEnd);
  useEffect(lookForEnd, [data]);

  const sizes = useMemo(
    () =>
      new ResizeObserver((entries) => {
        for (const { target, contentRect } of entries) {
          const { row } = (target as HTMLElement).dataset;
          // The scroller is observed as well but has no row number: its resize only leads to
          // `follow`. A height of 0, as in a hidden list, must not replace a measured one.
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

  const onScroll = () => {
    follow();
    lookForEnd();
  };
  return (
    <div ref={scroller} onScroll={onScroll} style={styles.scroller}>
      <View style={props.contentStyle}>
        {props.header}
        <div ref={list}>
          <div style={{ height: sum(heights.slice(0, rows.first)) }} />
          {data.slice(rows.first, rows.last + 1).map((item, position) => (
            <Row key={keyOf(item, rows.first + position)} index={rows.first + position} sizes={sizes}>
              {renderRow(item, rows.first + position)}
            </Row>
          ))}
          <div style={{ height: sum(heights.slice(rows.last + 1)) }} />
        </div>
        {props.footer}
      </View>
    </div>
  );
}

/** The heights of all rows. Measured ones stay when rows are added or read again, so that nothing moves while somebody reads. */
function useHeights(data: readonly unknown[]): number[] {
  const known = useRef<number[]>([]);
  return useMemo(() => {
    // Heights belong to positions, not items: with three known and five items, the last two start
    // at 300. The new array also renews `follow` and the observer.
    known.current = data.map((_, row) => known.current[row] ?? GUESSED_HEIGHT);
    return known.current;
  }, [data]);
}

function Row({ index, sizes, children }: { index: number; sizes: ResizeObserver; children: ReactNode }) {
  const row = useRef<HTMLDivElement>(null);
  useEffect(() => {
    const element = row.current;
    if (!element) return;
    // An observer reports once as soon as it starts, which replaces the guessed height.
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
  scroller: { flex: 1, minHeight: 0, overflowY: 'auto', position: 'relative', scrollbarWidth: 'none' },
  row: { display: 'flex', flexDirection: 'column' },
} as const;

const port: LongListPort = { LongList: List };

export const { LongList } = port;
