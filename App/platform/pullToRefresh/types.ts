import type { ComponentType } from 'react';

export interface PullToRefreshProps {
  refreshing: boolean;
  onRefresh: () => void;
  /** Of the spinner. */
  color: string;
}

export interface PullToRefreshPort {
  /** The `refreshControl` of a scroll view or list. */
  PullToRefresh: ComponentType<PullToRefreshProps>;
}
