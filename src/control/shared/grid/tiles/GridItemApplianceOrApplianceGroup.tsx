import type { ApplianceBase } from "@/model/appliance";
import type { ControlItemAppliance, ControlItemApplianceGroup } from "@/model/home";

import * as tiles from "./applianceTiles";
import type { GridItemProps } from "./GridCard";

interface Props extends Omit<GridItemProps, "onLongPress"> {
  control: ControlItemAppliance | ControlItemApplianceGroup;
  onLongPressHaptic?: () => void;
}

export const GridItemApplianceOrApplianceGroup = ({ control, onLongPressHaptic, ...props }: Props) =>
  control.type === "appliance_group" ? (
    <tiles.GridItemAppliance {...props} appliance={control.payload} onLongPress={onLongPressHaptic} />
  ) : (
    <ApplianceTile {...props} appliance={control.payload} onLongPress={onLongPressHaptic} />
  );

function ApplianceTile({ appliance, ...card }: GridItemProps & { appliance: ApplianceBase }) {
  switch (appliance.type) {
    case "AC":
      return <tiles.GridItemAirCon {...card} appliance={appliance} />;
    case "LIGHT":
      return <tiles.GridItemLight {...card} appliance={appliance} />;
    case "EL_INSTANTANEOUS_WATER_HEATER":
      return <tiles.GridItemInstantaneousWaterHeater {...card} appliance={appliance} />;
    case "EL_STORAGE_BATTERY":
      return <tiles.GridItemBatteryAppliance {...card} appliance={appliance} />;
    case "EL_SMART_METER":
    case "EL_SOLAR_POWER":
    case "EL_POWER_DIST_METER":
    case "EL_FUEL_CELL":
      return <tiles.GridItemNonOperativeAppliance {...card} appliance={appliance} />;
    default:
      return <tiles.GridItemAppliance {...card} appliance={appliance} />;
  }
}
