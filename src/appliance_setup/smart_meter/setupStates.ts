import { URLs } from "@/api/links";
import { type ScanProgressEvent, StreamEventEchonetLiteScanErrorType as ScanErrorType } from "@/api/stream";
import { i18n, type TextKey } from "@/i18n";

export enum SetupSmartMeterState {
  WaitIdAndPassword,
  ScanningOvraE,
  ConnectingTargetOvraE,
  ScanningSmartmeter,
  DetectingSmartMeter,
  DetectedSmartMeter,
  Error,
}

const Stage = SetupSmartMeterState;

export const spinnerVisible = (stage: SetupSmartMeterState): boolean =>
  stage >= Stage.ScanningOvraE && stage <= Stage.DetectingSmartMeter;

const LOOKING = "Looking for a smart meter";
const CONNECTING = "Connecting to the smart meter";
const COMMUNICATING = "Communicating with the smart meter";

const STEPS: Partial<Record<string, TextKey>> = {
  "": LOOKING,
  scan_start: LOOKING,
  scan_timeout: LOOKING,
  scan_found: LOOKING,
  connect_start: CONNECTING,
  connect_failed: CONNECTING,
  connect_success: CONNECTING,
  node_scan_start: COMMUNICATING,
  node_scan_found: COMMUNICATING,
  state_scan_start: COMMUNICATING,
  state_scan_fetched: COMMUNICATING,
  state_scan_end: COMMUNICATING,
} satisfies Record<ScanProgressEvent | "", TextKey>;

export function loadingFooterMessage(
  stage: SetupSmartMeterState,
  report?: { event: string; progress: number },
): string {
  if (!spinnerVisible(stage)) return "";
  if (stage === Stage.ScanningOvraE) return i18n.t("Looking for a device");
  if (stage === Stage.ConnectingTargetOvraE) return i18n.t("Connecting to the device");
  if (!report) return i18n.t(LOOKING);
  const step = STEPS[report.event];
  return `${step ? i18n.t(step) : ""}... ${report.progress}%`;
}

export interface SetupError {
  title: string;
  body: string;
  errorCode?: number;
  link: string;
}

export const meterError = (body: string, errorCode?: number): SetupError => ({
  title: i18n.t("An error occurred while connecting to the smart meter."),
  body,
  errorCode,
  link: URLs.ErrorCode,
});

const SCAN_ERRORS: Partial<Record<ScanErrorType, TextKey>> = {
  [ScanErrorType.Timeout]:
    "Communication with the smart meter failed. Install the device closer to the smart meter. If there is no improvement, please check with the power transmission and distribution company.",
  [ScanErrorType.WisunUnauthorized]:
    "Smart meter authentication failed. Please check your ID and password, and if there is no improvement, please check with your power transmission and distribution provider.",
};

export const errorBodyForScanError = (type: ScanErrorType): string =>
  i18n.t(SCAN_ERRORS[type] ?? "An unexpected error has occurred.");
