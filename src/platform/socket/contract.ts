export interface SocketHandlers {
  onOpen(): void;
  onMessage(text: string): void;
  /** An error is always followed by a close. */
  onError(): void;
  onClose(): void;
}

export interface Socket {
  send(text: string): void;
  close(): void;
}

/** Opens a WebSocket that carries the access token, never in its address. */
export type OpenSocket = (url: string, accessToken: string, handlers: SocketHandlers) => Socket;
