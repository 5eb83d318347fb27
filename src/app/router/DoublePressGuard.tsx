import { type ReactNode, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";

import { clock } from "@/platform/clock";
import { SHEET_MOVES_FOR } from "@/ui/stack/sheet";

/**
 * Sheets are so quick that the second press of a double press on a tile would press a button of the appliance's
 * remote control. No press gets through, therefore, in the first moment after a sheet was opened or closed.
 */
export function DoublePressGuard({ depth, children }: { depth: number; children: ReactNode }) {
  const [depthAtRest, setDepthAtRest] = useState(depth);
  useEffect(() => clock.after(SHEET_MOVES_FOR, () => setDepthAtRest(depth)), [depth]);
  return (
    <>
      {children}
      {depthAtRest === depth ? null : <View style={StyleSheet.absoluteFill} />}
    </>
  );
}
