export const StreamEventType = {
  SystemNewDevice: "sys.newdevice",
  Ir: "ir",
  Sensor: "sensor",
  Ping: "ping",
  Error: "error",
  Ack: "ack",
  SystemFotaProgress: "sys.fotaprogress",
  SystemFirmwareUpdated: "sys.firmwareupdated",
  EchonetLiteScanResponse: "el.scan.res",
  EchonetLiteScanError: "el.scan.error",
  EchonetLiteScanProgress: "el.scan.progress",
  EchonetLiteDetectNode: "el.detect.node",
  EchonetLiteSetGetResponse: "el.setget.res",
  EchonetLiteSetGetError: "el.setget.error",
  EchonetLiteSetResponse: "el.set.res",
  EchonetLiteGetResponse: "el.get.res",
  EchonetLiteGetError: "el.get.error",
  ZarovuRoruScanRes: "mornin_plus.scan.res",
  ZarovuRoruCompleteRes: "mornin_plus.complete.res",
  ZarovuRoruControlRes: "mornin_plus.control.res",
  QrioControlRes: "qrio.control.res",
  QrioReadLogRes: "qrio.read_log.res",
  BleMacroScanRes: "ble_macro.scan.res",
  BleMacroExecRes: "ble_macro.exec.res",
  BleMacroSesame5ExecRes: "ble_macro.sesame5.exec.res",
  MatterCommissioneeFabricUpdated: "matter.commissionee.fabric.updated",
} as const;
export type StreamEventType = (typeof StreamEventType)[keyof typeof StreamEventType];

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

/** What the curtain opener's results carry as "error_code". */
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
