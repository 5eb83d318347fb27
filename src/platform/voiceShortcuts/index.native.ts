import { requireOptionalNativeModule } from "expo";

import { phone } from "../phone";
import type { VoiceShortcuts } from "./contract";
import { makeVoiceShortcuts } from "./donor";

type Native = Record<keyof VoiceShortcuts, (...given: unknown[]) => Promise<void>>;

const native = phone.os === "ios" ? requireOptionalNativeModule<Native>("SiriKit") : null;

export const voiceShortcuts = makeVoiceShortcuts(async (name, given) => native?.[name](...given));
