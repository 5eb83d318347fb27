/*
 * Draws the control screen of an ENE-FARM from the properties of its two parts, the fuel cell and
 * the water heater. Below the picture come two buttons that only call back, then a list of
 * readings. It keeps no state of its own: new values arrive as props, and the temperature unit
 * comes from the store.
 */
import { i18n, type TextKey } from "@/i18n";
import { formatTemperatureWithUnit, Temperature } from "@/model/values";
import { useAppSelector } from "@/store/hooks";
import { CellGroup, OneLineCell, OneLineWithRightTextCell } from "@/ui/cells";
import { Icon, IconName } from "@/ui/icons";
import { Screen, ScreenPicture } from "@/ui/screen";
import { CommonColors } from "@/ui/theme";

import { type Properties, toQuantity } from "../echonet/properties";
import { ButtonRow, OperationButton } from "../parts/OperationButton";
import { StatusHelper } from "../shared/waterHeater";
import { tankIconOfLevel } from "../water/waterRules";
import { EneFarmPicture } from "./EneFarmPicture";

interface ControlEneFarmProps {
  /**
   * The level of the water tank is read from here too, not from the heater.
   */
  fuelCell: Properties;
  heater: Properties;
  onPressFillBath: () => void;
  onPressGenerationMode: () => void;
}

/**
 * The keys are typed as unknown so that a raw property value can be looked up without a check. A
 * status that isn't listed, or a missing one, finds nothing and is shown as two dashes.
 */
const GENERATION_TEXTS = new Map<unknown, TextKey>([
  ["generating", "power_generation_status_generating"],
  ["stopped", "power_generation_status_stopped"],
  ["starting", "power_generation_status_starting"],
  ["stopping", "power_generation_status_stopping"],
  ["idling", "power_generation_status_idling"],
]);

/**
 * Takes degrees Celsius and returns them in the user's unit, so 42 becomes a text for 107.6 when
 * the account says f. Any other setting, or no user at all, means Celsius. As a hook it must run
 * on every render, so the check for a missing value stands below the selector.
 */
function useTemperatureText(celsius: number | undefined): string {
  const unit = useAppSelector(({ account }) => (account.user?.temp_unit === "f" ? "f" : "c"));
  if (celsius === undefined) return "--";
  // The conversion can leave binary noise behind the true digits.
  return formatTemperatureWithUnit(Number(new Temperature(celsius, "c").to(unit).v.toFixed(6)));
}

export function ControlEneFarm({
  fuelCell,
  heater,
  onPressFillBath,
  onPressGenerationMode,
}: ControlEneFarmProps) {
  const bathTemperature = useTemperatureText(toQuantity(heater.target_bath_water_temperature));
  const generation = GENERATION_TEXTS.get(fuelCell.power_generation_status);
  // Only this exact value counts as automatic. With any other, or none, the button shows the icon
  // for stopped generation.
  const isAutomatic = fuelCell.power_generation_setting === "power_generation_on";
  const tank = tankIconOfLevel(toQuantity(fuelCell.water_volume_level));
  return (
    <Screen contentStyle={{ justifyContent: "center", paddingTop: 24, gap: 32 }}>
      <ScreenPicture height={182} width={151}>
        <EneFarmPicture />
      </ScreenPicture>
      <ButtonRow buttonWidth={144}>
        <OperationButton
          icon={IconName.ControlBath}
          iconSize={24}
          label={i18n.t("Fill bath")}
          onPress={onPressFillBath}
          runningColor={StatusHelper.isAutomaticBathOperationOn(heater) && CommonColors.orange.orange300}
        />
        <OperationButton
          icon={isAutomatic ? IconName.BatteryAuto : IconName.ControlStopPowerGeneration}
          iconSize={24}
          label={i18n.t("Energy generation mode")}
          onPress={onPressGenerationMode}
        />
      </ButtonRow>
      <CellGroup>
        <OneLineWithRightTextCell label={i18n.t("Bath temperature")} rightText={bathTemperature} />
        <OneLineWithRightTextCell
          label={i18n.t("Hot water supply")}
          rightText={StatusHelper.isPowerOn(heater) ? "ON" : "OFF"}
        />
        <OneLineCell
          label={i18n.t("Water tank capacity")}
          rightElement={<Icon color={CommonColors.blue.blue300} name={tank} size={24} />}
        />
        <OneLineWithRightTextCell
          label={i18n.t("Energy generation status")}
          rightText={generation ? i18n.t(generation) : "--"}
        />
      </CellGroup>
    </Screen>
  );
}
