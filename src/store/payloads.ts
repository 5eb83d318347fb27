import type { LoginResponse } from "@/api/client";
import type {
  StreamEventEchonetLiteScanError,
  StreamEventIr,
  StreamEventOf,
  StreamEventSystemFirmwareUpdated,
  StreamEventSystemFotaProgress,
} from "@/api/stream";
import type { AirConParams } from "@/model/aircon";
import type { ApplianceAirCon, LightState, ZarovuRoruState } from "@/model/appliance";
import type { Automation } from "@/model/automation";
import type { Device } from "@/model/device";
import type { AccountSettings, Dashboard, Home, HomeDashboard, User } from "@/model/home";
import type { JsonObject, JsonValue } from "@/model/json";
import type { Discover } from "@/model/values";

import type {
  EchonetLiteStateError,
  HomeInvite,
  LocationStatus,
  Rules,
  SceneStatus,
  SelectedTheme,
  ServerStatusState,
  ShownTheme,
  Status,
} from "./rootState";
import type { AdvertisingParsedData } from "./slices/blufi";
import type { WifiNetwork } from "./slices/setup";

export type Profile = Partial<Pick<User, "nickname" | "temp_unit" | "distance_unit" | "country">>;

declare module "./action" {
  interface ActionPayloads {
    // Sign-up, login and logout
    CreateAccountRequest: { email: string };
    CreateAccountDone: { res: LoginResponse };
    LoginRequest: { email: string };
    LoginDone: { res: LoginResponse };
    LoginWithMagicLinkStart: Nothing;
    LoginWithMagicLinkSuccess: Nothing;
    LoginWithMagicLinkError: Nothing;
    UpdateEmailRequest: { email: string };
    UpdateEmailDone: { email: string };
    DisposeAuthProgress: Nothing;
    SetHomeInvitationToken: { homeInvite?: HomeInvite };
    Logout: Nothing;
    Reset: Nothing;
    Restore: Nothing;

    // The account
    Dashboard: {
      dashboard: Dashboard;
      /** This is set when the current home is not the one that the dashboard names. */
      home?: Home;
      /** Controls that have changed since these were stored stay as they are. */
      known?: HomeDashboard[];
      automations?: Partial<Rules>;
      geofenceAutomationsFromEachHome?: Automation[];
    };
    CreateHome: { home: Home };
    SwitchHome: { home: Home };
    UpdateHome: { home: Home };
    DeleteHome: { home: Home };
    Devices: { homeId: string; devices: Device[] };
    Device: { device: Device };
    UpdateProfile: Profile;
    Automations: {
      automations: Rules;
      geofenceAutomationsFromEachHome: Automation[];
      /** This is absent when the user's own change is stored. */
      isFetched?: true;
    };
    Discover: { discover: Discover };
    UpdateSettings: { settings: AccountSettings };
    UpdateSelectedTheme: { selectedTheme: SelectedTheme; currentTheme: ShownTheme };
    UpdateCurrentTheme: { currentTheme: ShownTheme };
    UpdateItemViewed: { id: string };
    UpdateOSPermission: { locationStatus?: LocationStatus };

    // Appliances and the outcome of commands
    AirConSettings: { applianceId: string; settings: AirConParams } & Pick<
      ApplianceAirCon,
      "aircon" | "aircon_smart_eco_mode" | "jepx_sem" | "auto_sem"
    >;
    LightState: { applianceId: string; state: LightState };
    ZarovuRoruState: { applianceId: string; state: Partial<ZarovuRoruState> };
    EchonetLiteState: {
      applianceId: string;
      state: Record<string, JsonValue>;
      error?: EchonetLiteStateError;
    };
    EchonetLiteSetError: { error?: EchonetLiteStateError };
    SignalStatusUpdate: { status: Status };
    SignalStatusEvent: { eventid: string | undefined };
    SignalStatusAckEvents: { eventid: string | undefined };
    SignalStatusSceneEvent: { eventid: string | undefined; sceneid: string | undefined };
    SignalStatusSceneUpdate: { eventid: string; status: SceneStatus };

    // The process
    UpdateStartup: { startupAt: number };
    UpdateStatusBarHeight: { statusBarHeight: number };
    UpdateServerStatus: ServerStatusState;
    UpdateOnlyServerStatus: { status: string };
    FcmToken: { token?: string };
    ActivityLogInit: Nothing;
    ActivityLogIncrementTryToSetupOvraCount: Nothing;
    ActivityLogTryToDisplayReview: Nothing;
    ActivityLogSelectedThemeChanged: { selectedThemeChanged: boolean };

    // The set-up of a hub
    ScanNetworks: { networks: WifiNetwork[] };
    /** Selecting a network drops the password that was typed for the previous one. */
    SelectNetwork: { ssid: string };
    SetupAdvertisingParsedData: { advertisingParsedData: AdvertisingParsedData };

    // Links
    AppLinkingCodeAndState: { code: string; state: string };
    ZeelLinkingSetToken: { token: string };
    QrioAuthCode: { code: string; state: string };

    // The event stream
    StreamBackoff: { enabled: boolean };
    StreamOpened: Nothing;
    StreamSensor: { sensor: { device: { id: string }; metric: string; val: number; createdAt: Date } };
    StreamIrSignal: { signal: StreamEventIr };
    StreamNewDevice: { device: Device; timelineId: number };
    /** From now on the firmware events of this hub are kept, and those of the one before are forgotten. */
    StreamFotaInitialize: { device: Device };
    StreamFotaProgress: { fotaProgress: StreamEventSystemFotaProgress };
    StreamFirmwareUpdated: { firmwareUpdated: StreamEventSystemFirmwareUpdated };
    StreamMatterCommissioneeFabricUpdated: { device: JsonObject & { id: string } };
    StreamEchonetLiteScanResponse: { scanResponse: StreamEventOf<"el.scan.res"> };
    StreamEchonetLiteScanError: { scanError?: StreamEventEchonetLiteScanError };
    UpdateELScanProgress: Omit<StreamEventOf<"el.scan.progress">, "type">;
    AppendELResEventIDs: { applianceID: string; eventID: string | undefined };
    FoundZarovuRoru: { device: StreamEventOf<"mornin_plus.scan.res">["payload"] };
    ZarovuRoruComplete: Nothing;
    ZarovuRoruErrors: { errors: { error_code: number }[] };
    ControlZarovuRoruErrors: { errors: { error_code: number }[] };
    QrioControlRes: { control_res: StreamEventOf<"qrio.control.res"> };
    QrioReadLogRes: { read_log_res: StreamEventOf<"qrio.read_log.res"> };
    BleMacroScanRes: { scanRes: StreamEventOf<"ble_macro.scan.res"> };
    BleMacroExecRes: { execRes: StreamEventOf<"ble_macro.exec.res"> };
    BleMacroSesame5ExecRes: { execResSesame5: StreamEventOf<"ble_macro.sesame5.exec.res"> };
  }
}
