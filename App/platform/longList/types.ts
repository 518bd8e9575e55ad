import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface LongListProps<T> {
  data: readonly T[];
  keyOf: (item: T, index: number) => string;
  /** Draws a row. A row out of view is taken away, with the state that it holds. */
  renderRow: (item: T, index: number) => ReactElement;
  header?: ReactElement;
  footer?: ReactElement;
  /** Called when half a view or less is left below: once for each scroll, and again when `data` has changed. */
  onNearEnd?: () => void;
  contentStyle?: StyleProp<ViewStyle>;
}

export interface LongListPort {
  /** Scrolls through any number of rows; only those near the view exist. */
  LongList: <T>(props: LongListProps<T>) => ReactElement;
}
