import { isObject, type JsonObject } from "@/model/json";
import { OvraStatus } from "@/model/ovraStatus";
import { hubHttps, type MyNativeHttpsClientModule } from "@/platform/hubHttps";
import { phone } from "@/platform/phone";

import { describeError } from "./errors";
import { encodeForm } from "./http/encoding";
import { fetchTransport, type Transport } from "./http/transport";
import { settings } from "./settings";

const STATUS_TIMEOUT = 5_000;
const SCAN_TIMEOUT = 900_000;
const KEYS_TIMEOUT = 30_000;

interface AccessPoint {
  ssid: string;
  /** The strength is in dBm; higher is stronger. */
  rssi: number;
}

const headers = { "X-Requested-With": phone.os };
const formHeaders = { ...headers, "Content-Type": "application/x-www-form-urlencoded" };

/** Early firmware sends malformed JSON, but the numbers can still be picked out of it. */
function readStatusText(text: string): JsonObject {
  const find = (key: string) => Number(new RegExp(`"${key}":(\\d+)`).exec(text)?.[1] ?? 0);
  return {
    state: find("state"),
    reason: find("reason"),
    device_code: find("device_code"),
    device_token: find("device_token"),
    mac: "",
  };
}

function parseStatus(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch (error) {
    console.log("status parse failed, fallback to text", describeError(error));
    return readStatusText(text);
  }
}

/** Talks to the web server of a hub in set-up, over the hub's own access point. Failures are not wrapped. */
export function createHub(transport: Transport, nativeHttps?: MyNativeHttpsClientModule) {
  const { endpoint, secureEndpoint, certificate } = settings.hub;
  let usesNativeHttps: Promise<boolean | undefined> | undefined;

  return {
    async Status(): Promise<OvraStatus> {
      const url = `${endpoint}/status`;
      const reply = await transport({ method: "GET", url, headers, timeout: STATUS_TIMEOUT, as: "text" });
      const status = parseStatus(String(reply.data));
      if (!isObject(status)) throw new Error("failed to create status object");
      return new OvraStatus({ ...status, rev: reply.headers.get("server") ?? undefined });
    },

    async Scan(): Promise<{ aps: AccessPoint[] }> {
      const { data } = await transport({
        method: "POST",
        url: `${endpoint}/scan`,
        headers: formHeaders,
        body: encodeForm({ regdomain: "t" }),
        timeout: SCAN_TIMEOUT,
      });
      return data as { aps: AccessPoint[] };
    },

    async PostKeys(ssid: string, password: string, device_code: string): Promise<unknown> {
      const body = encodeForm({ ssid, password, device_code });
      usesNativeHttps ??= Promise.resolve(nativeHttps?.useOpenssl());
      if (nativeHttps && (await usesNativeHttps)) {
        const headerText = `X-Requested-With: ${phone.os}`;
        const options = { timeout: KEYS_TIMEOUT, certificate };
        return (await nativeHttps.post("/keys", headerText, body, options)).data;
      }
      const url = `${secureEndpoint}/keys`;
      return (await transport({ method: "POST", url, headers: formHeaders, body, timeout: KEYS_TIMEOUT }))
        .data;
    },
  };
}

// The system decides which certificates to trust, unless the build supplies the hubs' own certificate.
export const hub = createHub(fetchTransport, settings.hub.certificate ? hubHttps : undefined);
