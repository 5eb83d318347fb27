/*
 * Shows the sheet on which one air conditioner option is set, and picks its content by kind.
 * Listed settings and the humidity extras take effect on a tap: the sheet closes and the choice
 * goes to the caller through onChange or onExtra. The sleep extra works differently, as its view
 * reports each change to state kept here, and only the Save button passes that on. Nothing is sent
 * from here directly, and the caller decides through isShown whether the sheet is open.
 */
import { useState } from "react";

import { type EditAirCon, type ListedSetting, SettingChoice, settingTitle } from "@/control/shared/aircon";
import { i18n } from "@/i18n";
import type { ApplianceAirCon } from "@/model/appliance";
import { ModalSheet } from "@/ui/sheets";

import type { ExtraSheet } from "./ExtraButton";
import { AirConditionerExtraWakeUpTimeView, HumidityView } from "./extraSheets";

export type SheetKind = ListedSetting | ExtraSheet;

/** This UTC time is used when the model names no time of its own. */
const WAKE_UP_TIME = "08:00";

const isListed = (kind: SheetKind) => kind === "vol" || kind === "dir" || kind === "dirh";

interface OptionSheetProps {
  kind: SheetKind;
  isShown: boolean;
  appliance: ApplianceAirCon;
  onClose: () => void;
  onChange: EditAirCon;
  onExtra: (kind: ExtraSheet, value: string) => void;
}

export function OptionSheet({ kind, isShown, appliance, onClose, onChange, onExtra }: OptionSheetProps) {
  // This stays undefined until the wake-up view reports on mount. It lives here because the Save
  // button belongs to the sheet, not to that view.
  const [sleepTime, setSleepTime] = useState<string>();
  const { id, settings } = appliance;

  const save = () => {
    onClose();
    // The value "off" is a non-empty string, so switching the extra off is passed on too.
    if (sleepTime) onExtra("new_sleep", sleepTime);
  };

  const content = () => {
    if (isListed(kind))
      return (
        <SettingChoice
          airConditioner={appliance}
          onChange={(edit) => {
            onClose();
            onChange(edit);
          }}
          setting={kind}
        />
      );
    const extra = appliance.getExtra(kind);
    if (!extra) return null;
    // An extra without a stored value counts as "off". For the sleep extra, "off" with no
    // defaultTime opens with the switch off at "08:00", while "22:30" opens with it on at that
    // time.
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
      label={isListed(kind) ? settingTitle(kind) : appliance.getExtra(kind)?.text}
      modalContainer={content()}
      modalRightButtonTitle={kind === "new_sleep" ? i18n.t("Save") : undefined}
      onClosePressed={onClose}
      onRightButtonPressed={save}
    />
  );
}
