import type { JsonValue } from "@/model/json";

/** A signal of a remote control, as a hub captured it. */
export interface InfraredSignal {
  data: JsonValue;
  freq: JsonValue;
  format: JsonValue;
}

/** The cloud takes a signal as JSON text inside a form, with exactly these members. */
export const toMessage = ({ data, freq, format }: InfraredSignal): string =>
  JSON.stringify({ data, freq, format });
