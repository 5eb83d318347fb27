/*
 * Turns the numeric results of pairing, registering and updating a hub into translated texts for
 * the user. For a connection failure, the serial number and version give a model, the model gives
 * a display name, and the reason picks the advice into which that name goes. Registration and
 * update texts get the device name from the caller instead.
 */
import { errorCodeWithPrefix } from "@/api/analytics/errorCodes";
import { i18n } from "@/i18n";
import { DeviceModel, DeviceModelDetail, DeviceModelName } from "@/model/device";
import { type BlufiDeviceStatus, FotaStep } from "@/store/slices/blufi";

import { DeviceCodeResponse, BlufiStateOnErrorReason as Reason } from "../state/codes";

/**
 * The Record type demands an entry for each model, so a new model fails to compile until its name
 * is decided here. An undefined name makes the connection message say "the device".
 */
const DISPLAY_NAMES: Record<DeviceModel, string | undefined> = {
  [DeviceModel.OvraE]: "Tavelo Ovra E",
  [DeviceModel.OvraE2]: "Tavelo Ovra E",
  [DeviceModel.OvraELite]: "Tavelo Ovra E lite",
  [DeviceModel.Ovra3rdGen]: "Tavelo Ovra",
  [DeviceModel.OvraMini2ndGen]: "Tavelo Ovra",
  [DeviceModel.OvraNano1stGen]: "Tavelo Ovra",
  [DeviceModel.OvraTivan1stGen]: DeviceModelName.OvraTivan1stGen,
  [DeviceModel.Unknown]: DeviceModelName.Unknown,
  [DeviceModel.Ovra1stGen]: undefined,
  [DeviceModel.Ovra2ndGen]: undefined,
  [DeviceModel.OvraMini1stGen]: undefined,
};

/** The models without Bluetooth have no name here. */
export const deviceDisplayNameFromStatus = ({ sn, version }: BlufiDeviceStatus): string | undefined =>
  DISPLAY_NAMES[DeviceModelDetail.getDeviceModel(sn, version)];

function adviceFor(reason: Reason | undefined, device: string): string {
  // A numeric enum also has its numbers as keys, so this rejects gaps such as 5. Reason 0 is
  // valid, hence the comparison with undefined.
  if (reason === undefined || !(reason in Reason)) return "";
  if (reason === Reason.BluetoothNotEnable || reason === Reason.BluetoothTurnOff)
    return i18n.t("Please activate Bluetooth on your phone.");
  if (reason === Reason.BluetoothNotAllowed)
    return i18n.t("Please allow Bluetooth for this app in your phone's settings.");
  // Both texts ask for a restart of the device; only the last resort differs, the smartphone for
  // reason 8 and the app for the rest.
  return i18n.t(
    reason === Reason.BLECommunicationStucked
      ? "Please restart {{device}} and try again in a state close to your smartphone. If this happens again, please try restarting your smartphone."
      : "Please restart {{device}} and try again in a state close to your smartphone. If this happens again, please try restarting the Tavelo Home app.",
    { device },
  );
}

export function blufiConnectingErrorMsg(status: BlufiDeviceStatus | undefined, reason: number | undefined) {
  const msg = adviceFor(reason, (status && deviceDisplayNameFromStatus(status)) ?? i18n.t("the device"));
  // The code is returned even when the reason is unknown and the message is empty.
  const errorCode = reason === undefined ? undefined : errorCodeWithPrefix(reason, "blufi_state");
  // An empty message stays empty here, without a lone error code line. Reason 124 gives the
  // advice, a line break and "Error code: 40124".
  const msgWithErrorCode =
    msg && `${msg}\n${i18n.t("Error code: {{reason}}", { reason: String(errorCode) })}`;
  return { title: i18n.t("Connecting Error"), msg, msgWithErrorCode, errorCode };
}

export function blufiRegisteringErrorMsg(device: string, code: number): string {
  const head = i18n.t("Failed to register {{device}}.", { device });
  // This has to come before the range check: 7 is above the upper bound of 6 and would otherwise
  // lose its advice.
  if (code === DeviceCodeResponse.CMD_DEVICE_CODE_DEVICE_TOKEN_WAS_ALREADY_GOT)
    return `${head} ${i18n.t(" Please try again after resetting {{device}}.", { device })}`;
  // Codes 1 to 6 get a number, so 6 ends in 20006, while 0 and 8 leave only the first sentence.
  if (code < DeviceCodeResponse.CMD_DEVICE_CODE_NO_WIFI || code > DeviceCodeResponse.CMD_DEVICE_CODE_NOMEM)
    return head;
  return `${head} ${i18n.t("Error code: {{reason}}", { reason: errorCodeWithPrefix(code, "device_code_response") })}`;
}

export function fotaStepMsg(device: string, step: FotaStep, status: BlufiDeviceStatus | undefined): string {
  if (step === FotaStep.Wait) return i18n.t("Connected to {{device}}", { device });
  if (step === FotaStep.CheckingVersion) return i18n.t("Checking version");
  if (step !== FotaStep.DoingFota) return "";
  // Progress comes with the hub's status, so until one has arrived a general text stands in for
  // the percentage.
  return status
    ? i18n.t("Downloading {{progress}}%", { progress: status.fota.progress })
    : i18n.t("Updating to the latest version");
}
