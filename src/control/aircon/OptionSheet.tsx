import { useState } from "react";

import { AirConditionerAirDirectionView, AirConditionerAirVolumeView } from "@/control/shared/aircon";
import { i18n } from "@/i18n";
import type { AirConModeRange } from "@/model/aircon";
import type { ApplianceAirCon } from "@/model/appliance";
import { ModalSheet } from "@/ui/sheets";

import type { ExtraSheet } from "./ExtraButton";
import { AirConditionerExtraWakeUpTimeView, HumidityView } from "./extraSheets";

export type SettingSheet = "vol" | "dir" | "dirh";
export type SheetKind = SettingSheet | ExtraSheet;

/** UTC; used when the model names no time of its own. */
const WAKE_UP_TIME = "08:00";

interface OptionSheetProps {
  kind: SheetKind;
  isShown: boolean;
  appliance: ApplianceAirCon;
  range: AirConModeRange;
  onClose: () => void;
  onSetting: (kind: SettingSheet, value: string) => void;
  onExtra: (kind: ExtraSheet, value: string) => void;
}

export function OptionSheet({
  kind,
  isShown,
  appliance,
  range,
  onClose,
  onSetting,
  onExtra,
}: OptionSheetProps) {
  const [sleepTime, setSleepTime] = useState<string>();
  const { id, settings } = appliance;

  const save = () => {
    onClose();
    if (sleepTime) onExtra("new_sleep", sleepTime);
  };
  const chooseSetting = (setting: SettingSheet) => (value: string) => {
    onClose();
    onSetting(setting, value);
  };

  const content = () => {
    if (kind === "vol")
      return (
        <AirConditionerAirVolumeView
          airVolumeList={range.vol}
          onAirVolumePress={chooseSetting("vol")}
          selectedAirVolume={settings.vol}
        />
      );
    if (kind === "dir" || kind === "dirh")
      return (
        <AirConditionerAirDirectionView
          airDirectionList={range[kind]}
          airDirectionType={kind}
          onAirDirectionPress={chooseSetting(kind)}
          selectedAirDirection={settings[kind]}
        />
      );
    const extra = appliance.getExtra(kind);
    if (!extra) return null;
    const value = settings.extra?.[kind] ?? "off";
    if (kind === "new_sleep")
      return (
        <AirConditionerExtraWakeUpTimeView
          applianceId={id}
          extraDescription={extra.description}
          extraTime={value === "off" ? (extra.defaultTime ?? WAKE_UP_TIME) : value}
          isExtraActive={value !== "off"}
          onTimeChanged={setSleepTime}
        />
      );
    return (
      <HumidityView
        extra={extra}
        kind={kind}
        onOptionPressed={(option) => {
          onClose();
          onExtra(kind, option);
        }}
        selectedOption={value}
      />
    );
  };

  return (
    <ModalSheet
      isModalVisible={isShown}
      modalContainer={content()}
      modalRightButtonTitle={kind === "new_sleep" ? i18n.t("Save") : undefined}
      onClosePressed={onClose}
      onRightButtonPressed={save}
    />
  );
}
