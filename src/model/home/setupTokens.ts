import { toObject, toText } from "../json";

function toToken(value: unknown, name: string): string {
  const token = toText(value);
  if (!token) throw new TypeError(`${name} is missing`);
  return token;
}

/** A hub is given this code during its set-up, so that it joins the user's home. */
export class DeviceCode {
  readonly code: string;

  constructor(code: unknown) {
    this.code = toToken(code, "device code");
  }
}

/** This token opens a hub's set-up channel over Bluetooth LE. */
export class BLEAuthToken {
  readonly token: string;

  constructor(value: unknown) {
    this.token = toToken(toObject(value).token, "token");
  }
}
