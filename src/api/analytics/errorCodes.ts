const OFFSETS = {
  echonetlite_scan: 10000,
  echonetlite_scan_app: 10100,
  device_code_response: 20000,
  fota: 30000,
  blufi_state: 40000,
  mornin_plus: 41000,
  qrio_lock: 42000,
  ios14_inapp_settings: 50000,
} as const;

const OTHER_OFFSET = 99000;

export type ErrorCodeKind = keyof typeof OFFSETS;

/** The user sees this number in an alert, and support staff find the same number in the analytics. */
export function errorCodeWithPrefix(code: number, kind: ErrorCodeKind | (string & {})): number {
  return code + (Object.hasOwn(OFFSETS, kind) ? OFFSETS[kind as ErrorCodeKind] : OTHER_OFFSET);
}
