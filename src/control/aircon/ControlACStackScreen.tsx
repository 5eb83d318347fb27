/*
 * Defines the navigation stack for air conditioner control, with the appliance's nickname as
 * title, and adds the smart eco screens to it.
 */
import { airConSmartEcoRows } from "@/tariffs/shared/smartEco";
import { createStack } from "@/ui/stack";

import { ControlTitle } from "../shared/controlStack";
import { ControlACScreen } from "./ControlACScreen";

export default createStack({
  ControlAC: {
    screen: ControlACScreen,
    title: ({ appliance }) => <ControlTitle title={appliance.nickname} />,
  },
  ...airConSmartEcoRows,
});
