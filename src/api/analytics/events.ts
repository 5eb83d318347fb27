/*
 * Builds analytics events as plain data; nothing here sends them. The creators for failed set-ups
 * come from one factory, which joins a fixed type and a way to describe the code with the place,
 * the screen and the device. The other creators fill in their parameters directly.
 */
import type { Automation } from "@/model/automation";
import type { Device } from "@/model/device";
import { omitAbsent } from "@/model/json";

import { type ErrorCodeKind, errorCodeWithPrefix } from "./errorCodes";
import type { AnalyticsEvent } from "./logEvent";

export type ReviewMoment = "setup_finished" | "alexa_linking_finished";

/**
 * For example, "setup_finished" with "dark" gives "006_setup_finished_dark".
 */
export const makeAmazonReviewModalParameter = (when: ReviewMoment, theme: "light" | "dark"): string =>
  `006_${when}_${theme}`;

const toDeviceParams = (device: Device) => ({
  device_id: device.id,
  device_fw: device.firmware_version,
  device_model: device.model(),
});

/**
 * The type is that of the first trigger only, so further triggers do not show in the event.
 * Without any trigger it is undefined.
 */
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

/**
 * Makes the event creator for one kind of failed set-up. `describe` turns the error code, or the form's
 * complaint, into words.
 */
const errorEncountered =
  <Code>(error_type: string, describe: (code: Code) => { error_detail: string; error_code?: number }) =>
  (code: Code, error_location: string, screen_name: string, device: Device): AnalyticsEvent => ({
    name: "error_encountered",
    parameters: omitAbsent({
      error_type,
      ...describe(code),
      error_location,
      screen_name,
      ...toDeviceParams(device),
    }),
  });

type Code = number | string | undefined;

/**
 * With "blufi_state", 4 gives the detail "4" and the number 40004, while "not_found" gives only a
 * detail. Because of `??`, code 0 keeps the detail "0" and still gets a number.
 */
const describeCode = (kind: ErrorCodeKind) => (code: Code) => ({
  error_detail: String(code ?? ""),
  error_code: typeof code === "number" ? errorCodeWithPrefix(code, kind) : undefined,
});

export const errorEncounteredEventBlufiConnecting = errorEncountered(
  "blufi_connecting",
  describeCode("blufi_state"),
);

export const errorEncounteredEventELScan = errorEncountered(
  "echonetlite_scan",
  describeCode("echonetlite_scan"),
);

/**
 * The type is the same as for the scan above. The detail and the offset tell the two apart: code 1
 * gives "app_1" and 10101 here, but "1" and 10001 there.
 */
export const errorEncounteredEventELScanApp = errorEncountered("echonetlite_scan", (code: number) => ({
  error_detail: `app_${code}`,
  error_code: errorCodeWithPrefix(code, "echonetlite_scan_app"),
}));

/**
 * A form's complaint never gets an error number, even when it is numeric.
 */
export const errorEncounteredEventSmartMeterForm = errorEncountered("smartmeter_form", (detail: Code) => ({
  error_detail: String(detail ?? ""),
}));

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
