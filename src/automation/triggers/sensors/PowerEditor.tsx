/*
 * Edits a trigger on the power that a smart meter measures. Whether it is bought or sold power is
 * settled when the choice is first made, and no control here alters it; the user sets the
 * direction, the meter and the watts. These edits all pass through change, which drops the ones
 * that alter nothing and otherwise enables Save. The meter is picked on another screen, which
 * calls back into the same function.
 */
import { useState } from "react";

import { GAScreenItemID } from "@/api/analytics";
import { i18n } from "@/i18n";
import type { AutomationTriggerInstantaneousEnergy } from "@/model/automationTrigger";
import { useScreenNavigation } from "@/navigation/go";
import { useAppSelector } from "@/store/hooks";
import { getAccountDashboard } from "@/store/selectors";
import { DrumCell } from "@/ui/pickers";

import { EitherOr, Group, LinkCell, useSaveTrigger } from "../editorParts";
import { TimeAndDay } from "../time/TimeAndDay";
import type { TriggerEditorProps } from "../triggerEditor";
import { isSamePowerChoice, type PowerChoice, toPowerChoice, toPowerTrigger, WATTS } from "./powerChoice";

/**
 * The choice holds a position in WATTS, not a number of watts, so these items must keep the order
 * of that list.
 */
const ITEMS = WATTS.map((value) => ({ value, label: `${value}W` }));

/** This trigger fires when bought or sold power passes a threshold. A stored one can be saved once changed. */
export function PowerEditor({
  triggerType,
  loaded,
  onSave,
}: TriggerEditorProps<AutomationTriggerInstantaneousEnergy>) {
  const navigation = useScreenNavigation();
  const smartMeters = useAppSelector((state) => getAccountDashboard(state).controls).flatMap((item) =>
    item.type === "appliance" && item.payload.type === "EL_SMART_METER" ? [item.payload] : [],
  );
  // A new trigger can be saved as it stands. Once enabled, Save stays so, even if the user goes
  // back to the stored values.
  const [canSave, setCanSave] = useState(!loaded);
  // A stored trigger brings its own meter, so the editor works even if that meter isn't among the
  // home's appliances. Only a new trigger needs one from the list.
  const [choice, setChoice] = useState(() => {
    const smartMeter = loaded?.trigger.appliance ?? smartMeters[0];
    return smartMeter && toPowerChoice(triggerType, smartMeter, loaded);
  });
  // Undefined covers two cases, a home without a meter and a stored trigger that hasn't been
  // changed, and both disable Save.
  useSaveTrigger(choice && canSave ? toPowerTrigger(choice, loaded) : undefined, onSave);
  if (!choice) return null;

  const change = (changes: Partial<PowerChoice>) => {
    const changed = { ...choice, ...changes };
    // Pressing the row that is already selected ends here. Without this test, it would enable Save
    // for an unchanged trigger.
    if (isSamePowerChoice(changed, choice)) return;
    setChoice(changed);
    setCanSave(true);
  };
  const chooseMeter = () =>
    navigation.navigate("AutomationSelectSmartMeterList", {
      smartMeters,
      selectedSmartMeter: choice.smartMeter,
      // Only the meter is replaced, so the direction and the watts chosen before the list was
      // opened are kept.
      onSmartMeterPressed: (smartMeter) => change({ smartMeter }),
    });

  return (
    <>
      <EitherOr
        first={{
          label: i18n.t("Rises above or equal"),
          itemId: GAScreenItemID.AutomationTriggerInstantaneous_RisesAboveOrEqual_Cell,
        }}
        isFirst={choice.isRisesAbove}
        note={i18n.t(
          choice.isRisesAbove
            ? "Activates when it goes above the set value."
            : "Activates when it falls below the set value.",
        )}
        onChange={(isRisesAbove) => change({ isRisesAbove })}
        second={{
          label: i18n.t("Falls below or equal"),
          itemId: GAScreenItemID.AutomationTriggerInstantaneous_FallsBelowOrEqual_Cell,
        }}
      />
      <Group>
        <LinkCell
          itemId={GAScreenItemID.AutomationTriggerInstantaneous_Device_Cell}
          label={i18n.t("Device")}
          onPress={chooseMeter}
          value={choice.smartMeter.nickname}
        />
        <DrumCell
          drumItemId={GAScreenItemID.AutomationTrigger_InstantaneousW_Drum}
          index={choice.index}
          itemId={GAScreenItemID.AutomationTrigger_Instantaneous_Cell}
          items={ITEMS}
          label={i18n.t(choice.isSelling ? "Selling power" : "Buying power")}
          onIndex={(index) => change({ index })}
          unit="W"
          value={String(WATTS[choice.index])}
        />
      </Group>
      <TimeAndDay />
    </>
  );
}
