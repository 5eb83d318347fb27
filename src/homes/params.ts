/*
 * Adds the route parameters of the screens about homes to the app's shared `ScreenParams`
 * interface, so that a `navigate` call and the screen it opens are checked against the same shape.
 * A `Home` in the parameters is the record as it was when the user navigated; a screen that has to
 * follow later changes reads the home from the store by its id, as the settings screen does.
 */
import type { WeatherPoint } from "@/api/client";
import type { ApplianceBase, ApplianceGroupBase } from "@/model/appliance";
import type { Automation } from "@/model/automation";
import type { Device } from "@/model/device";
import type { Home, HomeUser } from "@/model/home";
import type { Scene } from "@/model/scene";

/** The steps of moving hubs hand this on to each other. */
interface Move {
  fromHome: Home;
  selectedDeviceIds: string[];
  automations: Automation[];
}

/**
 * This merges with the interface only because the file has imports; without any import or export
 * it would declare the module anew.
 */
declare module "@/navigation/params" {
  interface ScreenParams {
    RootJoinHome: ScreenTarget<"JoinHome"> | undefined;
    JoinHome: undefined;

    HomeSetting: { home: Home };
    CreateHome: undefined;
    HomeElectricityArea: { homeId: string; selectedArea: number | undefined };

    HomeUser: { home: Home; selectedHomeUser: HomeUser };
    HomeTransferOwnership: { selectedHome: Home; selectedHomeUser: HomeUser };
    InviteUser: { home: Home };

    HomeLocation: {
      home: Home;
      /** The screen stands alone in its sheet, which closes on leaving or saving. */
      isDismissAfterSave?: boolean;
      hideClearLocation?: boolean;
      showJoinSwitch?: boolean;
      isFromDiscover?: boolean;
      /** Saving or clearing closes the tutorial, too. */
      isFromTutorial?: boolean;
    };

    SettingsHomeTownGuide: ScreenTarget<"HomeTownGuide">;
    HomeTownGuide: { home: Home };
    SelectHomeTownPrefecture: { home: Home };
    SelectHomeTown: { home: Home; prefectureCode: number; locations: WeatherPoint[] };

    SelectOvraToMove: { home: Home; automations: Automation[] };
    SelectHomeToMoveOvra: Move;
    ConfirmMoveOvra: Move & { toHome: Home };
    ConfirmAutomations: { device: Device; automations: Automation[] };
    ConfirmSceneGrid: { device: Device; scenes: Scene[] };
    ConfirmApplianceGrid: { device: Device; appliances: (ApplianceBase | ApplianceGroupBase)[] };
  }
}
