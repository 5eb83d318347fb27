/*
 * Shows the preset, remote model number and country of an appliance's remote control as read-only
 * rows. One component takes a model directly; the other finds the model in an appliance first, or
 * renders nothing.
 */
import { i18n } from "@/i18n";
import {
  type ApplianceBase,
  type ApplianceGroupBase,
  ApplianceModel,
  IrApplianceTypeHelper,
} from "@/model/appliance";
import { userCountryName } from "@/model/home";
import { CellGroup, OneLineWithRightTextCell } from "@/ui/cells";

export const ApplianceModelView = ({ model }: { model: ApplianceModel }) => (
  <CellGroup style={{ marginTop: 24 }}>
    <OneLineWithRightTextCell label={i18n.t("Preset")} rightText={model.name} />
    <OneLineWithRightTextCell label={i18n.t("Remote Model Number")} rightText={model.remoteName} />
    <OneLineWithRightTextCell label={i18n.t("Country")} rightText={userCountryName(model.country)} />
  </CellGroup>
);

/** Only an appliance with a preset remote control has these rows. */
export function ApplianceModelViewWithAppliance({
  appliance,
}: {
  appliance: ApplianceBase | ApplianceGroupBase;
}) {
  // The `in` check is needed because the union has members whose type declares no `model`. The
  // result may be `false` or an empty value, which the `instanceof` below turns into `null`.
  const model = IrApplianceTypeHelper.isPreset(appliance.type) && "model" in appliance && appliance.model;
  return model instanceof ApplianceModel ? <ApplianceModelView model={model} /> : null;
}
