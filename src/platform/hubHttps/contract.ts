/**
 * Carries the requests to a hub whose certificate the phone's own check does not know.
 * A module of the application itself; not every phone has it.
 */
export interface MyNativeHttpsClientModule {
  useOpenssl(): Promise<boolean>;
  /** Finds the hub by itself, and trusts the given certificate alone (PEM). */
  post(
    path: string,
    headerText: string,
    body: string,
    options: { timeout: number; certificate?: string },
  ): Promise<{ data: unknown }>;
}
