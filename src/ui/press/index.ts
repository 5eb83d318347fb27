export { adjustable } from "./adjustable";
export {
  PartnerContext,
  useInteractionReport,
  useReportedPress,
  type ReportedIds,
} from "./InteractionReport";
export { keepsTouches } from "./keepsTouches";
export { nativeDriver } from "./nativeDriver";
export { answerKey, type KeyEvent, onKeys } from "./onKeys";
export { SteadyScrollView, useScrollHold } from "./steadyScroll";
export { focusRing, Touchable, type TouchableProps } from "./Touchable";
export { guardLastTap, TapCover, tapWatch } from "./tapGuard";
export { useDrag } from "./useDrag";
