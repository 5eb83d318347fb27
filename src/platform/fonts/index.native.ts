import { phone } from "../phone";
import type { MediumFont } from "./contract";

/** Some makers of Android phones put a font of their own in place, which cuts words off at their end. */
export const plainFont = phone.os === "android" ? { fontFamily: "Roboto" } : undefined;

/** Android has the medium weight as a family of its own. */
export const mediumFont: MediumFont = { fontFamily: "sans-serif-medium", fontWeight: "normal" };
