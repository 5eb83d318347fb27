export enum BlufiStateCondition {
  Disconnected = 0,
  Connecting = 1,
  Connected = 2,
  OnError = 3,
}

export enum FotaStep {
  Wait = 0,
  CheckingVersion = 1,
  DoingFota = 2,
  Complete = 3,
}

type BytePair = [high: number, low: number];

export type AdvertisingParsedData =
  | {
      type: "ovra_blufi";
      serial: string;
      color: "black" | "navy" | "white";
      hasDeviceToken: boolean;
      needAuth: boolean;
    }
  | {
      type: "matter";
      opCode: number;
      discriminator: BytePair;
      vendorId: BytePair;
      productId: BytePair;
      additionalDataFlag: number;
    };

export interface DiscoveredPeripheral {
  id: string;
  name?: string;
  advertising: {
    serviceUUIDs?: string[];
    serviceData?: Record<string, Uint8Array>;
    manufacturerData?: Uint8Array;
    parsedData?: AdvertisingParsedData;
  };
}

/** The field names are those of the hub's "status" reply. */
export interface BlufiDeviceStatus {
  network: number;
  fota: { status: number; error: number; progress: number };
  running: string;
  version: string;
  model: string;
  sn: string;
  /** This is the hub's MAC address. */
  address?: Uint8Array;
}

export interface BlufiState {
  /** The time-out is in seconds. */
  scanTimeout: number;
  condition: BlufiStateCondition;
  scanning: boolean;
  /** The scan matches advertised names against this regular expression. */
  scanName: string;
  scanDeviceId?: string;
  returnToForegroundForCheckStatus: boolean;
  previousBleManagerState?: string;
  peripherals: DiscoveredPeripheral[];
  fota: { step: FotaStep; skipped: boolean; err?: string };
  wifiScanning: boolean;
  connectPeripheralID?: string;
  /** The number is a `BlufiStateOnErrorReason`. */
  errorReason?: number;
  status?: BlufiDeviceStatus;
  /** The number is a `DeviceCodeResponse`. */
  deviceCodeResponse?: number;
}

export const initialBlufiState: BlufiState = {
  scanTimeout: 5,
  condition: BlufiStateCondition.Disconnected,
  scanning: false,
  scanName: "^Ovra",
  returnToForegroundForCheckStatus: false,
  peripherals: [],
  fota: { step: FotaStep.Wait, skipped: false },
  wifiScanning: false,
};
