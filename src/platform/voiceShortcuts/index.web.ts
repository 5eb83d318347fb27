import { phone } from "../phone";
import { perform } from "../recorder";
import { makeVoiceShortcuts } from "./donor";

export const voiceShortcuts = makeVoiceShortcuts(async (name, given) => {
  if (phone.os === "ios") await perform("voiceShortcuts", name, given);
});
