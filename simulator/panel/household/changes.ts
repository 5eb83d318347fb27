import type { JsonValue } from "@/model/json";

import type { Simulator } from "../../server/simulator";

/** Each member of a request to the panel names a change to the household, whose result is the panel's answer. */
export type Changes = Record<string, (simulator: Simulator, value: JsonValue) => JsonValue | void>;
