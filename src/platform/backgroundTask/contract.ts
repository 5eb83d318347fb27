export interface BackgroundTask {
  /** Asks iOS to keep the application running until the task with the answered id ends. */
  beginBackgroundTask(): Promise<string>;
  endBackgroundTaskWithUUID(id: string): Promise<void>;
  /**
   * What Android runs without any screen. It waits for the promise.
   * Must be called while the entry file loads: the process may have been started for this task alone.
   */
  registerTask(name: string, run: (data: unknown) => Promise<void>): void;
}
