import { record } from "../recorder";
import type { AlexaApp } from "./contract";

export const alexaApp: AlexaApp = {
  async open(link) {
    record("alexaApp", "open", link);
    throw new Error("A browser has no Alexa app");
  },
};
