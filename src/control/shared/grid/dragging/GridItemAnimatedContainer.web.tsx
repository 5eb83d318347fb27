import { type ReactNode, useEffect, useRef } from "react";
import { View } from "react-native";

interface Props {
  animated: boolean;
  children: ReactNode;
}

/** The browser runs this rocking animation itself, so that a hundred tiles cost no renders. */
export function GridItemAnimatedContainer({ animated, children }: Props) {
  const box = useRef<View>(null);
  useEffect(() => {
    const element = box.current as unknown as HTMLElement | null;
    if (!animated || !element) return;
    const rocking = element.animate(
      { transform: ["rotate(-2deg)", "rotate(2deg)"] },
      { duration: 200, easing: "ease-in-out", direction: "alternate", iterations: Infinity },
    );
    // A common start time keeps all tiles rocking in step, also those that come later.
    rocking.startTime = 0;
    return () => {
      const { transform } = getComputedStyle(element);
      rocking.cancel();
      element.animate({ transform: [transform, "none"] }, { duration: 500, easing: "ease-in-out" });
    };
  }, [animated]);
  return <View ref={box}>{children}</View>;
}
