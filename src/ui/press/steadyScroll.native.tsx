import { createContext, type Ref, useContext, useEffect, useEffectEvent, useRef, useState } from "react";
import { ScrollView, type ScrollViewProps } from "react-native";

const ScrollHold = createContext<(isHeld: boolean) => void>(() => {});

/** A drag calls this function with true when it begins and with false when it ends. */
export function useScrollHold() {
  const hold = useContext(ScrollHold);
  const isHolding = useRef(false);
  const letGo = useEffectEvent(() => {
    if (isHolding.current) hold(false);
  });
  // A view that goes in the middle of its drag never hears of the end.
  useEffect(() => () => letGo(), []);
  return (isHeld: boolean) => {
    isHolding.current = isHeld;
    hold(isHeld);
  };
}

/**
 * This scroll view, and those around it, stand still while something inside is dragged. An iPhone's would otherwise
 * scroll along with the finger, and Android's would take the touch away.
 */
export function SteadyScrollView({
  scrollEnabled = true,
  ...props
}: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  const holdOuter = useScrollHold();
  const [isHeld, setHeld] = useState(false);
  const hold = (isDragging: boolean) => {
    setHeld(isDragging);
    holdOuter(isDragging);
  };
  return (
    <ScrollHold value={hold}>
      <ScrollView {...props} scrollEnabled={scrollEnabled && !isHeld} />
    </ScrollHold>
  );
}
