export { getTestID } from "./getTestID";
export { hapticFeedback } from "./hapticFeedback";
export { abbreviateName, capitalize } from "./wording";
