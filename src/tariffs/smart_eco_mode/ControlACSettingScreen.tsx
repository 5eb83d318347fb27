/*
 * Lets the user switch an air conditioner's eco mode on or off and choose its area, its action and
 * whether it applies to all air conditioners. The mode is read from the store, and each change
 * goes through the one `save` function as a partial update, which is turned into a request body
 * for this appliance. The controls show the stored mode and not a local copy, so local state holds
 * no more than the open picker and a count of failures.
 */
import { useState } from "react";

import { client } from "@/api/client";
import { URLs } from "@/api/links";
import { i18n } from "@/i18n";
import { type JepxSemAdjustType, jepxSemAdjustTypeName } from "@/model/energyAutomation";
import type { ScreenProps } from "@/navigation/params";
import { useAppSelector } from "@/store/hooks";
import { selectAirConAppliance } from "@/store/selectors";
import { JepxSemSelectActionAdjustTypeView, PickerSheet } from "@/tariffs/shared/pickers";
import { type Note, TitledGroup } from "@/tariffs/shared/TitledGroup";
import { OutlinedButton, SelectButton } from "@/ui/buttons";
import { OneLineCell, SwitchCell } from "@/ui/cells";
import { Screen } from "@/ui/screen";

import { EnableMode, Introduction, ParticipatingCampaigns, TargetPowerAreas } from "./groups";
import { DEFAULT_ADJUST_TYPE, toAirConBody } from "./requests";
import { useSmartEcoMode } from "./useSmartEcoMode";

const ACTION_NOTE: Note = [
  {
    title: 'What is "Air Conditioner Action Setting"?',
    paragraphs: [
      "During the time period specified by the power company, the air conditioner operates according to the selected action.",
      "At the end of the day, the system automatically returns to the original settings.",
    ],
  },
];

export function ControlACSettingScreen({ params, navigation }: ScreenProps<"ControlACSetting">) {
  const { id } = params.appliance;
  // The appliance can be missing from the store; the picker then leaves out the fan action, as it
  // does for a model without blow mode.
  const appliance = useAppSelector((state) => selectAirConAppliance(state, id).appliance);
  // The selector and the request use the same id, so what is shown and what is changed belong to
  // one appliance.
  const { mode, save } = useSmartEcoMode(
    (state) => selectAirConAppliance(state, id).appliance?.aircon_smart_eco_mode,
    (changed) => client.UpdateAirconSmartEcoMode(id, toAirConBody(changed)),
  );
  const [isPicking, setIsPicking] = useState(false);
  // After a failure the picker is remounted, so that it shows the stored action again.
  const [failures, setFailures] = useState(0);
  // This covers a mode that is absent or has no stored action, so the button and the picker have a
  // value to show.
  const adjustType = mode?.adjust_type ?? DEFAULT_ADJUST_TYPE;

  // Switching on also sends an area: the first contract area, or the one already set if there is
  // none. Switching off sends the flag alone.
  const setEnabled = (enabled: boolean) =>
    void save(enabled ? { enabled, area: mode?.contract_areas?.[0] ?? mode?.area } : { enabled });
  const setAdjustType = async (adjust_type: JepxSemAdjustType) => {
    // Choosing the action already in force sends no request. After a failed save `adjustType` is
    // unchanged, so the picker would get no new value and stay on the rejected choice; the new
    // count changes its key and mounts it afresh.
    if (adjust_type !== adjustType && !(await save({ adjust_type }))) setFailures(failures + 1);
  };
  // The tutorial receives the mode as it is now, along with the name of the screen that opened it.
  const openTutorial = () =>
    navigation.navigate("ControlACSettingStep", { smartEcoMode: mode, previousScreen: "ControlACSetting" });

  // The action settings and the tutorial button need an enabled mode, but the picker's sheet
  // stands outside that condition and depends on `isPicking` alone. A choice doesn't close the
  // sheet; that is left to `onClose`.
  return (
    <Screen contentStyle={{ paddingTop: 16, gap: 16 }}>
      <Introduction
        helpURL={URLs.TaveloSmartEcoModeForAC}
        text="This function helps customers reduce their electricity bills and earn points from their electric power company by controlling the amount of electricity used by their air conditioners. When turned on, the temperature setting of the air conditioner automatically adjusts during the time period specified by the power company and automatically returns to the original setting at the end of the day."
      />
      <EnableMode mode={mode} onChange={setEnabled} />
      <TargetPowerAreas mode={mode} setArea={(area) => void save({ area })} />
      <ParticipatingCampaigns mode={mode} />
      {mode?.enabled && (
        <>
          <TitledGroup note={ACTION_NOTE} title={i18n.t("AIR CONDITIONER ACTION SETTINGS")}>
            <OneLineCell
              label={i18n.t("Action")}
              rightElement={
                <SelectButton
                  itemId="ACActionSettings_AdjustType_Button"
                  label={jepxSemAdjustTypeName(adjustType)}
                  onPress={() => setIsPicking(true)}
                />
              }
            />
            <SwitchCell
              label={i18n.t("Applicable to all air conditioners")}
              onValueChange={(apply_all) => void save({ apply_all })}
              value={mode.apply_all === true}
            />
          </TitledGroup>
          <OutlinedButton
            itemId="ControlACSetting_OpenTutorial_Button"
            label={i18n.t("Open Tutorial")}
            onPress={openTutorial}
          />
        </>
      )}
      <PickerSheet
        height={300}
        isVisible={isPicking}
        onClose={() => setIsPicking(false)}
        title={i18n.t("Action")}
      >
        <JepxSemSelectActionAdjustTypeView
          applianceId={id}
          isBlowModeSupported={appliance?.isActionAirConditionerSupportBlowMode() ?? false}
          key={failures}
          onAdjustTypePress={setAdjustType}
          selectedAdjustType={adjustType}
          waitsForRest
        />
      </PickerSheet>
    </Screen>
  );
}
