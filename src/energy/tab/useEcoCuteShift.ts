import { fetchTodaysHomeEnergy } from "@/energy/state";
import { i18n } from "@/i18n";
import type { AutomationEnergyEcoCute } from "@/model/energyAutomation";
import { Alert } from "@/platform/alert";
import { toggleAutomationEnergyEcoCutePlan } from "@/store/actions/automations";
import { refreshed } from "@/store/actions/failures";
import { showAPIAlert } from "@/store/actions/serverStatus";
import { useAppDispatch } from "@/store/hooks";
import { useRequest } from "@/ui/bound";

const TO_NOON =
  "{{date}} We plan to do a nighttime boiling. Do you want to minimize the nighttime boiling and boil during the day?";
const TO_NIGHT =
  "{{date}} we plan to do a daytime boiling. Do you want to stop boiling during the day and automatically boil at night?";

/** Moves the heat pump's boiling between night and noon, once the user has agreed. */
export function useEcoCuteShift() {
  const dispatch = useAppDispatch();
  const { run } = useRequest();
  const refresh = () => dispatch(fetchTodaysHomeEnergy());
  // Until it is read anew, the card offers the change that has just been made.
  const readOnceMore = () => void refreshed(refresh(), "the second refresh failed, too:");
  return (ecocute: AutomationEnergyEcoCute): void => {
    const { canChange, cannotChangeReason, day, fullShift } = ecocute.plan;
    if (!canChange) return Alert.alert("", cannotChangeReason);
    const date = i18n.t(day === "today" ? "Today" : "Tomorrow");
    const shift = () =>
      void run({
        write: () => dispatch(toggleAutomationEnergyEcoCutePlan(ecocute)),
        refresh,
        onRefreshFailure: (failure) => showAPIAlert(failure, { onOKButtonPress: readOnceMore }),
      });
    Alert.alert("", i18n.t(fullShift ? TO_NIGHT : TO_NOON, { date }), [
      { text: i18n.t("Cancel"), style: "cancel" },
      { text: i18n.t("OK"), onPress: shift },
    ]);
  };
}
