import type { JsonValue } from "@/model/json";

import type { Simulator } from "../../server/simulator";

/** The member of a request to the panel → what it does in the household. What it returns is the panel's answer. */
export type Changes = Record<string, (simulator: Simulator, value: JsonValue) => JsonValue | void>;
