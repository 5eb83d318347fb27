export interface Mail {
  /** Opens the user's mail application on its inbox (Android). Fails when there is none. */
  openMailer(): Promise<void>;
}
