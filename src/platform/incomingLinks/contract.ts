/** Links from mails, web pages and other applications that open this one. */
export interface IncomingLinks {
  /** The link that started the application. */
  initialUrl(): Promise<string | null>;
  /** Subscribes to the links that arrive while the application runs. */
  subscribe(listener: (event: { url: string }) => void): () => void;
}
