import { createContext, type Ref, useContext } from "react";
import type { ScrollView, ScrollViewProps } from "react-native";

import { SteadyScrollView } from "@/ui/press";

/** A sheet keeps this much free under its content. */
export const SheetBottomSpace = createContext(0);

interface SheetScrollViewProps extends Omit<ScrollViewProps, "style"> {
  ref?: Ref<ScrollView>;
}

/** The content of a sheet scrolls on to the lower edge, and only its end keeps clear of it. */
export function SheetScrollView({ contentContainerStyle, ...props }: SheetScrollViewProps) {
  const space = useContext(SheetBottomSpace);
  return (
    <SteadyScrollView
      {...props}
      contentContainerStyle={[contentContainerStyle, { paddingBottom: space }]}
      style={{ marginBottom: -space }}
    />
  );
}
