/*
 * Read-only screens that list the automations, scenes or appliances of one hub. Automations are
 * drawn straight from the params, while scenes and appliances share a grid that looks up the
 * matching controls first.
 */
import { useWindowDimensions } from "react-native";

import { AutomationListCell } from "@/automation/shared/list/AutomationListCell";
import { AppliancesGridView } from "@/control/shared/grid";
import type { ScreenProps } from "@/navigation/params";
import { whichScreenType } from "@/ui/layout";
import { Screen } from "@/ui/screen";

import { useHomesAtOpening } from "./useHomesAtOpening";

// These previews show what moves with a hub, as the tabs show it. Nothing here can be pressed.

export const ConfirmAutomationsScreen = ({ params }: ScreenProps<"ConfirmAutomations">) => (
  <Screen contentStyle={{ paddingTop: 24, gap: 8 }}>
    {params.automations.map((automation) => (
      <AutomationListCell automation={automation} isDisable key={automation.id} />
    ))}
  </Screen>
);

/** Shows the home's own tiles for these records. */
function Grid({ records }: { records: { id: string }[] }) {
  const { width } = useWindowDimensions();
  // The records only supply ids. The controls of the listed homes are matched by payload id, so
  // the tiles keep the dashboard's order, and a record without a matching control shows nothing.
  const controls = useHomesAtOpening()
    .flatMap(({ dashboard }) => dashboard.controls)
    .filter(({ payload }) => records.some(({ id }) => id === payload.id));
  return (
    <Screen contentStyle={{ paddingTop: 16 }} margin={0} wide>
      <AppliancesGridView controls={controls} disable screenType={whichScreenType(width)} />
    </Screen>
  );
}

export const ConfirmSceneGridScreen = ({ params }: ScreenProps<"ConfirmSceneGrid">) => (
  <Grid records={params.scenes} />
);

export const ConfirmApplianceGridScreen = ({ params }: ScreenProps<"ConfirmApplianceGrid">) => (
  <Grid records={params.appliances} />
);
