export interface AlexaApp {
  /** Fails when the app is not installed, or does not take the link. */
  open(link: string): Promise<void>;
}
