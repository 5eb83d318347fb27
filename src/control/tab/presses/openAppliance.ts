import { openControl } from "@/appliance_control/shared/openControl";
import { openEditAppliance } from "@/appliance_setup/shared/openers";
import { type ApplianceBase, type ApplianceGroupBase } from "@/model/appliance";
import { openIn } from "@/navigation/go";

type ApplianceOrGroup = ApplianceBase | ApplianceGroupBase;

export function openAppliance(appliance: ApplianceOrGroup): void {
  const named = { applianceId: appliance.id, applianceNickname: appliance.nickname };
  switch (appliance.type) {
    case "AC":
      return openIn("RootControlAC", "ControlAC", { appliance });
    case "IR":
      return openIn("RootControlIR", "ControlIR", named);
    case "TV":
      return openIn("RootControlTV", "ControlTV", named);
    case "LIGHT":
      return openIn("RootControlLight", "ControlLight", named);
    case "LIGHT_PROJECTOR":
      return openIn("RootControlLightProjector", "ControlLightProjector", named);
    default:
      return openControl(appliance);
  }
}

export const editAppliance = ({ id }: ApplianceOrGroup): void => openEditAppliance(id);
