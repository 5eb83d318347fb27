/*
 * Shows the battery's current state and lets the user edit its settings in a sheet. Reads on a
 * timer refresh the properties, while the edits stay in a separate copy until they are saved. A
 * save turns the differences into writes, and the overlay stays until a read shows them all, the
 * wait times out or the save fails.
 */
import { useState } from "react";

import { client } from "@/api/client";
import type { ControlProps } from "@/control/shared/controlStack";
import { i18n } from "@/i18n";
import { askToLeave, useEditedCopy } from "@/ui/hooks";
import { LoadingOverlay, ModalSheet } from "@/ui/sheets";
import { Caption1Text } from "@/ui/text";

import { ControlBattery } from "../battery/ControlBattery";
import { propertiesOf } from "../echonet/properties";
import { useEchonetCycle } from "../echonet/useEchonetCycle";
import { ControlEliiyPowerModalView } from "./ControlEliiyPowerModalView";
import {
  isUnchanged,
  operationModeSetting,
  summaryOf,
  toSettings,
  type Write,
  writesFor,
  WRITTEN_PROPERTIES,
} from "./settings";

/** The battery takes one property at a time; the first failure ends the save. */
async function writeInTurn(applianceId: string, writes: Write[]): Promise<void> {
  // Awaiting inside the loop keeps the order of `writesFor`, where the operation mode comes first.
  // Writes done before a failure are not taken back.
  for (const [property, value] of writes) await client.SetGetEchonetlite(applianceId, property, value);
}

export function ControlEliiyPowerScreen({
  appliance,
}: ControlProps<"EL_STORAGE_BATTERY", "ControlEliiyPower">) {
  const properties = propertiesOf(appliance);
  const { run, isWaiting } = useEchonetCycle([appliance], { interval: 10_000, tellsFailedReads: true });
  const [isSheetOpen, setSheetOpen] = useState(false);
  const { copy: editing, change, discard, onto } = useEditedCopy(toSettings(properties));

  const closeSheet = () => setSheetOpen(false);
  const openSheet = () => {
    // Edits left from a sheet that was closed without saving must not come back.
    discard();
    setSheetOpen(true);
  };

  const save = () => {
    const writes = writesFor(editing, properties);
    // `run` would otherwise wait for a change that no request brings about.
    if (writes.length === 0) return closeSheet();
    run({
      applianceId: appliance.id,
      send: () => writeInTurn(appliance.id, writes),
      // One changed property is not enough here, since a save can write several. The edits are
      // laid over the newly read settings, and the save is confirmed once that leaves nothing to
      // write.
      isConfirmed: (_, now) => isUnchanged(onto(toSettings(now)), now),
      refusable: WRITTEN_PROPERTIES,
      endsWithFailure: true,
      onConfirmed: closeSheet,
    });
  };

  // Closing asks first only if a save would send something, so an edit that the chosen mode
  // doesn't use is dropped without a question.
  return (
    <>
      <ControlBattery battery={appliance} modeLabel={operationModeSetting(appliance)} onPressMode={openSheet}>
        <Caption1Text style={{ marginTop: 24, textAlign: "center" }} tone="secondary">
          {summaryOf(properties)}
        </Caption1Text>
      </ControlBattery>
      <ModalSheet
        isModalVisible={isSheetOpen}
        label={appliance.nickname}
        modalContainer={
          <ControlEliiyPowerModalView battery={appliance} onChange={change} settings={editing} />
        }
        modalRightButtonTitle={i18n.t("Save")}
        onClosePressed={() => (isUnchanged(editing, properties) ? closeSheet() : askToLeave(closeSheet))}
        onRightButtonPressed={save}
      />
      <LoadingOverlay visible={isWaiting} />
    </>
  );
}
