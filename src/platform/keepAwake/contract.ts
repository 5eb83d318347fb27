export interface KeepAwake {
  /** Keeps the screen on until the returned function is called. */
  start(): () => void;
}
