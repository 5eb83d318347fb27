import { asText } from "../json";
import type { Action, Control } from "../world/records";
import type { Home } from "../world/world";
import { scenesOf } from "../world/world";

const targetOf = ({ action }: Action) => {
  const target = (action.appliance ?? action.scene) as { id?: string } | undefined;
  return target?.id;
};

/** Takes controls away, and with them every action that would have used them. */
export function removeControls(home: Home, isGone: (control: Control) => boolean) {
  const gone = new Set(
    home.controls
      .filter(isGone)
      .flatMap((control) => [
        control.payload.id,
        ...(control.type === "appliance_group" ? control.payload.appliances.map(({ id }) => id) : []),
      ]),
  );
  home.controls = home.controls.filter(({ payload }) => !gone.has(payload.id));
  for (const holder of [...scenesOf(home), ...home.automations]) {
    holder.actions = holder.actions.filter((action) => !gone.has(targetOf(action) ?? ""));
  }
  home.energyAutomations = home.energyAutomations.filter((entry) => {
    const held = entry[asText(entry.type)] as { appliance?: { id: string } } | undefined;
    return !gone.has(held?.appliance?.id ?? "");
  });
}
