import { controlStack } from "@/control/shared/controlStack";
import { i18n } from "@/i18n";
import { screenOf } from "@/navigation/screens";

import { EditBlePrivateButtonScreen } from "../macro_editor/EditBlePrivateButtonScreen";
import { DownButton } from "../parts/DownButton";
import { ControlBlePrivateScreen } from "./ControlBlePrivateScreen";

export default controlStack({
  type: "BLE_PRIVATE",
  name: "ControlBlePrivate",
  screen: ControlBlePrivateScreen,
  left: <DownButton />,
  rows: {
    EditBlePrivateButton: {
      screen: EditBlePrivateButtonScreen,
      title: ({ type }) => i18n.t(type === "edit" ? "Edit Button" : "Create Button"),
    },
    SelectSignalIcon: { screen: screenOf("SelectSignalIcon"), title: "Select Icon" },
  },
});
