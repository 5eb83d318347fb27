import type { JsonValue } from "@/model/json";

/** A hub captures the signal of a remote control in this form. */
export interface InfraredSignal {
  data: JsonValue;
  freq: JsonValue;
  format: JsonValue;
}

/** The cloud takes a signal as JSON text inside a form, with exactly these members. */
export const toMessage = ({ data, freq, format }: InfraredSignal): string =>
  JSON.stringify({ data, freq, format });
