export interface BackgroundTask {
  /** Asks iOS to keep the application running until the task with the returned id is ended. */
  beginBackgroundTask(): Promise<string>;
  endBackgroundTaskWithUUID(id: string): Promise<void>;
  /**
   * Registers a task that Android runs without any screen, and whose promise it awaits. Call this while the
   * entry file loads: the process may have been started for this task alone.
   */
  registerTask(name: string, run: (data: unknown) => Promise<void>): void;
}
