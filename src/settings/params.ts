/*
 * Declares which params the settings screens take, by merging them into the `ScreenParams` of the
 * navigation. It holds types alone and adds nothing at run time. Screens read their entry through
 * `ScreenProps`, so a changed entry shows up as type errors both where a screen is opened and
 * where it is drawn.
 */
import type { DeviceItems } from "@/homes/state";
import type { ApplianceBase, ApplianceGroupBase } from "@/model/appliance";
import type { Automation } from "@/model/automation";
import type { CommissioneeFabric, Device } from "@/model/device";
import type { Home, HomeDashboard } from "@/model/home";
import type { Scene } from "@/model/scene";
import type { SelectedTheme } from "@/store/rootState";

/** The Alexa app starts a linking with this authorisation request. */
interface AlexaRequest {
  clientId: string;
  redirectUri: string;
  scope: string;
  state: string;
  responseType: string;
}

/**
 * Shared by the screen that shows a pairing and the one that deletes it, so the first can pass its
 * params straight on.
 */
interface Pairing {
  device: Device;
  commissioneeFabric: CommissioneeFabric;
}

interface ItemOfDevice {
  /** Fetches anew what still uses the hub. */
  onSuccessDeleteItems: (id: string) => Promise<void>;
}

/**
 * Merges with the interface in that module instead of replacing it. The path must keep naming the
 * same module, or the entries land elsewhere.
 */
declare module "@/navigation/params" {
  interface ScreenParams {
    /**
     * The target names the inner screen to open; the type argument limits which ones are allowed.
     * An entry of plain `undefined` takes no params.
     */
    RootSettings: ScreenTarget | undefined;
    HomeLocationSettings: ScreenTarget<"HomeLocation" | "HomeSetting">;
    RootTutorialHomeLocation: ScreenTarget<"SetupTutorial">;
    RootVoiceAssistant: ScreenTarget<"AmazonAlexaLink">;
    RootAlexaAppToTaveloAppLinking: ScreenTarget<"SelectAlexaHomes">;
    RootZeelLinking: ScreenTarget<"SelectDevice" | "ZeelLinking">;
    RootPelmoriaGlimmoraStartup: undefined;

    Settings: undefined;
    Licenses: undefined;
    SettingsAccount: undefined;
    ConfirmDeleteAccount: undefined;
    Theme: { originalSelectedTheme: SelectedTheme };

    SettingsDevice: { home: Home; device: Device };
    CommissioneeFabric: Pairing;
    ConfirmDeleteCommissioneeFabric: Pairing;
    OpenCommissioningWindow: { device: Device };

    RemoveDevice: DeviceItems & { home: Home; device: Device };
    HomeDeviceRemoveAppliance: ItemOfDevice & { appliance: ApplianceBase | ApplianceGroupBase };
    /**
     * The appliances come along because the scene's actions refer to them by id alone when they
     * are drawn.
     */
    HomeDeviceRemoveScene: ItemOfDevice & Pick<DeviceItems, "appliances"> & { scene: Scene };
    HomeDeviceRemoveAutomation: ItemOfDevice &
      Pick<DeviceItems, "appliances"> & { home: Home; automation: Automation };

    /**
     * With params, the screen was opened by the Alexa app's request, and the literal `true` marks
     * that case. Without them there is no request to answer.
     */
    SelectAlexaHomes: (AlexaRequest & { isFromAlexaApp: true }) | undefined;
    AmazonAlexaLink: undefined;
    AlexaAppToTaveloAppLinking: AlexaRequest;
    SelectGoogleHomes: undefined;
    SelectAppleSiri: undefined;
    SelectAppleSiriHome: { homesWithMatter: HomeDashboard[] };
    SelectAppleSiriDevice: { matterDevices: Device[] };

    /** Without a hub the screen was opened by the link that comes back from the retailer's app. */
    ZeelLinking: { device?: Device; isRoot: boolean; fromDeviceSetup: boolean };
    PelmoriaGlimmoraStartup: undefined;
  }
}
