export interface CrashReporter {
  /** `dsn` is "https://KEY@HOST/PROJECT". Without one no report leaves the phone. */
  init(options: { dsn: string | undefined; environment: string }): void;
  setUser(user: { id: string } | null): void;
  getUserId(): string | undefined;
  addBreadcrumb(breadcrumb: { message: string }): void;
  /** Both calls return the report's id at once and send the report later. */
  captureMessage(message: string): string;
  captureException(failure: unknown): string;
}
