/** Mails, web pages and other applications can open this one by a link. */
export interface IncomingLinks {
  /** Resolves with the link that started the application, or with null. */
  initialUrl(): Promise<string | null>;
  /** Subscribes to the links that arrive while the application runs. */
  subscribe(listener: (event: { url: string }) => void): () => void;
}
