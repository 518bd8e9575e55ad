interface NetworkState {
  connected: boolean;
  reachable: boolean;
  ip: string | null;
}

export interface NetworkPort {
  networkState(): Promise<NetworkState>;
  /** Calls the listener each time the connection comes back. */
  onNetworkBack(listener: () => void): () => void;
}
