/**
 * This native module of our own sends requests to a hub whose certificate the system doesn't trust. Not every
 * phone has it.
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
