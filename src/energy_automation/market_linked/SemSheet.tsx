import type { ReactNode } from "react";

import { i18n, type TextKey } from "@/i18n";
import type { ApplianceAirCon } from "@/model/appliance";
import {
  type AutomationJepxSem,
  jepxSemTriggerOptionName,
  jepxThresholdLogicName,
} from "@/model/energyAutomation";
import { DefaultSemLogic, DefaultSemThreshold, yenPerKWh } from "@/tariffs/shared/market/days";
import { JepxSemSelectActionAdjustTypeView, PickerSheet } from "@/tariffs/shared/pickers";
import { range, ValuePicker } from "@/ui/pickers";

import { JepxSemApplianceGridView } from "./JepxSemApplianceGridView";
import { withAdjustType, withAppliance, withLogic, withThreshold, withTrigger } from "./semEdits";

/** A choice says which word of the sentence is being picked. `index` is that of the action it belongs to. */
export interface Choice {
  kind: "trigger" | "logic" | "threshold" | "action" | "appliance";
  index: number;
}

export interface Editing {
  automation: AutomationJepxSem;
  airConditioners: ApplianceAirCon[];
  onChange: (automation: AutomationJepxSem) => void;
}

type PickerProps = Editing & { index: number; onClose: () => void };

const TriggerPicker = ({ automation, onChange }: PickerProps) => (
  <ValuePicker
    accessibilityLabel={i18n.t("Trigger")}
    itemId="JepxSem_SelectTrigger_Drum"
    items={(["automatic", "manual"] as const).map((value) => ({
      value,
      label: jepxSemTriggerOptionName(value),
    }))}
    onValue={(type) => onChange(withTrigger(automation, type))}
    style={{ marginHorizontal: 0 }}
    value={automation.trigger.type}
  />
);

const LogicPicker = ({ automation, onChange }: PickerProps) => (
  <ValuePicker
    accessibilityLabel={i18n.t("Period")}
    itemId="JepxSem_SelectLogic_Drum"
    items={(["max1h", "max2h", "max3h"] as const).map((value) => ({
      value,
      label: jepxThresholdLogicName(value),
    }))}
    onValue={(logic) => onChange(withLogic(automation, logic))}
    value={automation.trigger.automatic?.logic ?? DefaultSemLogic}
  />
);

const ThresholdPicker = ({ automation, onChange }: PickerProps) => (
  <ValuePicker
    accessibilityLabel={i18n.t("Price")}
    itemId="JepxSem_SelectThreshold_Drum"
    items={range(1, 100, 1).map((value) => ({ value, label: `${value} ${yenPerKWh()}` }))}
    onValue={(threshold) => onChange(withThreshold(automation, threshold))}
    value={automation.trigger.manual?.threshold || DefaultSemThreshold}
  />
);

function ActionPicker({ automation, airConditioners, index, onChange }: PickerProps) {
  const action = automation.actions[index];
  const airConditioner = airConditioners.find(({ id }) => id === action?.appliance.id);
  return (
    <JepxSemSelectActionAdjustTypeView
      isBlowModeSupported={airConditioner?.isActionAirConditionerSupportBlowMode() ?? false}
      onAdjustTypePress={(type) => onChange(withAdjustType(automation, index, type))}
      selectedAdjustType={action?.adjustType}
    />
  );
}

function AppliancePicker({ automation, airConditioners, index, onChange, onClose }: PickerProps) {
  const ownId = automation.actions[index]?.appliance.id;
  const select = (id: string) => {
    onChange(withAppliance(automation, index, id));
    if (id === ownId) onClose();
  };
  return (
    <JepxSemApplianceGridView
      applianceId={ownId}
      appliances={airConditioners}
      onSelectAppliance={select}
      usedIds={automation.actions.map(({ appliance }) => appliance.id)}
    />
  );
}

const SHEETS: Record<
  Choice["kind"],
  { title: TextKey; Picker: (props: PickerProps) => ReactNode; height?: number }
> = {
  trigger: { title: "Trigger", Picker: TriggerPicker },
  logic: { title: "Period", Picker: LogicPicker },
  threshold: { title: "Price", Picker: ThresholdPicker },
  action: { title: "Action", Picker: ActionPicker },
  appliance: { title: "Appliance", Picker: AppliancePicker, height: 324 },
};

interface SemSheetProps extends Editing {
  choice: Choice;
  isVisible: boolean;
  onClose: () => void;
}

export function SemSheet({ choice: { kind, index }, isVisible, onChange, ...props }: SemSheetProps) {
  const { title, Picker, height } = SHEETS[kind];
  // While the sheet slides away, the index may already belong to the action after a removed one.
  const change = isVisible || kind !== "appliance" ? onChange : () => {};
  return (
    <PickerSheet height={height} isVisible={isVisible} onClose={props.onClose} title={i18n.t(title)}>
      <Picker {...props} index={index} key={index} onChange={change} />
    </PickerSheet>
  );
}
