import type { Device } from "@/model/device";
import type { Home } from "@/model/home";

type InHome = { home: Home };
/** A renewal of the Wi-Fi settings names its hub. */
type PowerStep = InHome & ({ type?: "new"; device?: undefined } | { type: "reset"; device: Device });
type NewHub = InHome & { device: Device; formName?: string };
type SetupEntry = "SelectOvraSeries" | "SetupConnectPower" | "SetupOvraEConnectPower";

export interface FirmwareUpdate {
  device: Device;
  onDismissed?: (reason: "firmware_updated" | "other") => void;
}

declare module "@/navigation/params" {
  interface ScreenParams {
    RootSelectOvra: ScreenTarget<SetupEntry>;
    SettingsSelectOvra: ScreenTarget<SetupEntry>;
    /** The stack and its one screen have the same name. */
    UpdateFirmwareWithStream: FirmwareUpdate | { screen: "UpdateFirmwareWithStream"; params: FirmwareUpdate };

    SelectOvraSeries: InHome & { onClose?: () => void; isFromSettings?: boolean };
    SetupPlugInPower: InHome & { isFromOvraE: boolean };
    SelectOvra: InHome & { isFromOvraE?: boolean };

    SetupConnectPower: PowerStep;
    SetupConnectWifi: InHome;
    SetupWifiEdit: InHome;
    SetupTapOvra: InHome;

    SetupOvraEConnectPower: PowerStep;
    ScanOvraE: InHome;
    ScanOvraEList: undefined;
    SetupOvraEWifiEditScreen: InHome & { hubId?: string };
    SetupTapOvraE: InHome & { title?: string; skipWiFiWaiting?: boolean };

    SetupSelectNetwork: undefined;
    SetupOtherNetwork: undefined;
    SetupMacAddress: { isOldOvra: boolean };

    SetupComplete: NewHub;
    SetupOvraName: NewHub;
  }
}
