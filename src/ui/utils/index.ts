export { getTestID } from "./getTestID";
export { hapticFeedback, withHaptic } from "./hapticFeedback";
export { abbreviateName, capitalize } from "./wording";
