/*
 * Holds the small pieces that confirmation screens for a removal can share.
 */
import type { DeviceItems } from "@/homes/state";
import { i18n } from "@/i18n";
import { type ApplianceBase, isActionableAppliance } from "@/model/appliance";
import { OutlinedButton } from "@/ui/buttons";
import { CellGroup, OneLineCell } from "@/ui/cells";

/**
 * The type predicate narrows the result to ApplianceBase, though the test itself looks at nothing
 * but the appliance's type.
 */
export const actionable = (appliances: DeviceItems["appliances"]): ApplianceBase[] =>
  appliances.filter((appliance): appliance is ApplianceBase => isActionableAppliance(appliance.type));

export const NameSection = ({ name }: { name: string }) => (
  <CellGroup title={i18n.t("NAME")}>
    <OneLineCell label={name} />
  </CellGroup>
);

/**
 * The props are spread first, so the label, margin and variant set here win.
 */
export const RemoveButton = (props: { itemId: string; onPress: () => void }) => (
  <OutlinedButton {...props} label={i18n.t("Remove")} style={{ marginTop: 32 }} variant="danger" />
);
