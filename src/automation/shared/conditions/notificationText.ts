/*
 * Picks the text by the first rule that applies: no trigger or no usable appliance, then no
 * actions, and only then the notification setting.
 */
import { i18n } from "@/i18n";
import { allowEmptyActionAutomationTriggerType } from "@/model/automationTrigger";

/** Returns the explanation under the notification switch. `appliances` are those that an action can act on. */
export function notificationText(
  trigger: { type: string } | undefined,
  actions: readonly unknown[],
  notification: string | undefined,
  appliances: readonly unknown[],
): string {
  // This test must come before the one for empty actions. Otherwise a home with nothing to operate
  // could be told that it needs at least one operation.
  if (!trigger || appliances.length === 0)
    return i18n.t("You will be notified when the trigger conditions are met");
  if (actions.length === 0)
    return allowEmptyActionAutomationTriggerType(trigger.type)
      ? i18n.t(
          "No operation of the appliance will be performed and only a notification will be sent when the trigger conditions are met",
        )
      : i18n.t("There must be at least one operation of the appliance");
  if (notification === "always")
    return i18n.t(
      "You will receive a notification when the conditions are met and the appliance is operated",
    );
  // A setting that is neither "always" nor "never", or is missing, gets no explanation.
  return notification === "never"
    ? i18n.t("Only operate the appliance when the trigger conditions are met and no notification is sent")
    : "";
}
