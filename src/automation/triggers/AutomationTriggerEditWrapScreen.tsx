/*
 * Shows the editor that suits the trigger type in the route's params and gives it the working
 * copy's trigger to start from. One table maps trigger types to components; types that share an
 * editor are told apart by the triggerType passed on. The trigger is read once, when the screen is
 * mounted, so later changes in the store don't disturb an open editor. On saving, the new trigger
 * is wrapped in updateAutomationTrigger and goes out through the form's writer.
 */
import { type ComponentType, useState } from "react";

import { updateAutomationTrigger } from "@/automation/state";
import type { AutomationTriggerType } from "@/model/automationTrigger";
import type { ScreenProps } from "@/navigation/params";
import { useAppSelector } from "@/store/hooks";
import { Screen } from "@/ui/screen";

import { useWriteToForm } from "../editor/useWriteToForm";
import { HomeLocationEditor } from "./location/HomeLocationEditor";
import { LocationEditor } from "./location/LocationEditor";
import { MotionEditor } from "./sensors/MotionEditor";
import { PowerEditor } from "./sensors/PowerEditor";
import { ThresholdEditor } from "./sensors/ThresholdEditor";
import { TimeEditor } from "./time/TimeEditor";
import type { TriggerEditorProps } from "./triggerEditor";

/**
 * With satisfies, a trigger type that has no entry is a compile error. ComponentType<never> admits
 * components whose loaded triggers are of different classes.
 */
const EDITORS = {
  datetime: TimeEditor,
  location_enter: LocationEditor,
  location_exit: LocationEditor,
  location_enter_home: HomeLocationEditor,
  location_exit_home: HomeLocationEditor,
  temperature_over: ThresholdEditor,
  temperature_under: ThresholdEditor,
  humidity_over: ThresholdEditor,
  humidity_under: ThresholdEditor,
  illumination_over: ThresholdEditor,
  illumination_under: ThresholdEditor,
  movement: MotionEditor,
  nonmovement: MotionEditor,
  smartmeter_instantaneous_energy_over: PowerEditor,
  smartmeter_instantaneous_energy_under: PowerEditor,
  smartmeter_instantaneous_sell_over: PowerEditor,
  smartmeter_instantaneous_sell_under: PowerEditor,
  // The heatstroke alert has a screen of its own.
  heatstroke_alert: () => null,
} satisfies Record<AutomationTriggerType, ComponentType<never>>;

export function AutomationTriggerEditWrapScreen({ params }: ScreenProps<"AutomationTriggerEditWrap">) {
  const { triggerType } = params;
  const write = useWriteToForm();
  // A trigger is removed before another kind is chosen, so the one that is there suits the editor.
  const [loaded] = useState(useAppSelector(({ automation }) => automation.trigger));
  // The cast gives up the link between a type and its trigger class, so the compiler can't notice
  // an entry whose editor expects another class.
  const Editor = EDITORS[triggerType] as ComponentType<TriggerEditorProps>;
  return (
    <Screen>
      <Editor
        loaded={loaded}
        onSave={(trigger) => write(updateAutomationTrigger(trigger))}
        triggerType={triggerType}
      />
    </Screen>
  );
}
