import { createContext, type ReactNode, useContext, useRef } from "react";
import { type ScrollView, type StyleProp, View, type ViewStyle } from "react-native";

import { SheetScrollView } from "@/ui/sheets";

/** An open row keeps clear of the sheet's lower edge. */
const MARGIN = 40;

const Reveal = createContext<(row: View) => void>(() => {});

/** This scroll view moves just far enough to show the whole of a `KeptInView` row that has opened. */
export function RevealingScrollView({
  style,
  children,
}: {
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}) {
  const scrollView = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const shown = useRef({ top: 0, height: 0 });

  const reveal = (row: View) => {
    if (!content.current) return;
    row.measureLayout(content.current, (_left, top, _width, height) => {
      const leastOffset = top + height + MARGIN - shown.current.height;
      const y = Math.min(top, Math.max(shown.current.top, leastOffset));
      if (y !== shown.current.top) scrollView.current?.scrollTo({ y });
    });
  };

  return (
    <SheetScrollView
      onLayout={({ nativeEvent }) => {
        shown.current.height = nativeEvent.layout.height;
      }}
      onScroll={({ nativeEvent }) => {
        shown.current.top = nativeEvent.contentOffset.y;
      }}
      ref={scrollView}
      scrollEventThrottle={16}
    >
      <View collapsable={false} ref={content} style={style}>
        <Reveal value={reveal}>{children}</Reveal>
      </View>
    </SheetScrollView>
  );
}

/** A row that grows when it opens would otherwise end below the edge of a low sheet. */
export function KeptInView({ isOpen, children }: { isOpen: boolean; children: ReactNode }) {
  const reveal = useContext(Reveal);
  const row = useRef<View>(null);
  return (
    <View onLayout={() => isOpen && row.current && reveal(row.current)} ref={row}>
      {children}
    </View>
  );
}
