/** Users see these numbers, with 40000 added, as error codes. */
export enum BlufiStateOnErrorReason {
  /**
   * Zero is a real reason, so test for a missing one with undefined and not by truthiness.
   */
  BluetoothNotEnable = 0,
  BluetoothTurnOff = 1,
  ConnectFail = 2,
  NotFindCharacteristic = 3,
  WriteFail = 4,
  /**
   * The number 5 is left out, and the wording relies on such gaps: a number without a member gets
   * no advice.
   */
  PostDeviceCodeExceededRetryCount = 6,
  BLEAuthTokenGetFail = 7,
  BLECommunicationStucked = 8,
  AlreadyConnected = 100,
  GetWifiListFail = 101,
  SessionNotExist = 102,
  SetupWifiSsidIsNotSet = 103,
  SetupWifiFail = 104,
  PostDeviceCodeDeviceCodeIsNotSet = 105,
  PostDeviceCodeFail = 106,
  PostScanSmartmeterFail = 107,
  PostStatusFail = 108,
  PostFotaFail = 109,
  BlufiFrameDataDecoderUpdateResultEmpty = 110,
  BlufiFrameDataDecoderUpdateResultTypeMismatch = 111,
  BlufiFrameDataDecoderUpdateResultSubtypeMismatch = 112,
  BlufiFrameDataDecoderUpdateResultDataDirectionMismatch = 113,
  BlufiFrameDataDecoderUpdateResultSequenceNumberSkipped = 114,
  BlufiFrameDataDecoderUpdateResultInvalidContentLength = 115,
  SessionDecodeResultIsNotExist = 116,
  SessionCheckAckResultIsUndefined = 117,
  SessionCheckAckResultIsInvalid = 118,
  PostBLEAuthTokenFail = 119,
  SendTheNegotiationDataFail = 120,
  DeviceCodeFail = 121,
  HandleConnectPeripheralFail = 122,
  BlufiSessionUpdateResultUndefined = 123,
  /**
   * A new member needs a number of its own. Without a special case in adviceFor, it gets the
   * advice to restart the device and then the app.
   */
  BluetoothNotAllowed = 124,
}

/** The hub answers a device code with one of these. */
export const DeviceCodeResponse = {
  CMD_DEVICE_CODE_OK: 0,
  CMD_DEVICE_CODE_NO_WIFI: 1,
  CMD_DEVICE_CODE_INVALID_DATA: 2,
  CMD_DEVICE_CODE_QUEUE_IS_FULL: 3,
  CMD_DEVICE_CODE_FAILED_GEN_TOKEN: 4,
  CMD_DEVICE_CODE_TIMEOUT: 5,
  CMD_DEVICE_CODE_NOMEM: 6,
  CMD_DEVICE_CODE_DEVICE_TOKEN_WAS_ALREADY_GOT: 7,
} as const;

/**
 * The error value 1 lies below the running stages 2 to 5, so a comparison by size doesn't separate
 * failure from progress.
 */
export const FotaStatus = {
  FOTA_INACTIVE: 0,
  FOTA_ERR: 1,
  FOTA_START: 2,
  FOTA_VALIDATE_FIRMWARE: 3,
  FOTA_DOWNLOAD_FIRMWARE: 4,
  FOTA_FINALIZE: 5,
  FOTA_DONE: 6,
} as const;

/**
 * Disconnected is 0, so a truthiness check would confuse it with a status that hasn't arrived.
 */
export const NetworkStatus = {
  WIFI_DISCONNECTED: 0,
  WIFI_CONNECT_TO_AP: 1,
  WIFI_GOT_IP: 2,
  WIFI_CONNECTED: 3,
} as const;
