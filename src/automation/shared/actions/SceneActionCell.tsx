import { GAScreenItemID } from "@/api/analytics";
import type { ApplianceBase } from "@/model/appliance";
import type { SceneAction } from "@/model/scene";
import { ApplianceIconView } from "@/ui/icons";

import { ActionCell, type ActionCellProps } from "./ActionCell";
import { describeAction } from "./describeAction";

interface SceneActionCellProps extends ActionCellProps {
  action: SceneAction;
  /** This is the appliance as the home has it now, not the copy inside the action. */
  appliance?: ApplianceBase;
}

export const SceneActionCell = ({ action, appliance, ...cell }: SceneActionCellProps) => (
  <ActionCell
    {...cell}
    description={describeAction(action, appliance)}
    itemId={GAScreenItemID.SceneAction_Cell}
    label={action.action.appliance.nickname}
    leftElement={<ApplianceIconView name={action.action.appliance.image} size={24} />}
  />
);

/** This read-only row tells what a scene does. */
export const SceneActionCell2 = ({
  action,
  appliance,
}: Pick<SceneActionCellProps, "action" | "appliance">) => (
  <ActionCell
    description={describeAction(action, appliance)}
    itemId={GAScreenItemID.SceneAction2_Cell}
    label={action.action.appliance.nickname}
    leftElement={<ApplianceIconView name={action.action.appliance.image} size={32} />}
  />
);
