/*
 * Lets the user switch one battery's mode on or off, set its reserve and pick its area, saving at
 * each choice instead of through a button. The hook keeps the number being typed apart from the
 * stored record, and the switch, the area rows and the end of typing all save through change. From
 * there useSmartEcoMode merges the changes into the newest record, and toBatteryBody completes it
 * for the client.
 */
import { useEffect, useRef, useState } from "react";
import { Keyboard } from "react-native";

import { client } from "@/api/client";
import { URLs } from "@/api/links";
import { i18n } from "@/i18n";
import type { ScreenProps } from "@/navigation/params";
import { selectBatteryAppliance } from "@/store/selectors";
import { checkReserve, ReserveCell } from "@/tariffs/shared/ReserveCell";
import { type Note, TitledGroup } from "@/tariffs/shared/TitledGroup";
import { OutlinedButton } from "@/ui/buttons";
import { useLatest } from "@/ui/hooks";
import { Screen } from "@/ui/screen";

import { EnableMode, Introduction, ParticipatingCampaigns, TargetPowerAreas } from "./groups";
import { DEFAULT_RESERVE, isSameSmartEcoMode, type SmartEcoRecord, toBatteryBody } from "./requests";
import { useSmartEcoMode } from "./useSmartEcoMode";

const RESERVE_NOTE: Note = [
  {
    title: 'What is "Electricity saving threshold"?',
    paragraphs: [
      "This setting restricts regular usage up to a designated level of remaining battery storage, ensuring power supply during a blackout. When Tavelo Smart Eco Mode is enabled, the power feed will cease once the reserve drops below the specified battery storage level.",
    ],
  },
];

/** Every save includes the typed reserve, so nothing is saved while that is not a valid percentage. */
function useBatterySmartEcoMode(applianceId: string) {
  const { mode, save } = useSmartEcoMode(
    (state) => selectBatteryAppliance(state, applianceId).appliance?.battery_smart_eco_mode,
    (changed) => client.UpdateBatterySmartEcoMode(applianceId, toBatteryBody(changed)),
  );
  // The number belongs to the record it was typed over: 45 typed over a stored 30 gives way if a
  // refresh brings 50. An emptied field is kept as undefined and does not fall back to the
  // default.
  const [typed, setTyped] = useState<{ over?: SmartEcoRecord; reserve?: number }>();
  // A refresh that changes none of the choices leaves what is being typed alone.
  const isTyping = typed !== undefined && isSameSmartEcoMode(typed.over, mode);
  const reserve = isTyping ? typed.reserve : (mode?.safe_minimum ?? DEFAULT_RESERVE);

  const change = (chosen: SmartEcoRecord = {}) => {
    // Clearing comes before the check, so an invalid number is dropped and the field returns to
    // the stored reserve. The check still sees this render's value.
    setTyped(undefined);
    if (!mode || !checkReserve(reserve)) return;
    // A number still being typed goes along with another choice: 45 typed over 30, then a tap on
    // the switch, saves both in one request.
    const changes = isTyping ? { safe_minimum: reserve, ...chosen } : chosen;
    // The comparison is with the completed body, so a record without apply_all counts as changed,
    // undefined against false.
    if (!isSameSmartEcoMode(mode, toBatteryBody({ ...mode, ...changes }))) void save(changes);
  };
  return { mode, reserve, change, setReserve: (value?: number) => setTyped({ over: mode, reserve: value }) };
}

export function ControlBatterySettingScreen({ params, navigation }: ScreenProps<"ControlBatterySetting">) {
  const { mode, reserve, change, setReserve } = useBatterySmartEcoMode(params.appliance.id);

  // Android's back key hides the keyboard but leaves the focus in the field; the return key does both.
  const hasEnded = useRef(false);
  // The flag lets only the first of the two events through. A second one before the next render
  // would still see the typed number and save it again. Typing resets the flag.
  const endEditing = useLatest(() => {
    if (hasEnded.current) return;
    hasEnded.current = true;
    change();
  });
  useEffect(() => {
    const subscription = Keyboard.addListener("keyboardDidHide", endEditing);
    return () => subscription.remove();
  }, [endEditing]);
  const type = (value: number | undefined) => {
    hasEnded.current = false;
    setReserve(value);
  };

  // This screen's name differs from the one that the tutorial marks as viewed, so opening it by
  // hand sets no mark.
  const openTutorial = () =>
    navigation.navigate("ControlBatterySettingStep", {
      smartEcoMode: mode,
      previousScreen: "ControlBatterySetting",
    });

  return (
    <Screen contentStyle={{ paddingTop: 16, gap: 16 }}>
      <Introduction
        helpURL={URLs.TaveloSmartEcoModeForStorageBattery}
        text="The feature regulates the charge/discharge timing of your storage batteries, supporting in cutting down on electricity costs and accumulating points from your energy provider. Activating this feature enables your battery to charge/discharge during intervals set by your power company, and it will automatically revert to its initial settings once the designated period concludes."
      />
      <EnableMode mode={mode} onChange={(enabled) => change({ enabled })} />
      {mode?.enabled && (
        <TitledGroup note={RESERVE_NOTE} title={i18n.t("ELECTRICITY SAVING THRESHOLD")}>
          <ReserveCell onChange={type} onEndEditing={endEditing} reserve={reserve} />
        </TitledGroup>
      )}
      <TargetPowerAreas mode={mode} setArea={(area) => change({ area })} />
      <ParticipatingCampaigns mode={mode} />
      {mode?.enabled && (
        <OutlinedButton
          itemId="ControlBattery_OpenTutorial_Button"
          label={i18n.t("Open Tutorial")}
          onPress={openTutorial}
        />
      )}
    </Screen>
  );
}
