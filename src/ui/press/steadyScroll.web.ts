/** In a browser the dragged view itself keeps the touch, by `keepsTouches` or `useTouchHold`. */
export { ScrollView as SteadyScrollView } from "react-native";

export const useScrollHold = () => (_isHeld: boolean) => {};
