export interface AccessPoint {
  /** The network's name begins with this; the rest differs from hub to hub. */
  prefix: string;
  password: string;
}

/**
 * `code` is an iOS error number as a string: "7" means declined by the user, "8" an internal error and "11"
 * no such network.
 */
export class JoinError extends Error {
  override name = "JoinError";

  constructor(readonly code: string) {
    super(`The access point was not joined (${code})`);
  }
}

export interface Wifi {
  /** The name is undefined while the phone is not on Wi-Fi, or when the application may not read it. */
  ssid(): Promise<string | undefined>;
  ipAddress(): Promise<string | undefined>;
  /** The next four calls exist only on Android. */
  isWifiEnabled(): Promise<boolean>;
  isScanAlwaysAvailable(): Promise<boolean>;
  /** Sends the application's requests over the Wi-Fi network, although it has no internet. */
  bindCurrentNetwork(): Promise<void>;
  unbindCurrentNetwork(): Promise<void>;
  /** The system asks the user first. It fails with `JoinError`. */
  join(accessPoint: AccessPoint): Promise<void>;
  /** Leaves a network that `join` has joined. Android needs no name. */
  leave(ssid?: string): Promise<void>;
  /**
   * On iOS this rejects when the user does not let the application reach devices on the local network. `reach`
   * sends a request to one of them.
   */
  requestLocalNetwork(reach: () => Promise<unknown>): Promise<void>;
}
