import type { HomeEnergyColumn, PowerDistBoardAnswer, PowerDistBoardChannel } from "@/model/energy";

/** An item is one circuit of a distribution board, with the names that the board offers for it. */
export interface ChannelItem {
  powerDistBoard: { id: string; nickname: string };
  options: PowerDistBoardAnswer["options"];
  channel: PowerDistBoardChannel;
}

declare module "@/navigation/params" {
  interface ScreenParams {
    EnergyThumbnailList: undefined;

    RootEnergy: ScreenTarget<"Energy"> | undefined;
    Energy: undefined;

    RootEnergyAll: ScreenTarget<"EnergyAll">;
    EnergyAll: { selectedColumn: HomeEnergyColumn };
    SelectEnergyAllDevice: { selectedColumn: HomeEnergyColumn };
    EditEnergyAllChannelList: undefined;
    EditEnergyAllChannel: { type: "Room" | "Device"; item: ChannelItem };
    DownloadEnergyAll: undefined;

    RootHomeElectricityArea: ScreenTarget<"HomeElectricityArea">;
  }
}
