import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";

import { clock } from "@/platform/clock";
import { Spinner } from "@/ui/screen";

const SPINNER_AFTER = 300;

/** Lies over a chart while its data loads. It comes late, because most loads finish at once. */
export function SlowSpinner({ isLoading }: { isLoading: boolean }) {
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    if (!isLoading) return;
    const callOff = clock.after(SPINNER_AFTER, () => setIsSlow(true));
    return () => {
      callOff();
      setIsSlow(false);
    };
  }, [isLoading]);
  return (
    isSlow && (
      <View style={[StyleSheet.absoluteFill, { pointerEvents: "none" }]}>
        <Spinner />
      </View>
    )
  );
}
