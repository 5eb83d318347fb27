import { record } from "../recorder";
import type { Haptics } from "./contract";

export type { HapticFeedback } from "./contract";

export const haptics: Haptics = { trigger: (feedback) => record("haptics", "trigger", feedback) };
