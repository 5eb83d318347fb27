export type AdapterState = "on" | "off" | "unauthorized" | "unsupported" | "resetting" | "unknown";

/** 16-bit service UUIDs are always written in their short form, such as "ffff". */
export interface Peripheral {
  id: string;
  name?: string;
  advertising: {
    serviceUUIDs?: string[];
    serviceData?: Record<string, Uint8Array>;
    /** On iOS this is the manufacturer data alone, and on Android the whole advertising record. */
    manufacturerData?: Uint8Array;
  };
}

export interface Characteristic {
  service: string;
  characteristic: string;
  properties: ("Read" | "Write" | "Notify")[];
}

export type BluetoothEvent =
  | { type: "state"; state: AdapterState }
  | { type: "discovered"; peripheral: Peripheral }
  | { type: "scanStopped" }
  | { type: "connected"; id: string }
  | { type: "value"; id: string; bytes: Uint8Array }
  | { type: "disconnected"; id: string };

/** The phone acts as a Bluetooth LE central. */
export interface Bluetooth {
  /** Asks the user to switch Bluetooth on, and rejects when it stays off. Only Android supports this. */
  enable(): Promise<void>;
  /** A "state" event follows this, every `checkState` and every change of the adapter. */
  start(): Promise<void>;
  checkState(): void;
  /** Reports a peripheral as often as it is heard. Without services it reports every advertiser. */
  scan(serviceUuids: string[], seconds: number): Promise<void>;
  stopScan(): Promise<void>;
  connect(id: string): Promise<void>;
  /** This also cancels a connection that is still being made. A "disconnected" event always follows. */
  disconnect(id: string): Promise<void>;
  retrieveServices(id: string): Promise<Characteristic[]>;
  startNotification(id: string, characteristic: Characteristic): Promise<void>;
  /** Only Android supports this. */
  requestMtu(id: string, mtu: number): Promise<void>;
  /** Completes when the peripheral has acknowledged the bytes. */
  write(id: string, characteristic: Characteristic, bytes: Uint8Array): Promise<void>;
  subscribe(listener: (event: BluetoothEvent) => void): () => void;
}
