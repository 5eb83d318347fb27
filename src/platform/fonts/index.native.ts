import { phone } from "../phone";
import type { MediumFont } from "./contract";

/** Some Android makers replace the system font with one that gets cut off at the end of words. */
export const plainFont = phone.os === "android" ? { fontFamily: "Roboto" } : undefined;

/** Android has the medium weight as a family of its own. */
export const mediumFont: MediumFont = { fontFamily: "sans-serif-medium", fontWeight: "normal" };
