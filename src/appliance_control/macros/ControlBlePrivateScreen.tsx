/*
 * Shows the macro buttons of a BLE appliance, runs a macro on a press, and lets the user add,
 * edit, delete and reorder buttons. Macros and layout come from the `appliance` prop and are not
 * copied into local state, so a stored change appears once the dashboard has been fetched again. A
 * button leads to its macro through its uuid. Running a macro goes through `useMacroRun`, apart
 * from the requests that store changes.
 */
import { useState } from "react";

import { client } from "@/api/client";
import type { ControlProps } from "@/control/shared/controlStack";
import { i18n } from "@/i18n";
import { type LayoutButton, rootTemplateToRootTemplateJson } from "@/model/appliance";
import { unlessGone } from "@/store/actions/failures";
import { fetchDashboard } from "@/store/actions/fetching";
import { onNewest } from "@/store/actions/onNewest";
import { updateItemViewed } from "@/store/actions/preferences";
import { useAppDispatch } from "@/store/hooks";
import { selectBlePrivateAppliance } from "@/store/selectors";
import { useRequest } from "@/ui/bound";
import { AddEditButtonsView } from "@/ui/header";
import { useOnChange } from "@/ui/hooks";
import { Screen } from "@/ui/screen";
import { LoadingOverlay } from "@/ui/sheets";
import { useHeader } from "@/ui/stack";

import { DownButton } from "../parts/DownButton";
import { useScreenAlerts } from "../parts/useScreenAlerts";
import { DraggableGridLayout } from "../shared/DraggableGridLayout";
import { execBleMacroPrivateMacrosExec } from "../state/bleMacroCommands";
import { shownButtons, withOrder } from "./layout";
import { ADD_HINT, NoButtons } from "./NoButtons";
import { useMacroRun } from "./useMacroRun";

export function ControlBlePrivateScreen({
  appliance,
  navigation,
}: ControlProps<"BLE_PRIVATE", "ControlBlePrivate">) {
  const dispatch = useAppDispatch();
  const { alert, apiAlert } = useScreenAlerts();
  const { runMacro, isRunning } = useMacroRun();
  const { run } = useRequest({ onFailure: apiAlert, onRefreshFailure: "nothing" });
  const [isEditing, setEditing] = useState(false);

  const { macros, layout } = appliance.ble;
  // The macros are counted and not the layout's buttons, so a layout without macros shows the
  // empty page.
  const hasButtons = Object.keys(macros).length > 0;
  // Deleting the last button ends edit mode, because the empty page points at the "+" that edit mode hides.
  useOnChange(hasButtons, () => setEditing(false));

  const add = () => {
    // The hint counts as seen once the user has pressed "+", and navigation does not wait for that
    // to be stored.
    void dispatch(updateItemViewed(ADD_HINT));
    navigation.navigate("EditBlePrivateButton", { type: "create", appliance });
  };
  useHeader({
    left: isEditing ? "none" : <DownButton />,
    right: (
      <AddEditButtonsView edit={isEditing} onPressAdd={add} onPressEdit={() => setEditing(!isEditing)} />
    ),
  });

  // Deleting and reordering share this path: first the write, then a fetch of the dashboard that
  // brings the new layout to this screen.
  const store = (write: () => Promise<unknown>) =>
    void run({ write, refresh: () => dispatch(fetchDashboard()) });
  // Turns an action on a macro's id into a handler for a button. A button without a uuid looks up
  // the key "", and one without a macro gets an alert instead of a request.
  const withMacro = (act: (macroId: string) => void) => (button: LayoutButton) => {
    const macro = macros[button.uuid ?? ""];
    if (macro) act(macro.id);
    else alert("", i18n.t("An unexpected error has occurred."));
  };

  // This return must stay below the hooks, since React needs the same hooks in the same order on
  // each render, with or without buttons.
  if (!hasButtons) return <NoButtons />;
  return (
    <Screen contentStyle={{ justifyContent: "center", paddingTop: 24 }} margin={0}>
      <LoadingOverlay visible={isRunning} />
      <DraggableGridLayout
        buttons={shownButtons(layout)}
        edit={isEditing}
        onDeleteButton={withMacro((id) => store(() => unlessGone(client.DeleteBlePrivateMacros(id))))}
        onEditButton={(button) =>
          navigation.navigate("EditBlePrivateButton", { type: "edit", appliance, button })
        }
        onPressButton={withMacro((id) =>
          runMacro((trackingId) => execBleMacroPrivateMacrosExec(trackingId, id)),
        )}
        onUpdateOrder={(buttons) =>
          store(() =>
            dispatch(
              onNewest(fetchDashboard, (state) => () => {
                // The dragged order is applied to the layout in the state that `onNewest` hands
                // over, because the one drawn here may be out of date. If the appliance is not
                // found there, the one on the screen is used.
                const { appliance: newest = appliance } = selectBlePrivateAppliance(state, appliance.id);
                const ordered = withOrder(newest.ble.layout, buttons);
                return client.PostBleApplianceLayout(appliance.id, rootTemplateToRootTemplateJson(ordered));
              }),
            ),
          )
        }
      />
    </Screen>
  );
}
