import { Children, Fragment, type ReactNode } from "react";
import { View } from "react-native";

import { CellSeparator } from "@/ui/cells";
import { useTheme } from "@/ui/theme";

/** Cells in one rounded box with lines between them. */
export function CellGroup({ children }: { children: ReactNode }) {
  const { themeCellStyle } = useTheme();
  return (
    <View style={themeCellStyle.roundRect}>
      {Children.toArray(children).map((cell, index) => (
        <Fragment key={index}>
          {index > 0 && <CellSeparator />}
          {cell}
        </Fragment>
      ))}
    </View>
  );
}
