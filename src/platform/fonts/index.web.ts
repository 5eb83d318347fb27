import type { MediumFont } from "./contract";

export const mediumFont: MediumFont = { fontWeight: "500" };
