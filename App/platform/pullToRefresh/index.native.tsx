import { RefreshControl } from 'react-native';
import type { PullToRefreshPort } from './types';

const port: PullToRefreshPort = {
  // Scroll views add properties of their own to it.
  PullToRefresh: ({ color, ...control }) => (
    <RefreshControl {...control} colors={[color]} tintColor={color} />
  ),
};

export const { PullToRefresh } = port;
