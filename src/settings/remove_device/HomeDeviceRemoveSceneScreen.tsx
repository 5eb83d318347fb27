/*
 * Shows a scene that uses a hub about to be removed, and deletes it after a confirmation. Its
 * actions are drawn read-only with the appliances from the params. The deletion also clears the
 * scene's voice shortcuts, and then the callback renews the list of what still uses the hub.
 */
import { GAScreenItemID } from "@/api/analytics";
import { logFailure } from "@/api/errors";
import { SceneActionCell } from "@/automation/shared/actions";
import { IntervalLevelCell } from "@/automation/shared/intervalViews";
import { deleteScene } from "@/control/state";
import { i18n } from "@/i18n";
import type { ScreenProps } from "@/navigation/params";
import { voiceShortcuts } from "@/platform/voiceShortcuts";
import { useAppDispatch } from "@/store/hooks";
import { useRequest } from "@/ui/bound";
import { CellGroup } from "@/ui/cells";
import { askToConfirm } from "@/ui/dialogs";
import { Screen } from "@/ui/screen";

import { actionable, NameSection, RemoveButton } from "./parts";

export function HomeDeviceRemoveSceneScreen({ params }: ScreenProps<"HomeDeviceRemoveScene">) {
  const { scene, onSuccessDeleteItems } = params;
  const dispatch = useAppDispatch();
  const { run } = useRequest({ onRefreshFailure: "nothing" });
  const appliances = actionable(params.appliances);
  // An empty name counts as missing, too, so both the screen and the question have something to
  // call the scene.
  const name = scene.name || i18n.t("Untitled Scene");

  const remove = () =>
    run({
      async write() {
        // Awaited first: if the scene can't be deleted, the error leaves `write` here and the
        // shortcuts stay.
        await dispatch(deleteScene(scene));
        // Not awaited, so a failure here is logged and doesn't make the finished deletion look
        // failed.
        voiceShortcuts.deleteScene(scene).catch(logFailure("the shortcuts were not deleted:"));
      },
      refresh: () => onSuccessDeleteItems(scene.id),
      leave: true,
    });
  const question = { title: "", message: i18n.t("Delete {{name}}?", { name }), label: i18n.t("Yes, delete") };

  // An action whose appliance isn't in the list gets `undefined` and its cell has to cope with
  // that. The interval is shown from two actions on.
  return (
    <Screen>
      <NameSection name={name} />
      <CellGroup title={i18n.t("CONTROL SETTINGS")}>
        {scene.actions.map((action, index) => (
          <SceneActionCell
            action={action}
            appliance={appliances.find(({ id }) => id === action.action.appliance.id)}
            isReadonly
            key={index}
          />
        ))}
      </CellGroup>
      <CellGroup style={{ marginTop: 16 }}>
        {scene.actions.length > 1 && <IntervalLevelCell intervalLevel={scene.intervalLevel} readonly />}
      </CellGroup>
      <RemoveButton
        itemId={GAScreenItemID.HomeDeviceRemoveScene_Remove_Button}
        onPress={() => askToConfirm(question, remove)}
      />
    </Screen>
  );
}
