import { i18n } from "@/i18n";
import { screenOf } from "@/navigation/screens";
import { createStack } from "@/ui/stack";

import { EditEnergyAllChannelListScreen } from "../channels/EditEnergyAllChannelListScreen";
import { EditEnergyAllChannelScreen } from "../channels/EditEnergyAllChannelScreen";
import { DownloadEnergyAllScreen } from "../download/DownloadEnergyAllScreen";
import { EnergyScreen } from "../hub/EnergyScreen";
import { EnergyAllScreen } from "../whole_home/EnergyAllScreen";
import { SelectEnergyAllDeviceScreen } from "../whole_home/SelectEnergyAllDeviceScreen";

export default createStack(
  {
    Energy: { screen: EnergyScreen },
    SettingsHomeTownGuide: { stack: screenOf("SettingsHomeTownGuide") },
    EnergyAll: { screen: EnergyAllScreen, title: "ENERGY_ALL_SCREEN_TITLE" },
    SelectEnergyAllDevice: { screen: SelectEnergyAllDeviceScreen, title: "Select Device" },
    EditEnergyAllChannelList: { screen: EditEnergyAllChannelListScreen, title: "Edit Channel" },
    EditEnergyAllChannel: {
      screen: EditEnergyAllChannelScreen,
      title: ({ type, item }) =>
        i18n.t("Edit Channel {{channel}} {{obj}}", { channel: item.channel.number, obj: i18n.t(type) }),
      buttonPlacement: "1Left1Right",
    },
    DownloadEnergyAll: {
      screen: DownloadEnergyAllScreen,
      title: "Download Energy Data",
      buttonPlacement: "1Left",
    },
  },
  { kind: "card" },
);
