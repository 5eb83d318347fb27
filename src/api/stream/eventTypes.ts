export const SensorMetric = {
  Temperature: "te",
  Humidity: "hu",
  Illumination: "il",
  Movement: "mo",
  Sound: "so",
  Electricity: "el",
  Ir: "ir",
  CapacitiveTouch: "ch",
} as const;
export type SensorMetric = (typeof SensorMetric)[keyof typeof SensorMetric];

export enum StreamEventEchonetLiteScanErrorType {
  Timeout = 1,
  ApplianceNotFound = 2,
  WisunUnauthorized = 3,
  Cancel = 4,
}

/** The curtain opener's results carry these as "error_code". */
export enum MorninErrorCodes {
  QUEUE_IS_FULL = 10,
  REQ_IS_INVALID = 11,
  REQ_COMMAND_IS_INVALID = 20,
  BLE_NOT_MATCHED = 30,
  BLE_AUTHENTICATION_FAILED = 31,
  BLE_COMMAND_FAILED = 32,
  BLE_STEP_CONNECT = 33,
  BLE_STEP_SET_CFG_MTU = 34,
  BLE_STEP_AUTHENTICATION = 35,
  BLE_STEP_CONTROL = 36,
}
