/*
 * Shows the macro buttons of an appliance in a grid, where a single press produces the finished
 * action. `macroButtons` picks them from the layout's templates.
 */
import { DraggableGridLayout } from "@/appliance_control/shared/DraggableGridLayout";
import { draftOf } from "@/automation/shared/actions";
import { SignalsPage } from "@/control/shared/remotes";
import type { ApplianceBlePrivate, LayoutButton } from "@/model/appliance";

import type { ActionEditorProps } from "../editorContract";

/** Only buttons that fill a single cell and have a macro to run are offered. */
const macroButtons = ({ ble }: ApplianceBlePrivate): LayoutButton[] =>
  ble.layout.templates.filter(
    (node) => node.type === "button" && node.x_size === 1 && node.y_size === 1 && ble.macros[node.uuid ?? ""],
  ) as LayoutButton[];

/**
 * The press looks up `ble.macros` by the button's uuid, the same key that the filter tested, and
 * only the macro's id goes into the draft.
 */
export const BlePrivateActionEditor = ({ appliance, onSave }: ActionEditorProps<ApplianceBlePrivate>) => (
  <SignalsPage>
    <DraggableGridLayout
      buttons={macroButtons(appliance)}
      onPressButton={({ uuid = "" }) =>
        onSave(
          draftOf("ble_private_macro", appliance, {
            ble_private_macro: { id: appliance.ble.macros[uuid]?.id },
          }),
        )
      }
    />
  </SignalsPage>
);
