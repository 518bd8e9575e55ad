export interface SocketOptions {
  address: string;
  query: Record<string, string>;
}

export interface Socket {
  readonly connected: boolean;
  /** Waits until there is a connection. */
  emit(topic: string, record: unknown): void;
  on<T>(event: string, listener: (data: T) => void): void;
  off<T>(event: string, listener: (data: T) => void): void;
  close(): void;
}

export interface SocketPort {
  /** Path "/socket.io", websocket transport only. Connects at once. */
  openSocket(options: SocketOptions): Socket;
}
