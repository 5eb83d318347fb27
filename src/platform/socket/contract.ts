export interface SocketHandlers {
  onOpen(): void;
  onMessage(text: string): void;
  /** A close always follows. */
  onError(): void;
  onClose(): void;
}

export interface Socket {
  send(text: string): void;
  close(): void;
}

/** Opens a WebSocket that carries the access token, never in its address. */
export type OpenSocket = (url: string, accessToken: string, handlers: SocketHandlers) => Socket;
