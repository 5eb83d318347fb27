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

/** Opens a WebSocket that is authorised by the access token. The token never appears in the address. */
export type OpenSocket = (url: string, accessToken: string, handlers: SocketHandlers) => Socket;
