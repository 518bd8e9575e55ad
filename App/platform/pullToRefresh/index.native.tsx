import { RefreshControl } from 'react-native';
import type { PullToRefreshPort } from './types';

const port: PullToRefreshPort = {
  // `control` also holds properties that the scroll view adds.
  PullToRefresh: ({ color, ...control }) => (
    <RefreshControl {...control} colors={[color]} tintColor={color} />
  ),
};

export const { PullToRefresh } = port;
