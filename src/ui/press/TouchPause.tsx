import { type ReactNode, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";

import { clock } from "@/platform/clock";

const DOUBLE_TAP_MS = 300;

interface TouchPauseProps {
  /** The key or number of the page in front, where pages take each other's place. */
  page: string | number;
  children: ReactNode;
}

/**
 * The second tap of a double tap hits whatever the first one has brought, and would operate an appliance or choose
 * something there unseen. So for a moment after a change of the page nothing takes touches.
 */
export function TouchPause({ page, children }: TouchPauseProps) {
  const [settled, setSettled] = useState(page);
  useEffect(() => clock.after(DOUBLE_TAP_MS, () => setSettled(page)), [page]);
  return (
    <>
      {children}
      {settled === page ? null : <View style={StyleSheet.absoluteFill} />}
    </>
  );
}
