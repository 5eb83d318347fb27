import { links } from "../links";
import type { AlexaApp } from "./contract";

// The cloud's link is one that the system hands to the Alexa app; without that app the system refuses it.
export const alexaApp: AlexaApp = { open: (link) => links.openURL(link) };
