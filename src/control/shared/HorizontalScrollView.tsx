import { Children, type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from "react";
import { type LayoutChangeEvent, Pressable, type ScrollView, useWindowDimensions, View } from "react-native";

import { clock } from "@/platform/clock";
import { PageControl } from "@/ui/cards/PageControl";
import { SteadyScrollView } from "@/ui/press";
import { Fade } from "@/ui/screen";
import { useTheme } from "@/ui/theme";

export interface HorizontalScrollViewHandle {
  /** Pages count from 1. */
  scrollPageTo: (page: number, animated: boolean) => void;
}

interface HorizontalScrollViewProps {
  ref?: Ref<HorizontalScrollViewHandle>;
  children: ReactNode;
}

/** Browsers don't report the end of a swipe, so it counts as ended after this many ms without movement. */
const REST = 100;

export function HorizontalScrollView({ ref, children }: HorizontalScrollViewProps) {
  const { themeColors } = useTheme();
  const [width, setWidth] = useState(useWindowDimensions().width);
  const [currentPage, setCurrentPage] = useState(1);
  const scroller = useRef<ScrollView>(null);
  const callOffRest = useRef(() => {});
  const shownPage = useRef(currentPage);

  const scrollTo = (page: number, animated: boolean) =>
    scroller.current?.scrollTo({ x: width * (page - 1), y: 0, animated });

  const show = (page: number) => {
    shownPage.current = page;
    setCurrentPage(page);
  };

  const scrollPageTo = (page: number, animated: boolean) => {
    scrollTo(page, animated);
    show(page);
  };
  useImperativeHandle(ref, () => ({ scrollPageTo }));

  // The same page stays in view at the new width.
  useEffect(() => {
    scroller.current?.scrollTo({ x: width * (shownPage.current - 1), y: 0, animated: false });
  }, [width]);
  useEffect(() => () => callOffRest.current(), []);

  const onScroll = (x: number) => {
    callOffRest.current();
    callOffRest.current = clock.after(REST, () => show(Math.round(x / width) + 1));
  };

  const pages = Children.toArray(children);
  return (
    <View
      onLayout={({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width)}
      style={{ flex: 1 }}
    >
      <SteadyScrollView
        horizontal
        onScroll={({ nativeEvent }) => onScroll(nativeEvent.contentOffset.x)}
        pagingEnabled
        ref={scroller}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        style={{ flex: 1 }}
      >
        {pages.map((page, index) => (
          <View key={index} style={{ flex: 1, width }}>
            {page}
          </View>
        ))}
      </SteadyScrollView>
      {/* A mouse cannot swipe, so it gets this button. Keys and screen readers pass through the pages by themselves. */}
      <Pressable
        aria-hidden
        onPress={() => scrollPageTo((currentPage % pages.length) + 1, true)}
        style={{ height: 24, alignItems: "center", justifyContent: "center" }}
        tabIndex={-1}
      >
        <Fade color={themeColors.surface.background} />
        <PageControl currentPage={currentPage} pages={pages.length} />
      </Pressable>
    </View>
  );
}
