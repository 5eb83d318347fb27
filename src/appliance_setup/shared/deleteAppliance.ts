/*
 * Deletes an appliance in two separate steps: one function only asks the user, and the thunk does
 * the deletion. The caller joins them by what it passes as `onConfirmed`.
 */
import { logFailure } from "@/api/errors";
import { i18n } from "@/i18n";
import type { ApplianceBase, ApplianceGroupBase } from "@/model/appliance";
import { EchonetLiteApplianceTypeHelper } from "@/model/echonetLite";
import { voiceShortcuts } from "@/platform/voiceShortcuts";
import { deleteAppliance } from "@/store/actions/editing";
import type { AppThunk } from "@/store/hooks";
import { askToConfirm } from "@/ui/dialogs";

type Appliance = ApplianceBase | ApplianceGroupBase;

export function confirmDeletion({ type, nickname }: Appliance, onConfirmed: () => void): void {
  // Other types get no message, so their dialog shows just the title and the buttons.
  const warning = EchonetLiteApplianceTypeHelper.isEchonetLiteAppliance(type)
    ? i18n.t(
        "If you delete the device, you will no longer be able to view past energy data, and if you have applied for a subsidy, you will no longer be able to submit information.",
      )
    : undefined;
  askToConfirm(
    { title: i18n.t("Delete {{name}}?", { name: nickname }), message: warning, label: i18n.t("Yes, delete") },
    onConfirmed,
  );
}

/** Deletes the appliance in the cloud, and then the voice shortcuts that operate it. */
export const removeAppliance =
  (appliance: Appliance): AppThunk =>
  async (dispatch) => {
    // A rejection here reaches the caller and skips the next step, so the shortcuts of an
    // appliance that still exists are kept.
    await dispatch(deleteAppliance(appliance));
    // This is not awaited: the thunk may resolve earlier, and a failure is only logged.
    voiceShortcuts.deleteAppliance(appliance).catch(logFailure("the shortcuts were not deleted:"));
  };
