/*
 * Reads the status that a hub reports during set-up, and turns failure codes into messages for the
 * user. The constructor replaces missing or mistyped members by neutral values, so a partial reply
 * still gives a status. Statuses can then be compared member by member, and their reason is
 * described through the same function that takes bare codes.
 */
import { i18n } from "@/i18n";

import { type JsonObject, toNumber, toText } from "./json";

/** The states say how far a hub in set-up has come. Set-up compares the numbers, so their order counts. */
export const OvraProvisioningState = {
  Undetermined: 0,
  Idle: 1,
  Scanning: 2,
  WaitForTouch: 3,
  WaitForPost: 4,
  Processing: 5,
  Joining: 6,
  Connecting: 7,
  Finished: 8,
} as const;

/**
 * Codes up to 24 are those of IEEE 802.11; from 200 they are the station's, from 252 the hub's, from 300 our
 * own.
 */
export const OvraProvisioningFailureReason = {
  REASON_OK: 0,
  REASON_UNSPECIFIED: 1,
  REASON_AUTH_EXPIRE: 2,
  REASON_AUTH_LEAVE: 3,
  REASON_ASSOC_EXPIRE: 4,
  REASON_ASSOC_TOOMANY: 5,
  REASON_NOT_AUTHED: 6,
  REASON_NOT_ASSOCED: 7,
  REASON_ASSOC_LEAVE: 8,
  REASON_ASSOC_NOT_AUTHED: 9,
  REASON_DISASSOC_PWRCAP_BAD: 10,
  REASON_DISASSOC_SUPCHAN_BAD: 11,
  REASON_IE_INVALID: 13,
  REASON_MIC_FAILURE: 14,
  REASON_4WAY_HANDSHAKE_TIMEOUT: 15,
  REASON_GROUP_KEY_UPDATE_TIMEOUT: 16,
  REASON_IE_IN_4WAY_DIFFERS: 17,
  REASON_GROUP_CIPHER_INVALID: 18,
  REASON_PAIRWISE_CIPHER_INVALID: 19,
  REASON_AKMP_INVALID: 20,
  REASON_UNSUPP_RSN_IE_VERSION: 21,
  REASON_INVALID_RSN_IE_CAP: 22,
  REASON_802_1X_AUTH_FAILED: 23,
  REASON_CIPHER_SUITE_REJECTED: 24,
  REASON_BEACON_TIMEOUT: 200,
  REASON_NO_AP_FOUND: 201,
  REASON_AUTH_FAIL: 202,
  REASON_ASSOC_FAIL: 203,
  REASON_HANDSHAKE_TIMEOUT: 204,
  PROVISIONING_REASON_CREATE_DEVICES_FAILED: 252,
  PROVISIONING_REASON_WAITING_FOR_POST_KEYS_TIMEOUT: 253,
  PROVISIONING_REASON_WAITING_FOR_TOUCH_TIMEOUT: 254,
  APP_REASON_DISCONNECTED_WIFI: 300,
  APP_REASON_TIMEOUT: 301,
} as const;

const Reason = OvraProvisioningFailureReason;

/**
 * These are the two states, 3 and 4, in which the hub waits for something from outside.
 */
export const isWaitOvraProvisioningState = (state: number): boolean =>
  state === OvraProvisioningState.WaitForTouch || state === OvraProvisioningState.WaitForPost;

/** Set-up recognises two of these messages by their text. */
export function provisioningFailureDescription(reason: number): string {
  // Codes without a case share the general Wi-Fi message but are logged, so 201 and 301 read the
  // same to the user and differ in the log.
  switch (reason) {
    case Reason.REASON_4WAY_HANDSHAKE_TIMEOUT:
    case Reason.REASON_AUTH_FAIL:
      return i18n.t("Password incorrect");
    case Reason.PROVISIONING_REASON_CREATE_DEVICES_FAILED:
      return i18n.t("Please try again");
    case Reason.APP_REASON_DISCONNECTED_WIFI:
      return i18n.t("Disconnected from Ovra's Wi-Fi network");
    case Reason.APP_REASON_TIMEOUT:
      return i18n.t("Failed to connect to Wi-Fi");
    default:
      console.log("Provisioning failed with unhandled reason:", reason);
      return i18n.t("Failed to connect to Wi-Fi");
  }
}

/** The hub's own web server reports this status while the hub is put on the home's Wi-Fi. */
export class OvraStatus {
  readonly state: number;
  readonly reason: number;
  readonly deviceCode: boolean;
  readonly deviceToken: boolean;
  readonly mac: string;
  readonly rev: string;

  constructor(json: JsonObject) {
    // An unreadable state becomes 0, which comes before all the others when set-up compares the
    // numbers.
    this.state = toNumber(json.state) ?? OvraProvisioningState.Undetermined;
    // A missing reason counts as no failure, so errorDescription then gives an empty text.
    this.reason = toNumber(json.reason) ?? Reason.REASON_OK;
    // The hub's flags are numbers, and nothing but exactly 1 counts as held: 2, "1" and true give
    // false.
    this.deviceCode = json.device_code === 1;
    this.deviceToken = json.device_token === 1;
    this.mac = toText(json.mac) ?? "";
    this.rev = toText(json.rev) ?? "";
  }

  /**
   * Gives false for null or undefined, so a first status differs from having none. A new field
   * must be added here too, or its changes go unnoticed.
   */
  equals(other?: OvraStatus | null): boolean {
    return (
      !!other &&
      this.state === other.state &&
      this.reason === other.reason &&
      this.deviceCode === other.deviceCode &&
      this.deviceToken === other.deviceToken &&
      this.mac === other.mac &&
      this.rev === other.rev
    );
  }

  errorDescription(): string {
    // REASON_OK is handled here because the switch has no case for it: 0 would be logged and
    // described as a failed connection.
    return this.reason === Reason.REASON_OK ? "" : provisioningFailureDescription(this.reason);
  }

  deviceDisplayName(): string {
    // The slash ends the product name, so "Ovra-mini/2.0.1" matches. Any other text, even an empty
    // one, gives the plain name.
    return this.rev.startsWith("Ovra-mini/") ? "Tavelo Ovra mini" : "Tavelo Ovra";
  }
}
