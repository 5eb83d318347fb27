import type { Automation } from "@/model/automation";
import type { Device } from "@/model/device";
import { omitAbsent } from "@/model/json";

import { errorCodeWithPrefix } from "./errorCodes";
import type { AnalyticsEvent } from "./logEvent";

export type ReviewMoment = "setup_finished" | "alexa_linking_finished";

/** Where a set-up failed. */
interface Place {
  errorLocation: string;
  screenName: string;
  device: Device;
}

export const makeAmazonReviewModalParameter = (when: ReviewMoment, theme: "light" | "dark"): string =>
  `006_${when}_${theme}`;

export const toDeviceParams = (device: Device) => ({
  device_id: device.id,
  device_fw: device.firmware_version,
  device_model: device.model(),
});

export const createAutomationEvent = (id: string, automation: Automation): AnalyticsEvent => ({
  name: "create_automation",
  parameters: omitAbsent({
    automation_id: id,
    automation_home: automation.home,
    automation_type: automation.triggers[0]?.type,
    automation_filters: automation.filters,
    automation_filter_datetime: automation.filterDatetime?.toJson(),
    automation_interval_level: automation.intervalLevel,
    automation_notification: automation.notification,
  }),
});

const errorEncountered = (
  error: { error_type: string; error_detail: string; error_code?: number },
  { errorLocation, screenName, device }: Place,
): AnalyticsEvent => ({
  name: "error_encountered",
  parameters: omitAbsent({
    ...error,
    error_location: errorLocation,
    screen_name: screenName,
    ...toDeviceParams(device),
  }),
});

type Code = number | string | undefined;

const describeCode = (code: Code, kind: string) => ({
  error_detail: String(code ?? ""),
  error_code: typeof code === "number" ? errorCodeWithPrefix(code, kind) : undefined,
});

export const errorEncounteredEventBlufiConnecting = (
  code: Code,
  errorLocation: string,
  screenName: string,
  device: Device,
): AnalyticsEvent =>
  errorEncountered(
    { error_type: "blufi_connecting", ...describeCode(code, "blufi_state") },
    { errorLocation, screenName, device },
  );

export const errorEncounteredEventELScan = (
  code: Code,
  errorLocation: string,
  screenName: string,
  device: Device,
): AnalyticsEvent =>
  errorEncountered(
    { error_type: "echonetlite_scan", ...describeCode(code, "echonetlite_scan") },
    { errorLocation, screenName, device },
  );

export const errorEncounteredEventELScanApp = (
  code: number,
  errorLocation: string,
  screenName: string,
  device: Device,
): AnalyticsEvent =>
  errorEncountered(
    {
      error_type: "echonetlite_scan",
      error_detail: `app_${code}`,
      error_code: errorCodeWithPrefix(code, "echonetlite_scan_app"),
    },
    { errorLocation, screenName, device },
  );

export const errorEncounteredEventSmartMeterForm = (
  detail: Code,
  errorLocation: string,
  screenName: string,
  device: Device,
): AnalyticsEvent =>
  errorEncountered(
    { error_type: "smartmeter_form", error_detail: String(detail ?? "") },
    { errorLocation, screenName, device },
  );

export const popUpCloseEvent = (version: string): AnalyticsEvent => ({
  name: "close_news_popup",
  parameters: { version },
});

export const popUpDetailEvent = (link: string, version: string): AnalyticsEvent => ({
  name: "click_news_popup",
  parameters: { link, version },
});

export const selectContentEventBanner = (contentId: string): AnalyticsEvent => ({
  name: "select_content",
  parameters: { content_type: "banner", content_id: contentId },
});
