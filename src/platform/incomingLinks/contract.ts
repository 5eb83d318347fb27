/** Links from mails, web pages and other applications that open this one. */
export interface IncomingLinks {
  /** The link that started the application. */
  initialUrl(): Promise<string | null>;
  /** Links that arrive while it runs. */
  subscribe(listener: (event: { url: string }) => void): () => void;
}
