import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface LongListProps<T> {
  data: readonly T[];
  keyOf: (item: T) => string;
  /** Draws a row. A row out of view is taken away, with the state that it holds. */
  renderRow: (item: T, index: number) => ReactElement;
  header?: ReactElement;
  footer?: ReactElement;
  contentStyle?: StyleProp<ViewStyle>;
}

export interface LongListPort {
  /** Scrolls through any number of rows; only those near the view exist. */
  LongList: <T>(props: LongListProps<T>) => ReactElement;
}
