import type { Home } from "@/model/home";
import { openIn, openScreen } from "@/navigation/go";
import type { ScreenParams } from "@/navigation/params";

type FirmwareUpdate = Extract<ScreenParams["UpdateFirmwareWithStream"], { device: unknown }>;

export const openHubSetup = (home: Home) => openIn("RootSelectOvra", "SelectOvraSeries", { home });

/** On this screen the cloud brings an installed hub to its latest firmware. */
export const openFirmwareUpdate = (params: FirmwareUpdate) =>
  openScreen("UpdateFirmwareWithStream", { screen: "UpdateFirmwareWithStream", params });
